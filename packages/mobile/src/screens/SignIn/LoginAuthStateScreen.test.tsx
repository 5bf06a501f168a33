import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {AppState} from '../../../testing/AppState';
import '../../../testing/pharmacy';
import {AuthNavigator} from '../../app/AuthNavigator';
import {linksStandIn} from '../../platform/links';

async function openOutcome(authStatus: string, email = '') {
  render(
    <AppState>
      <AuthNavigator />
    </AppState>,
  );
  await screen.findByTestId('login-screen');
  act(() => linksStandIn.arrive(`kelvo://login?authStatus=${authStatus}&nhsloginemail=${email}`));
  await screen.findByTestId(/^login-auth-state-screen/);
}

const isAtLogin = () => waitFor(() => expect(screen.queryByTestId(/^login-auth-state-screen/)).toBeNull());
const isAtMailbox = () => waitFor(() => expect(linksStandIn.opened.at(-1)).toMatch('/dev/mail'));
const isAtReset = () => screen.findByText("Don't worry, it happens to the best of us");

test.each([
  ['forbidden', "That's not quite right...", 'Return to login', isAtLogin],
  ['max_auth_time_exceeded', 'Login time exceeded', 'Return to login', isAtLogin],
  ['a code of tomorrow', "That's not quite right...", 'Return to login', isAtLogin],
  ['pending_email_welcome', 'Check your email', 'Open mailbox', isAtMailbox],
  ['send_new_email', "That's not quite right...", 'Open mailbox', isAtMailbox],
  ['reset_old', "That's not quite right...", 'Reset password', isAtReset],
])('%s is explained, and its button leads on', async (authStatus, title, button, arrives) => {
  await openOutcome(authStatus);
  expect(screen.getByText(title)).toBeOnTheScreen();
  fireEvent.press(screen.getByText(button));
  await arrives();
});

test('who has to show NHS login again who they are does so from there', async () => {
  await openOutcome('nhs_login_refresh_failed', 'nhs-login@example.com');
  expect(screen.getByText(/store patients NHS login information for 30 days\.$/)).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('nhs-login-button'));
  fireEvent.press(await screen.findByText('Do not share my details'));
  await screen.findByTestId('nhs-login-error');
});
