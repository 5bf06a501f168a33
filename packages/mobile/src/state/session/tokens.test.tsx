import {generateKeyPairSync, sign} from 'node:crypto';
import {act, waitFor} from '@testing-library/react-native';
import {credentials, openApp} from '../../../testing/AppState';
import {pharmacy} from '../../../testing/pharmacy';
import {backgroundTimer} from '../../platform/backgroundTimer';

// What a patient's screens ask while tokens change hands: never under another's token, never without one that it needs,
// and nobody is signed out who needn't be.

const LIST = 'GET /linked-accounts';
const GRANT = 'POST /auth/tokens';
const VERIFY = 'POST /auth/biometrics/verify';
const TOKEN_INFO = 'GET /auth/tokens';

const openPage = () => openApp(() => undefined);
type App = ReturnType<typeof openPage>['now'];

const senders = (endpoint: string) =>
  pharmacy.received(endpoint).map(({headers}) => pharmacy.sessions.of(headers.authorization)?.userId);

function fingerprintOf(userId: string) {
  const {publicKey, privateKey} = generateKeyPairSync('rsa', {modulusLength: 2048});
  const key = publicKey.export({format: 'der', type: 'spki'}).toString('base64');
  pharmacy.person(userId).biometricKeys.set('phone', key);
  const signature = sign('sha256', Buffer.from('now'), privateKey).toString('base64');
  return {payload: 'now', signature, userId, deviceId: 'phone'};
}

function linkOf(personId: string) {
  const redirectUri = 'http://localhost/';
  const link = {personId, scope: 'customer online_access reset_password', redirectUri, isNhsLogin: false, isUsed: true};
  pharmacy.records.signInCodes.set('code', link);
  return {code: 'code', grantType: 'authorization_code', redirectUri};
}

const signIns: [string, string, (app: App, person: string) => Promise<unknown>][] = [
  ['a password', GRANT, (app, person) => app.signIn(credentials(person))],
  ['a link', GRANT, (app, person) => app.tokenGrantSignIn(linkOf(person))],
  ['a fingerprint', VERIFY, (app, person) => app.signInWithBiometrics(fingerprintOf(person))],
  ['a new password', GRANT, (app, person) => app.changePassword({...credentials(person), password: 'Another-2028'})],
];

/** By a link that also lets its reader set a password. */
async function enterByLink(app: ReturnType<typeof openPage>) {
  await app.signIn('regular');
  await act(() => app.now.tokenGrantSignIn(linkOf('regular')));
}

describe.each(signIns)('while %s signs in', (name, grant, signIn) => {
  beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());

  test.each([
    [grant, {}],
    [TOKEN_INFO, {}],
    [grant, {status: 401}],
    [TOKEN_INFO, {status: 401}],
    [grant, {offline: true}],
    [TOKEN_INFO, {offline: true}],
  ])('the same patient’s requests wait: %s %j', async (question, incident) => {
    const app = openPage();
    await enterByLink(app);
    const {now} = app;
    const {accessToken} = now.stores.auth;
    const asked = pharmacy.received(question).length;
    const answer = pharmacy.hold(question, incident);
    const signedIn = signIn(now, 'regular').catch(() => undefined);
    await waitFor(() => expect(pharmacy.received(question)).toHaveLength(asked + 1));

    const list = now.stores.linkedAccounts.getLinkedAccounts();
    // What needs no token of the session goes out at once, so the list has had its time.
    await now.checkPassword(credentials('private'));
    expect(senders(LIST)).toEqual([]);

    await act(async () => answer());
    await act(() => Promise.all([signedIn, list]));
    expect(senders(LIST)).toEqual(['regular']);
    const hasNewTokens = now.stores.auth.accessToken !== accessToken;
    expect(hasNewTokens).toBe(Object.keys(incident).length === 0);
    expect(now.userState).toMatchObject({authorized: true, customer: {id: 'regular'}});
    expect(backgroundTimer.running).toBeDefined();
  });

  // Nobody sets a password for somebody else.
  if (name !== 'a new password')
    test('somebody else, what the patient still asked for is never sent', async () => {
      const {now, signIn: enter} = openPage();
      await enter('regular');
      const answer = pharmacy.hold(TOKEN_INFO);
      const signedIn = signIn(now, 'private');
      await waitFor(() => expect(pharmacy.received(TOKEN_INFO)).toHaveLength(2));
      const heard = jest.fn();
      now.stores.linkedAccounts.getLinkedAccounts().finally(heard);

      await act(async () => answer());
      await act(() => signedIn);
      expect(now.userState.authorized).toBe(false);
      await act(() => now.stores.linkedAccounts.getLinkedAccounts());
      expect(senders(LIST)).toEqual(['private']);
      expect(heard).not.toHaveBeenCalled();
    });
});

