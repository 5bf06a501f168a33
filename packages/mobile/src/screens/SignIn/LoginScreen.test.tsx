import {PASSWORD} from '@kelvo/local-pharmacy';
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {AppState} from '../../../testing/AppState';
import {pharmacy} from '../../../testing/pharmacy';
import {AuthNavigator} from '../../app/AuthNavigator';
import {storage} from '../../platform/storage';

const type = (field: string, text: string) => fireEvent.changeText(screen.getByTestId(field), text);
const press = (button: string) => fireEvent.press(screen.getByTestId(button));

test('a patient signs in with address and password, in two steps', async () => {
  render(
    <AppState>
      <AuthNavigator />
    </AppState>,
  );
  await screen.findByTestId('username');
  type('username', 'regular');
  press('login-screen-continue-button');
  await screen.findByText('Enter a valid email address');
  type('username', ' regular@example.com ');
  press('login-screen-continue-button');
  await screen.findByTestId('password');

  press('login-screen-login-button');
  await screen.findByText('Required');
  type('password', 'wrong');
  press('login-screen-login-button');
  await screen.findByText('Invalid username or password.');

  type('password', PASSWORD);
  press('login-screen-login-button');
  await waitFor(async () =>
    expect(await storage.get('lastUserLoginDetails')).toBe(
      '{"id":"regular","username":"regular@example.com","method":"EMAIL"}',
    ),
  );
  expect(pharmacy.received('POST /auth/tokens')).toHaveLength(2);
});
