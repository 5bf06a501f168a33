import {useQueryClient} from '@tanstack/react-query';
import {act, waitFor} from '@testing-library/react-native';
import {credentials, openApp} from '../../../testing/AppState';
import {pharmacy} from '../../../testing/pharmacy';
import {SessionEnded} from '../../api/authStore';
import {backgroundTimer} from '../../platform/backgroundTimer';
import {fileDownloadStandIn} from '../../platform/fileDownload';
import {useError} from '../error/ErrorContext';
import {useSessionState} from './session';

const openPage = () => openApp(() => ({...useError(), queries: useQueryClient(), draft: useSessionState('')}));

test('nothing of a patient is left for the next', async () => {
  const app = openPage();
  await app.signIn('regular');
  const {accessToken} = app.now.stores.auth;

  // Her token goes with every request and is renewed by itself.
  await act(() => app.now.getCustomerPromotions());
  expect(app.now.userState.promotions).toHaveLength(1);
  expect(pharmacy.received('GET /customers/me/promotions')[0].headers.authorization).toBe(`Bearer ${accessToken}`);
  backgroundTimer.running?.task();
  await waitFor(() => expect(app.now.stores.auth.accessToken).not.toBe(accessToken));

  const mayReset = await app.now.checkPassword({...credentials('regular'), scope: 'reset_password'});

  // She leaves a draft, an answer in the cache, and questions that are still on their way.
  const {queries, dispatchError, draft} = app.now.read;
  act(() => draft[1]('Half a letter to the GP'));
  act(() => queries.setQueryData(['customer'], app.now.userState.customer));
  const answers = [
    pharmacy.hold('GET /customers/me/consent'),
    pharmacy.hold('GET /customers/me/promotions'),
    pharmacy.hold('GET /customer-repeats', {status: 401}),
    pharmacy.hold('GET /auth/redirect-to-pgd'),
    pharmacy.hold('PATCH /auth/users/:id'),
    pharmacy.hold('GET /orders/invoice/:id/:attempt'),
  ];
  const heard = jest.fn();
  app.now.getCurrentStatus().finally(heard);
  app.now.getCustomerPromotions().finally(heard);
  app.now.stores.customerRepeats.list().then(heard, heard);
  app.now.stores.auth.reredirectToPgd().finally(heard);
  const invoice = app.now.stores.orders.getInvoice('regular-on-its-way', '1', app.now.stores.auth.accessToken);
  // Its answer would sign her in again.
  app.now.changePassword({...credentials('regular'), password: 'Another-2028'}, mayReset).finally(heard);
  await waitFor(() => expect(pharmacy.received('PATCH /auth/users/:id')).toHaveLength(1));

  // The server refuses her token: she is signed out, and the login screen tells nothing of what she had asked for.
  pharmacy.next('GET /linked-accounts', {status: 401});
  app.now.getLinkedAccounts().catch(() => {
    dispatchError({type: 'SET_FAILED_REQUEST_FUNCTION', payload: {failedRequestFunc: jest.fn()}});
    heard();
  });
  await waitFor(() => expect(app.now.userState).toEqual({authorized: false, autoLogoutReason: 'UNAUTHORIZED'}));
  expect(app.now.read.errorState).toEqual({failedRequestModalIsOpen: false});
  expect(backgroundTimer.running).toBeUndefined();

  await app.signIn('private');
  for (const answer of answers) await act(async () => answer());
  // What was asked after them has been answered, so they have been too.
  await act(() => app.now.getLinkedAccounts());

  await invoice;
  expect(fileDownloadStandIn.opened).toEqual([]);
  expect(heard).not.toHaveBeenCalled();
  expect(app.now.userState).toMatchObject({authorized: true, customer: {id: 'private'}});
  expect(app.now.userState.promotions).toBeUndefined();
  expect(app.now.read.draft[0]).toBe('');
  for (const cache of [queries, app.now.read.queries]) expect(cache.getQueryCache().getAll()).toEqual([]);
});

