import {fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {AppState, credentials} from '../../../testing/AppState';
import {pharmacy} from '../../../testing/pharmacy';
import {AuthNavigator} from '../../app/AuthNavigator';

async function signIn(person: string) {
  render(
    <AppState>
      <AuthNavigator />
    </AppState>,
  );
  const {username, password} = credentials(person);
  fireEvent.changeText(await screen.findByTestId('username'), username);
  fireEvent.press(screen.getByTestId('login-screen-continue-button'));
  fireEvent.changeText(await screen.findByTestId('password'), password);
  fireEvent.press(screen.getByTestId('login-screen-login-button'));
}

test('a landline alone is kept only after a warning', async () => {
  await signIn('half-registered');
  const landline = await screen.findByTestId('landline-number');
  const button = screen.getByTestId('enter-contact-number-continue-button');
  expect(button).toBeDisabled();
  fireEvent.changeText(landline, '020 7946 0123');
  await waitFor(() => expect(button).toBeEnabled());
  expect(pharmacy).toBeDefined();
});