describe('once the access token has expired', () => {
  const {now: realNow} = Date;
  beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());
  afterEach(() => void jest.spyOn(Date, 'now').mockRestore());

  async function comeBackLater() {
    const app = openPage();
    await enterByLink(app);
    pharmacy.calls = [];
    jest.spyOn(Date, 'now').mockImplementation(() => realNow() + 2 * 3_600_000);
    return app.now;
  }

  test('all requests wait for one renewal', async () => {
    const now = await comeBackLater();
    backgroundTimer.running?.task();
    const {linkedAccounts, customers} = now.stores;
    await act(() => Promise.all([linkedAccounts.getLinkedAccounts(), customers.getAppliedPromotions()]));
    expect(pharmacy.received(GRANT)).toHaveLength(1);
    expect([...senders(LIST), ...senders('GET /customers/me/promotions')]).toEqual(['regular', 'regular']);
    expect(now.userState.authorized).toBe(true);
  });

  test.each([{offline: true}, {status: 503}])(
    'a renewal that fails (%j) is tried again by the next',
    async incident => {
      const now = await comeBackLater();
      pharmacy.next(GRANT, incident);
      await act(() => expect(now.stores.linkedAccounts.getLinkedAccounts()).rejects.toThrow());
      expect(senders(LIST)).toEqual([]);
      expect(now.userState.authorized).toBe(true);
      await act(() => now.stores.linkedAccounts.getLinkedAccounts());
      expect(senders(LIST)).toEqual(['regular']);
    },
  );

  test.each([400, 401])('a renewal refused with %d signs out', async status => {
    const now = await comeBackLater();
    pharmacy.next(GRANT, {status});
    const {linkedAccounts} = now.stores;
    const heard = jest.fn();
    for (const list of [linkedAccounts.getLinkedAccounts(), linkedAccounts.getLinkedAccounts()]) list.finally(heard);
    await waitFor(() => expect(now.userState).toEqual({authorized: false, autoLogoutReason: 'UNAUTHORIZED'}));
    expect(heard).not.toHaveBeenCalled();
    expect(senders(LIST)).toEqual([]);
  });

  test('a new password is set under a renewed token', async () => {
    const now = await comeBackLater();
    await act(() => now.changePassword({...credentials('regular'), password: 'Another-2028'}));
    expect(pharmacy.person('regular').password).toBe('Another-2028');
    expect(now.userState.authorized).toBe(true);
  });
});

test('a token whose end a wrong clock hides is used as it is', async () => {
  const {now, signIn} = openPage();
  const body = {attributes: {token: {iat: 0, exp: 3600}, user: {id: 'regular'}}};
  pharmacy.next(TOKEN_INFO, {status: 200, body});
  await signIn('regular');
  await act(() => now.getLinkedAccounts());
  expect(pharmacy.received(GRANT)).toHaveLength(1);
  expect(senders(LIST)).toEqual(['regular']);
});

describe('a check of the signed-in patient', () => {
  const passwordCheck = (app: App) => app.checkPassword({...credentials('regular'), scope: 'reset_password'});

  test.each([
    ['password', GRANT, {}, passwordCheck, {tokenInfo: {user: {id: 'regular'}}}],
    ['password', GRANT, {status: 401}, passwordCheck, undefined],
    ['password', TOKEN_INFO, {status: 401}, passwordCheck, undefined],
    ['password', GRANT, {offline: true}, passwordCheck, undefined],
    ['fingerprint', VERIFY, {}, (app: App) => app.checkBiometrics(fingerprintOf('regular')), {success: true}],
    [
      'fingerprint',
      VERIFY,
      {status: 401},
      (app: App) => app.checkBiometrics(fingerprintOf('regular')),
      {success: false},
    ],
  ])('leaves the session alone: %s, %s %j', async (_name, question, incident, check, answer) => {
    jest.spyOn(console, 'error').mockImplementation();
    const {now, signIn} = openPage();
    await signIn('regular');
    const {accessToken, refreshToken} = now.stores.auth;
    const {running} = backgroundTimer;
    pharmacy.next(question, incident);
    const checked = await act(async (): Promise<unknown> => check(now).catch(() => undefined));
    if (answer) expect(checked).toMatchObject(answer);
    else expect(checked).toBeUndefined();
    expect(now.stores.auth).toMatchObject({accessToken, refreshToken});
    expect(backgroundTimer.running).toBe(running);
    expect(now.userState.authorized).toBe(true);
  });

  test('opens the change of the password, and nobody hears of it after a sign-out', async () => {
    const {now, signIn} = openPage();
    await signIn('regular');
    const identification = await now.checkPassword({...credentials('regular'), scope: 'reset_password'});
    await act(() => now.changePassword({...credentials('regular'), password: 'Another-2028'}, identification));
    const [change] = pharmacy.received('PATCH /auth/users/:id');
    expect(change.headers.authorization).toBe(`Bearer ${identification.accessToken}`);
    expect(now.userState.authorized).toBe(true);

    const answer = pharmacy.hold(GRANT, {status: 400});
    const heard = jest.fn();
    now.checkPassword(credentials('regular')).finally(heard);
    act(() => now.signOut());
    await act(async () => answer());
    await signIn('private');
    expect(heard).not.toHaveBeenCalled();
  });
});