test('who signs in over somebody else takes over with a clean page', async () => {
  const app = openPage();
  await app.signIn('regular');
  act(() => app.now.read.draft[1]('Half a letter to the GP'));
  const answer = pharmacy.hold('GET /linked-accounts', {status: 401});
  app.now.getLinkedAccounts();
  await waitFor(() => expect(pharmacy.received('GET /linked-accounts')).toHaveLength(1));

  await act(() => app.now.signIn(credentials('private')));
  expect(app.now.userState).toEqual({authorized: false});
  expect(app.now.read.draft[0]).toBe('');

  await act(async () => answer());
  await act(() => app.now.getLinkedAccounts());
  expect(app.now.stores.auth.accessToken).not.toBe('');
  expect(backgroundTimer.running).toBeDefined();
});

test('a registration waits for its person to sign in again, and for nobody else', async () => {
  const app = openPage();
  const {signIn, stores, getLinkedAccounts} = app.now;
  await act(() => signIn(credentials('half-registered')));
  act(() => app.now.read.draft[1]('Half a form'));

  pharmacy.next('GET /linked-accounts', {status: 401});
  await act(() => expect(getLinkedAccounts()).rejects.toMatchObject({response: {status: 401}}));
  await act(() => signIn(credentials('half-registered')));
  expect(app.now.read.draft[0]).toBe('Half a form');

  const answer = pharmacy.hold('GET /registrations/me');
  const late = stores.auth.api.get({url: '/registrations/me'});
  await waitFor(() => expect(pharmacy.received('GET /registrations/me')).toHaveLength(1));
  act(() => app.now.signOut());
  await act(() => signIn(credentials('private')));
  expect(app.now.read.draft[0]).toBe('');
  // The screen that asked is still there, and must not wait for ever.
  await Promise.all([answer(), expect(late).rejects.toBeInstanceOf(SessionEnded)]);
});

test('a failed sign-in and a new password leave what the person was doing', async () => {
  const app = openPage();
  act(() => app.now.read.draft[1]('Half a form'));
  pharmacy.next('POST /auth/tokens', {status: 401});
  await act(() => expect(app.now.signIn(credentials('regular'))).rejects.toMatchObject({response: {status: 401}}));
  expect(app.now.userState.autoLogoutReason).toBe('UNAUTHORIZED');

  // A request that was refused for want of a token doesn't stop the sign-in that is on its way.
  const answer = pharmacy.hold('POST /auth/tokens');
  const signingIn = app.now.signIn(credentials('regular'));
  await act(() => expect(app.now.getLinkedAccounts()).rejects.toMatchObject({response: {status: 401}}));
  await act(async () => answer());
  await act(async () => expect(await signingIn).toBe('regular'));

  await app.signIn('regular');
  const mayReset = await app.now.checkPassword({...credentials('regular'), scope: 'reset_password'});
  await act(() => app.now.changePassword({...credentials('regular'), password: 'Another-2028'}, mayReset));
  expect(app.now.userState.authorized).toBe(true);
  expect(app.now.read.draft[0]).toBe('Half a form');
});

test('biometrics sign in, or say what the pharmacy wants first', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const {now} = openPage();
  const proof = {payload: 'text', signature: 'unknown', userId: 'regular', deviceId: 'phone'};
  const verify = 'POST /auth/biometrics/verify';
  expect(await now.signInWithBiometrics(proof)).toEqual({
    success: false,
    clientAuthStatus: 'forbidden',
    email: 'regular@example.com',
  });
  pharmacy.next(verify, {offline: true});
  expect(await now.signInWithBiometrics(proof)).toEqual({success: false});

  const {accessToken, refreshToken} = pharmacy.sessions.start('regular', 'customer');
  const biometricsGrantResponse = {access_token: accessToken, refresh_token: refreshToken};
  pharmacy.next(verify, {status: 200, body: {attributes: {biometricsGrantResponse}}});
  expect(await now.signInWithBiometrics(proof)).toEqual({success: true});
  expect(backgroundTimer.running?.intervalMs).toBeGreaterThan(44 * 60_000);

  expect(await now.removeBiometrics('phone')).toEqual({success: true});
  expect(now.stores.auth.accessToken).not.toBe(accessToken);
});
