import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {AppState, openApp} from '../../../testing/AppState';
import {press, turnOn, type} from '../../../testing/hand';
import {hurryTenSeconds} from '../../../testing/hurry';
import {pharmacy} from '../../../testing/pharmacy';
import {AuthNavigator} from '../../app/AuthNavigator';
import {openOnceThere} from '../../state/navigation/navigation';

const Screens = ({children}: PropsWithChildren) => (
  <AppState>
    <AuthNavigator />
    {children}
  </AppState>
);

async function signIn(person: string) {
  jest.spyOn(console, 'error').mockImplementation();
  const app = openApp(() => undefined, Screens);
  await screen.findByTestId('login-screen');
  await app.signIn(person);
  // Guests aren't asked about biometrics.
  await screen.findByText(/^(Biometrics login|Ready to order)/);
  return app;
}

const COMPLETE = 'PATCH /customers/me/complete-registration';

test('a guest sets a password once, whatever gets lost', async () => {
  const app = await signIn('guest');
  await act(() => openOnceThere('Guest', {screen: 'GuestSetPassword'}));
  await type('new-password-input', 'too short');
  await turnOn('terms-slider');
  expect(screen.getByTestId('create-account-button')).toBeDisabled();
  await type('new-password-input', 'long enough');
  pharmacy.next(COMPLETE, {answerLost: true});
  pharmacy.next('POST /auth/tokens', {offline: true});
  await press('create-account-button');
  await waitFor(() => expect(screen.getByTestId('new-password-input')).toHaveProp('editable', false));
  await press('create-account-button');
  await screen.findByText('Thanks for registering!');
  expect(pharmacy.received(COMPLETE)).toHaveLength(1);
  expect(app.now.userState.isGuest).toBe(false);
  fireEvent.press(screen.getByText('Okay, thanks!'));
  await screen.findByTestId('orders-screen');
});

test('an account whose completion takes the pharmacy longer than a change of the record may is complete', async () => {
  await signIn('guest');
  await act(() => openOnceThere('Guest', {screen: 'GuestSetPassword'}));
  await type('new-password-input', 'long enough');
  await turnOn('terms-slider');
  pharmacy.next(COMPLETE, {delay: 2500});
  await hurryTenSeconds(async () => {
    await press('create-account-button');
    await screen.findByText('Thanks for registering!');
  });
});

test('a guest who comes back to an account that is complete gets in, whatever they type', async () => {
  const app = await signIn('guest');
  async function complete(password: string) {
    await act(() => openOnceThere('Guest', {screen: 'GuestSetPassword'}));
    await type('new-password-input', password);
    await turnOn('terms-slider');
    await press('create-account-button');
  }
  pharmacy.next('POST /auth/tokens', {offline: true});
  await complete('long enough');
  await waitFor(() => expect(screen.getByTestId('new-password-input')).toHaveProp('editable', false));
  fireEvent.press(screen.getByLabelText('navigate back'));
  await waitFor(() => expect(screen.queryByTestId('new-password-input')).toBeNull());

  await complete('another one');
  await screen.findByText('Thanks for registering!');
  expect(app.now.userState.isGuest).toBe(false);
});

test.each([
  [{}, 'Only 3 steps left!', 'GP Practice'],
  [{mobile: null, landline: null}, 'Only 4 steps left!', 'Contact numbers'],
  [{gp: 1}, 'Only 2 steps left!', 'NHS number'],
  [{gp: 1, exemptionUpdated: '2024-03-05T10:00:00Z'}, 'Only 1 step left!', 'Pharmacy nomination'],
])('a private patient who has given %j is asked for the rest', async (given, title, first) => {
  Object.assign(pharmacy.person('private').customer ?? {}, given);
  await signIn('private');
  await act(() => openOnceThere('General', {screen: 'PrivateToNhs'}));
  await screen.findByText(title);
  fireEvent.press(screen.getByText("Let's get started"));
  await screen.findByText(first);
});
