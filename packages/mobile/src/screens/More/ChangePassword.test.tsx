import {PASSWORD} from '@kelvo/local-pharmacy';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {press, type} from '../../../testing/hand';
import {openScreen} from '../../../testing/openScreen';
import {pharmacy} from '../../../testing/pharmacy';

const DONE = 'Password changed successfully';
const WRONG = "This password doesn't match this account";
const CHECK = 'POST /auth/tokens';
const CHANGE = 'PATCH /auth/users/:id';

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());

async function open() {
  const app = await openScreen('regular', 'More', {screen: 'ChangePassword'});
  const holder = () => pharmacy.sessions.of(`Bearer ${app.now.stores.auth.accessToken}`);
  return {app, holder};
}

async function change(newPassword: string, currentPassword = PASSWORD) {
  await type('current-password', currentPassword);
  await type('new-password', newPassword);
  await press('confirm-password-change');
}

const lost = {answerLost: true};
const refused = {status: 500};

test.each([
  ['the check fails', CHECK, 0, refused],
  ['the answer to the check is lost', CHECK, 0, lost],
  ['the change is refused', CHANGE, 0, {status: 400}],
  ['the answer to the change is lost', CHANGE, 0, lost],
  ['the new sign-in fails', CHECK, 1, refused],
  ['the answer to the new sign-in is lost', CHECK, 1, lost],
])('when %s, another try ends with the new password', async (_case, request, others, incident) => {
  const {app, holder} = await open();
  if (others) pharmacy.next(request, {});
  pharmacy.next(request, incident);
  await change('Medicine-2028');
  const retry = await screen.findByTestId('retry-button');
  expect(screen.queryByText(WRONG)).toBeNull();
  expect(holder()).toMatchObject({userId: 'regular', scope: 'customer online_access'});

  fireEvent.press(retry);
  await screen.findByText(DONE);
  expect(pharmacy.person('regular').password).toBe('Medicine-2028');
  expect(app.now.userState.authorized).toBe(true);
  expect(holder()).toMatchObject({userId: 'regular', scope: 'customer online_access'});
});

test('after a lost answer the patient may also choose yet another password', async () => {
  await open();
  pharmacy.next(CHANGE, lost);
  await change('Medicine-2028');
  await screen.findByTestId('retry-button');
  await press('close-button');
  await change('Medicine-2029');
  await screen.findByText(DONE);
  expect(pharmacy.person('regular').password).toBe('Medicine-2029');
});

test.each([400, 401])('a wrong password (%d) is told at its field, and the patient stays signed in', async status => {
  const {app} = await open();
  const {accessToken} = app.now.stores.auth;
  pharmacy.next(CHECK, {status});
  await change('Medicine-2028', 'Medicine-2020');
  await screen.findByText(WRONG);
  expect(app.now.stores.auth.accessToken).toBe(accessToken);
  expect(app.now.userState.authorized).toBe(true);
  await change('Medicine-2028');
  await screen.findByText(DONE);
});

test('nobody is told that a password is too short before both are filled in', async () => {
  await open();
  const TOO_SHORT = 'Must be at least 10 characters';
  await type('current-password', ' 123456789 ');
  await act(async () => {});
  expect(screen.queryByText(TOO_SHORT)).toBeNull();
  await type('new-password', '1234567890');
  await screen.findByText(TOO_SHORT);
  expect(screen.getByTestId('confirm-password-change')).toBeDisabled();
  await type('current-password', ' 1234567890 ');
  await waitFor(() => expect(screen.getByTestId('confirm-password-change')).toBeEnabled());
});
