import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {AppState, credentials, openApp} from '../../../testing/AppState';
import {seeFirstScreen} from '../../../testing/firstScreen';
import {press, type} from '../../../testing/hand';
import {pharmacy} from '../../../testing/pharmacy';
import {answerPhone} from '../../../testing/phone';
import {AuthNavigator} from '../../app/AuthNavigator';
import {linksStandIn} from '../../platform/links';
import {phoneScreen} from '../../platform/phoneScreen';
import {storage, storageStandIn} from '../../platform/storage';
import {openOnceThere} from '../../state/navigation/navigation';
import {readLastLogin} from '../../state/user/lastLoginRecord';

const Screens = ({children}: PropsWithChildren) => (
  <AppState>
    <AuthNavigator />
    {children}
  </AppState>
);

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());
afterEach(() => {
  storageStandIn.clear();
  phoneScreen.clear();
});

async function enterPassword(person: string) {
  await storage.set('promptedToUseBiometrics', person);
  const {username, password} = credentials(person);
  await type('username', username);
  if (!screen.queryByTestId('password')) await press('login-screen-continue-button');
  await type('password', password);
  await press('login-screen-login-button');
}

async function followLink(personId: string, scope: string) {
  const redirectUri = 'http://localhost/';
  pharmacy.records.signInLinks.set(personId, {personId, scope, redirectUri, isNhsLogin: false, isUsed: false});
  await act(async () => linksStandIn.arrive(`kelvo://callback?state=${personId}`));
}

const ways: [string, string, (person: string) => Promise<void>][] = [
  ['a password', 'private', enterPassword],
  ['a link', 'private', person => followLink(person, 'customer online_access')],
  ['NHS login', 'nhs-login', person => followLink(person, 'customer online_access')],
  [
    'a new password',
    'private',
    async person => {
      await followLink(person, 'customer online_access reset_password reset_password_forgot');
      await type('enter-password-field', 'Another-2028');
      await type('confirm-password-field', 'Another-2028');
      await press('set-password-continue-button');
      await seeFirstScreen();
    },
  ],
];

test.each(ways)(
  'after another patient has come by %s, no finger opens the account of the first',
  async (_way, other, enter) => {
    const {now} = openApp(() => undefined, Screens);
    await screen.findByTestId('login-screen');
    await enterPassword('regular');
    await screen.findByTestId('profile-icon');
    await act(() => openOnceThere('More', {screen: 'SecurityData'}));
    fireEvent(await screen.findByTestId('fingerprint-login-slider'), 'valueChange', true);
    await answerPhone('Touch the sensor');
    await waitFor(async () => expect((await readLastLogin())?.method).toBe('BIOMETRICS'));
    act(() => now.signOut());
    await answerPhone('Cancel');

    await enter(other);
    await waitFor(() => expect(now.userState).toMatchObject({authorized: true, customer: {id: other}}));
    await waitFor(async () => expect(await readLastLogin()).toEqual(now.userState.lastLoginDetails));
    expect(now.userState.lastLoginDetails).toMatchObject({id: other, method: other === 'private' ? 'EMAIL' : 'NHS'});
    act(() => now.signOut());
    await screen.findByTestId('login-screen');
    await screen.findByTestId(other === 'private' ? 'password' : 'nhs-login-button');
    expect(phoneScreen.words()).toEqual([]);

    // The keys are still the first patient's.
    if (other === 'nhs-login') return;
    await enterPassword('regular');
    await waitFor(() => expect(now.userState.lastLoginDetails).toMatchObject({id: 'regular', method: 'BIOMETRICS'}));
    // The login screen asks about an address under nobody's token.
    for (const {headers} of pharmacy.received('GET /auth/users/nhs-login'))
      expect(headers.authorization).toBeUndefined();
  },
);

test('who cancels the set-up of a finger isn’t signed in by one later', async () => {
  const {now} = openApp(() => undefined, Screens);
  await screen.findByTestId('login-screen');
  await enterPassword('regular');
  await screen.findByTestId('profile-icon');
  await act(() => openOnceThere('More', {screen: 'SecurityData'}));
  fireEvent(await screen.findByTestId('fingerprint-login-slider'), 'valueChange', true);
  await answerPhone('Cancel');
  act(() => now.signOut());
  await screen.findByTestId('login-screen');
  await enterPassword('regular');
  await screen.findByTestId('profile-icon');
  expect(await readLastLogin()).toMatchObject({id: 'regular', method: 'EMAIL'});
});
