import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {AppState} from '../../../testing/AppState';
import {pharmacy} from '../../../testing/pharmacy';
import {AuthNavigator} from '../../app/AuthNavigator';
import {KelvoToast} from '../../components/KelvoToast';

const ASK = 'GET /auth/authorize';

async function enterAddress() {
  render(
    <AppState>
      <AuthNavigator />
      <KelvoToast />
    </AppState>,
  );
  fireEvent.press(await screen.findByText('Forgot your password?'));
  await screen.findByText("Don't worry, it happens to the best of us");
  const field = screen.getAllByTestId('username').at(-1);
  const button = screen.getByTestId('submit-reset-password');

  fireEvent.changeText(field, 'regular@');
  await screen.findByText(/^Invalid email address format/);
  expect(button).toBeDisabled();
  fireEvent.changeText(field, ' regular@example.com ');
  await waitFor(() => expect(button).toBeEnabled());
  fireEvent.press(button);
}

test('a forgotten password brings one e-mail, and another when the patient asks for it', async () => {
  await enterAddress();
  expect(await screen.findByTestId('reset-email-recipient')).toHaveTextContent('regular@example.com');
  const resend = screen.getByTestId('resend-email');
  await waitFor(() => expect(resend).toBeEnabled());
  expect(pharmacy.received(ASK).map(({query}) => query)).toEqual([
    {
      username: 'regular@example.com',
      redirect_uri: expect.any(String),
      client_id: expect.any(String),
      scope: 'customer online_access reset_password reset_password_forgot',
    },
  ]);

  fireEvent.press(resend);
  await screen.findByText('Email resent!');
  expect(resend).toBeDisabled();
  expect(pharmacy.records.mails).toHaveLength(2);
  await screen.findByText('Resend email');
  expect(resend).toBeEnabled();

  fireEvent.press(screen.getByTestId('change-email-pressable'));
  await waitFor(() => expect(screen.queryByTestId('reset-email-recipient')).toBeNull());
  expect(screen.getByDisplayValue(' regular@example.com ')).toBeOnTheScreen();
});

test('an e-mail that could not be sent is never called sent', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  pharmacy.next(ASK, {status: 500});
  await enterAddress();
  await screen.findByText('Something went wrong');
  expect(screen.queryByText('Check your email')).toBeNull();
  pharmacy.next(ASK, {status: 500});
  const resend = screen.getByTestId('resend-email');
  await act(async () => fireEvent.press(resend));
  await waitFor(() => expect(resend).toBeEnabled());
  expect(pharmacy.received(ASK)).toHaveLength(2);
  expect(resend).toHaveTextContent('Resend email');
  expect(screen.getByText('Something went wrong')).toBeOnTheScreen();
  fireEvent.press(resend);
  await screen.findByText('Check your email');
  expect(screen.queryByText('Something went wrong')).toBeNull();
});
