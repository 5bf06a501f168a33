import {PASSWORD} from '@kelvo/local-pharmacy';
import {waitFor} from '@testing-library/react-native';
import {pharmacy} from '../../testing/pharmacy';
import {openStores} from '../../testing/stores';
import {getScopes, SessionEnded} from './authStore';

const amara = {username: 'regular@example.com', password: PASSWORD};
const bill = {username: 'private@example.com', password: PASSWORD};
const grant = 'POST /auth/tokens';
const tokenInfo = 'GET /auth/tokens';

const openAuth = () => openStores().auth;

test('a sign-in holds its tokens and tells when to refresh them; a sign-out leaves nothing', async () => {
  const auth = openAuth();
  const {timeUntilRefresh, tokenInfo: info, access_token} = await auth.login(amara);
  expect(info.user).toMatchObject({id: 'regular', email: amara.username});
  expect(timeUntilRefresh / 60_000).toBeCloseTo(45, 0);
  expect(pharmacy.received(tokenInfo)[0].headers['mobile-platform']).toMatch(/^(android|ios)$/);
  expect(auth.authStatus).toEqual({authorized: true});

  await auth.refreshAccessToken();
  expect(auth.accessToken).not.toBe(access_token);

  await auth.logout();
  expect(auth).toMatchObject({accessToken: '', refreshToken: '', authStatus: {authorized: false}});
  expect(auth.intercomHash).toBeUndefined();
});

test('tokens are texts, and without one there is nothing to ask about', async () => {
  const auth = openAuth();
  auth.accessToken = 'token';
  expect(() => Object.assign(auth, {accessToken: 1})).toThrow('Access token must be a string');
  expect(() => Object.assign(auth, {refreshToken: 1})).toThrow('Refresh token must be a string');
  expect(auth.accessToken).toBe('token');
  auth.accessToken = '';
  await expect(auth.setTokenInfo()).rejects.toThrow('Access token not found. Token info was not set.');
  expect(pharmacy.calls).toEqual([]);
});

test('a failed sign-in leaves the patient signed out, a failed refresh signed in', async () => {
  const auth = openAuth();
  await auth.login(amara);
  const {accessToken} = auth;
  pharmacy.next(grant, {status: 503});
  await expect(auth.refreshAccessToken()).rejects.toMatchObject({response: {status: 503}});
  expect(auth.accessToken).toBe(accessToken);

  await expect(auth.login({...amara, password: 'wrong'})).rejects.toMatchObject({response: {status: 400}});
  expect(auth.authStatus).toEqual({authorized: false});
});

test('tokens of which nothing could be learnt are held, but for nobody who was signed in before', async () => {
  const auth = openAuth();
  const signedIn: (string | undefined)[] = [];
  auth.onSignIn(userId => signedIn.push(userId));
  await auth.login(amara);
  const {holder} = auth;
  pharmacy.next(tokenInfo, {status: 503});
  await expect(auth.login(bill)).rejects.toMatchObject({response: {status: 503}});
  expect(auth.authStatus).toEqual({authorized: true});
  expect(signedIn).toEqual(['regular', undefined]);
  expect(auth.holder).not.toBe(holder);
});

test('the holder changes with a sign-out or another user, never with a refresh or a renewed sign-in', async () => {
  const auth = openAuth();
  const holders = [auth.holder];
  const steps = [
    () => auth.login(amara),
    () => auth.refreshAccessToken(),
    () => auth.login(amara),
    () => auth.login(bill),
    () => auth.logout(),
    () => auth.login(bill),
  ];
  for (const step of steps) {
    await step();
    holders.push(auth.holder);
  }
  const [first, , , , second, third] = holders;
  expect(holders).toEqual([first, first, first, first, second, third, third]);
  expect(new Set(holders).size).toBe(3);
});

describe.each(['refreshAccessToken', 'login'] as const)('%s', ask => {
  test.each([
    [grant, 'logout'],
    [grant, 'login'],
    [tokenInfo, 'logout'],
    [tokenInfo, 'login'],
  ] as const)('whose %s is answered after the next %s changes nothing and fails', async (question, next) => {
    const auth = openAuth();
    await auth.login(amara);
    const asked = pharmacy.received(question).length;
    const answer = pharmacy.hold(question);
    const late = auth[ask](amara);
    await waitFor(() => expect(pharmacy.received(question)).toHaveLength(asked + 1));

    await auth[next](bill);
    const {accessToken, holder} = auth;
    answer();
    await expect(late).rejects.toBeInstanceOf(SessionEnded);
    expect(auth).toMatchObject({accessToken, holder});
  });
});

test('a link goes on when its reader is signed out just then', async () => {
  const auth = openAuth();
  await auth.login(amara);
  const callback = 'GET /auth/callback';
  const body = {uri: 'http://localhost/?code=code'};
  const answer = pharmacy.hold(callback, {status: 200, body});
  const link = auth.completeAuth({state: 'state'});
  await waitFor(() => expect(pharmacy.received(callback)).toHaveLength(1));
  await auth.logout();
  answer();
  expect(await link).toEqual(body);
});

test('a fingerprint that needs another step first brings no tokens', async () => {
  const auth = openAuth();
  const body = {authStatus: 'pending_email', email: 'ann@example.com', biometricsGrantResponse: {access_token: 'a'}};
  pharmacy.next('POST /auth/biometrics/verify', {status: 200, body});
  const answer = await auth.verifyBiometricsLogin({payload: '', signature: '', userId: '', deviceId: ''});
  expect(answer).toEqual({authStatus: 'pending_email', email: 'ann@example.com'});
  expect(auth.accessToken).toBe('');
});

test.each([
  [{resetPassword: true, welcome: true}, 'customer reset_password reset_password_new'],
  [{resetPassword: true, forgotPassword: true}, 'customer reset_password reset_password_forgot'],
  [{resetPassword: true}, 'customer reset_password'],
  [{welcome: true}, 'customer'],
])('a link for %j asks for the scopes "%s"', (options, scopes) => {
  expect(getScopes(options, ['customer']).join(' ')).toBe(scopes);
});
