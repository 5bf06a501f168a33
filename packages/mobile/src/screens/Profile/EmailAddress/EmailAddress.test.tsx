import {PASSWORD} from '@kelvo/local-pharmacy';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {press, type} from '../../../../testing/hand';
import {openScreen} from '../../../../testing/openScreen';
import {pharmacy} from '../../../../testing/pharmacy';
import {answerPhone} from '../../../../testing/phone';
import {biometricKeys} from '../../../platform/biometricKeys';
import {device} from '../../../platform/device';
import {phoneScreen} from '../../../platform/phoneScreen';
import {appNavigation, goTo} from '../../../state/navigation/navigation';
import {LoginMethod} from '../../../state/user/lastLogin';
import {storeLastLogin} from '../../../state/user/lastLoginRecord';

const NEW = 'amara@example.com';
const CHECK = 'POST /auth/tokens';
const CHANGE = 'PATCH /customers/me/update-updated-email-address';

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());
afterEach(() => phoneScreen.clear());

const open = (person = 'regular') => openScreen(person, 'Profile', {screen: 'EditEmailAddress'});

async function enter(newEmail: string, confirmation = newEmail) {
  await type('new-email-address-input', newEmail);
  await type('confirm-email-address-input', confirmation);
  await press('continue-edit-email-button');
}

test.each([
  ['', '', 'Please enter a new email address to update.'],
  [
    ' Regular@Example.com',
    ' Regular@Example.com',
    'This email address matches the current one listed on your Kelvo account.',
  ],
  [NEW, 'amara@example.org', 'Please ensure both email addresses match.'],
  ['amara', 'amara', 'Please ensure both email addresses match.'],
])('"%s" and "%s" as a new address: %s', async (newEmail, confirmation, error) => {
  await open();
  await enter(newEmail, confirmation);
  await screen.findByText(error);
  await enter(` ${NEW} `);
  await screen.findByText('Confirm your password');
});

test.each([
  [CHECK, {status: 400}, 'Password does not match your Kelvo account.'],
  [CHECK, {status: 401}, 'Password does not match your Kelvo account.'],
  [CHECK, {status: 503}, 'Something went wrong. Please try again.'],
  [CHECK, {answerLost: true}, 'Something went wrong. Please try again.'],
  [CHANGE, {status: 400}, 'Failed to update email address'],
  [CHANGE, {answerLost: true}, 'Failed to update email address'],
])('when %s ends with %j, another try changes the address', async (request, incident, message) => {
  const app = await open();
  const {accessToken} = app.now.stores.auth;
  await enter(NEW);
  await screen.findByText('Confirm your password');
  await press('confirm-password-button');
  await screen.findByText('Password required to complete change.');

  await type('confirm-email-address-input', PASSWORD);
  pharmacy.next(request, incident);
  await press('confirm-password-button');
  await screen.findByText(message);
  await press('confirm-password-button');
  await screen.findByText('Verify your email');
  expect(pharmacy.person('regular').customer?.updatedEmailAddress).toBe(NEW);
  expect(app.now.userState).toMatchObject({authorized: true, customer: {updatedEmailAddress: NEW}});
  expect(app.now.stores.auth.accessToken).toBe(accessToken);
});

/** The phone knows the finger of this person. */
async function knowFinger(id: string, app: Awaited<ReturnType<typeof open>>) {
  const last = {id, username: `${id}@example.com`, method: LoginMethod.biometrics};
  pharmacy.person(id).biometricKeys.set(await device.uniqueId(), await biometricKeys.create());
  await storeLastLogin(last);
  act(() => app.now.dispatchUsers({type: 'SET_LAST_LOGIN_STATE', payload: last}));
}

test('a finger confirms in place of the password, once it is the right one', async () => {
  const app = await open();
  await knowFinger('regular', app);
  await enter(NEW);
  await press('biometrics-button');
  await answerPhone('Cancel');
  pharmacy.next('POST /auth/biometrics/verify', {status: 401});
  await press('biometrics-button');
  await answerPhone('Touch the sensor');
  await screen.findByText('Something went wrong. Please try again.');
  expect(pharmacy.received(CHANGE)).toEqual([]);
  await press('biometrics-button');
  await answerPhone('Touch the sensor');
  await screen.findByText('Verify your email');
  expect(pharmacy.person('regular').customer?.updatedEmailAddress).toBe(NEW);
});

test('the finger of another patient of this phone confirms nothing', async () => {
  await knowFinger('private', await open());
  await enter(NEW);
  await screen.findByText('Confirm your password');
  expect(screen.queryByTestId('biometrics-button')).toBeNull();
});

test('several presses send one more e-mail, none once the patient has signed out', async () => {
  const app = await openScreen('regular', 'Profile', {screen: 'VerifyEmail', params: {newEmailAddress: NEW}});
  const resend = await screen.findByTestId('resend-email-button');
  pharmacy.next(CHANGE, {status: 500});
  for (let presses = 0; presses < 3; presses++) fireEvent.press(resend);
  await screen.findByText('Something went wrong. Please try again.');
  expect(screen.queryByText('We sent another email to')).toBeNull();
  await press('resend-email-button');
  await screen.findByText('We sent another email to');
  expect(pharmacy.received(CHANGE)).toHaveLength(2);

  jest.useFakeTimers({doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick']});
  fireEvent.press(resend);
  act(() => app.now.signOut());
  act(() => void jest.runOnlyPendingTimers());
  jest.useRealTimers();
  await screen.findByTestId('login-screen');
  expect(pharmacy.received(CHANGE)).toHaveLength(2);
});

test('the details show a new address as soon as it is confirmed, and nothing to verify', async () => {
  const {customer} = pharmacy.person('regular');
  Object.assign(customer ?? {}, {updatedEmailAddress: NEW});
  const app = await openScreen('regular', 'Profile', {screen: 'PersonalDetails'});
  await screen.findByText('Verify');

  Object.assign(customer ?? {}, {email: NEW, updatedEmailAddress: null});
  pharmacy.next('GET /customers/me/consent', {status: 500});
  const followLink = () =>
    act(() => appNavigation.dispatch(goTo('Profile', {screen: 'PersonalDetails', params: {emailUpdated: true}})));
  followLink();
  await screen.findByText('Email address successfully updated.');
  fireEvent.press(await screen.findByText('Try again'));
  await screen.findByText(NEW);
  expect(screen.queryByText('Verify')).toBeNull();
  await waitFor(() => expect(app.now.userState.lastLoginDetails).toMatchObject({username: NEW, method: 'EMAIL'}));

  const next = 'next@example.com';
  Object.assign(customer ?? {}, {email: next});
  followLink();
  await screen.findByText(next);
  await waitFor(() => expect(app.now.userState.lastLoginDetails?.username).toBe(next));
});
