import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {AppState, credentials, openApp} from '../../../testing/AppState';
import {seeFirstScreen} from '../../../testing/firstScreen';
import {pharmacy} from '../../../testing/pharmacy';
import {AuthNavigator} from '../../app/AuthNavigator';
import {biometricKeys} from '../../platform/biometricKeys';
import {linksStandIn} from '../../platform/links';
import {phoneScreen} from '../../platform/phoneScreen';
import {storage} from '../../platform/storage';
import {LoginMethod} from '../../state/user/lastLogin';
import {checkScopeForAuthState} from './magicLink';

const Screens = ({children}: PropsWithChildren) => (
  <AppState>
    <AuthNavigator />
    {children}
  </AppState>
);

async function start(signedInAs?: string) {
  const app = openApp(() => undefined, Screens);
  await screen.findByTestId('login-screen');
  if (signedInAs) {
    await app.signIn(signedInAs);
    await seeFirstScreen();
  }
  return app;
}

/** The patient presses the link in an e-mail that the pharmacy has sent to somebody. */
async function openLink(personId: string, {words = '', isNhsLogin = false, isUsed = false, place = ''} = {}) {
  const scope = `customer online_access ${words}`.trim();
  const link = {personId, scope, redirectUri: `http://localhost/${place}`, isNhsLogin, isUsed};
  pharmacy.records.signInLinks.set(personId, link);
  await act(async () => linksStandIn.arrive(`kelvo://callback?state=${personId}&code=nhs`));
}

/** Lets the next answer to the question come when the test says so. */
function hold(question: string) {
  const release = pharmacy.hold(question);
  return () => act(async () => release());
}

const isAsked = (question: string, times = 1) => waitFor(() => expect(pharmacy.received(question)).toHaveLength(times));

test('a link signs its patient in, and the device remembers who came by NHS login', async () => {
  const app = await start();
  await openLink('nhs-login');
  await screen.findByTestId('orders-screen');
  expect(app.now.userState).toMatchObject({authorized: true, customer: {id: 'nhs-login'}});
  expect(await storage.get('lastUserLoginDetails')).toBe(
    '{"id":"nhs-login","username":"nhs-login@example.com","method":"NHS"}',
  );
});

test('a link of somebody else takes over, and leaves nothing of the patient before', async () => {
  const app = await start('regular');
  const answer = hold('GET /customers/me/consent');
  await openLink('private');
  await isAsked('GET /customers/me/consent', 2);
  await screen.findByTestId('magic-link-handler');
  expect(app.now.userState).toEqual({authorized: false});

  await answer();
  await screen.findByTestId('orders-screen');
  expect(app.now.userState).toMatchObject({authorized: true, customer: {id: 'private'}});
});

test('a link of the patient who is signed in keeps what they see, and names the place that opens next', async () => {
  const app = await start('regular');
  const {accessToken} = app.now.stores.auth;
  await openLink('regular', {place: 'order/7?a=b'});
  await waitFor(() => expect(app.now.userState.magicLinkPath).toMatch(/^\/order\/7\?a=b&code=/));
  expect(app.now.stores.auth.accessToken).not.toBe(accessToken);
  await waitFor(() => expect(screen.queryByTestId('magic-link-handler')).toBeNull());
  expect(screen.getByText('Biometrics login')).toBeOnTheScreen();
});

const lastLoginDetails = {id: 'regular', username: 'regular@example.com', method: LoginMethod.biometrics};

/** Whoever comes to the login screen is then asked for a finger at once, unless they come for something else. */
async function useBiometrics({now}: Awaited<ReturnType<typeof start>>) {
  await biometricKeys.create();
  act(() => now.dispatchUsers({type: 'SET_LAST_LOGIN_STATE', payload: lastLoginDetails}));
}

test('a link to set a password leads there with its tokens, also from the signed-in screens', async () => {
  const app = await start('regular');
  await useBiometrics(app);
  await openLink('regular', {words: 'reset_password reset_password_forgot'});
  await screen.findByText('Reset your password');
  expect(app.now.userState).toEqual({authorized: false, lastLoginDetails});
  expect(phoneScreen.words()).toEqual([]);
  expect(pharmacy.sessions.of(app.now.stores.auth.accessToken)?.userId).toBe('regular');
});

test.each([undefined, 'regular'])('a link that has been used signs out and says so (%s)', async signedInAs => {
  const app = await start(signedInAs);
  await useBiometrics(app);
  await openLink('regular', {isUsed: true});
  await screen.findByText("It looks like you've clicked on an old link!");
  expect(phoneScreen.words()).toEqual([]);
  expect(app.now.stores.auth.accessToken).toBe('');
  fireEvent.press(screen.getByText('Return to login'));
  await waitFor(() => expect(screen.queryByTestId('login-auth-state-screen')).toBeNull());
});

test.each([
  ['Contact numbers', {}],
  ['Full name', {registration: undefined}],
])('who has not finished registering goes on where they were: %s', async (question, person) => {
  jest.spyOn(console, 'error').mockImplementation();
  Object.assign(pharmacy.person('half-registered'), person);
  await start('regular');
  await openLink('half-registered');
  await screen.findByText(question);
  expect(screen.queryByTestId('magic-link-handler')).toBeNull();
});

test('who registers through NHS login is welcomed', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await start();
  const registration = {id: 'half-registered', delegationProvider: 'NHS_LOGIN' as const};
  Object.assign(pharmacy.person('half-registered'), {registration});
  await openLink('half-registered', {isNhsLogin: true});
  await screen.findByText("You're almost there!");
});

test('a link that fails has a way back, and works when it is opened again', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  await start();
  for (const status of [500, 503]) {
    pharmacy.next('GET /auth/callback', {status});
    await openLink('regular');
    await waitFor(() => expect(log).toHaveBeenLastCalledWith(expect.stringMatching(`^magic link failed: .*${status}`)));
  }
  fireEvent.press(screen.getByTestId('close-button'));
  await waitFor(() => expect(screen.queryByTestId('magic-link-handler')).toBeNull());
  await openLink('regular');
  await screen.findByTestId('orders-screen');
});

test('a link goes on when the patient leaves its screen, but not when they sign in meanwhile', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const app = await start();
  let answer = hold('GET /auth/callback');
  await openLink('regular');
  fireEvent.press(await screen.findByTestId('close-button'));
  await answer();
  await screen.findByTestId('orders-screen');

  act(() => app.now.signOut());
  await screen.findByTestId('login-screen');
  answer = hold('GET /auth/callback');
  await openLink('regular');
  await act(() => app.now.signIn(credentials('private')));
  await answer();
  expect(log).toHaveBeenLastCalledWith('magic link failed: The session has ended');
  expect(pharmacy.sessions.of(app.now.stores.auth.accessToken)?.userId).toBe('private');
});

test.each([
  ['customer online_access', undefined],
  ['customer online_access reset_password', 'General'],
  ['reset_password reset_password_new', 'Create'],
  ['reset_password reset_password_existing', 'Create'],
  ['reset_password reset_password_new reset_password_forgot', 'Forgot'],
  ['reset_password reset_password_new set_password_preverified_nhs_patient', 'PreverifiedNHSPatient'],
  ['reset_password_forgot', undefined],
])('the scope "%s" asks for the password %s', (scope, variation) =>
  expect(checkScopeForAuthState(scope)).toBe(variation),
);
