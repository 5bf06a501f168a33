import {FeatureFlags} from '@kelvo/feature-flags';
import {CustomerType} from '@kelvo/model';
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {press, type} from '../../../../testing/hand';
import {pharmacy} from '../../../../testing/pharmacy';
import {App} from '../../../app/App';
import {linksStandIn} from '../../../platform/links';
import {storage, storageStandIn} from '../../../platform/storage';
import {appNavigation} from '../../../state/navigation/navigation';

beforeEach(() => storage.set('seenLandingScreen', 'true'));
afterEach(() => storageStandIn.clear());

async function enterEmail() {
  pharmacy.records.flags[FeatureFlags.PostcodeChecker] = false;
  render(<App />);
  await screen.findByText('Log in to your account');
  act(() => linksStandIn.arrive('kelvo://register'));
  await press('carousel-register-button');
  await type('create-account-email-input', ' ada@example.com ');
  expect(screen.getByTestId('create-account-submit')).toBeDisabled();
  fireEvent(screen.getByTestId('create-account-surgery-slider'), 'valueChange', true);
  fireEvent(screen.getByTestId('create-account-terms-slider'), 'valueChange', true);
  await press('create-account-submit');
  await screen.findByTestId('register-with-email');
}

const REGISTER = 'POST /auth/users';
const SEND_LINK = 'GET /auth/authorize';

test('an account whose welcome e-mail failed is opened once more, and its address can be changed', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await enterEmail();
  expect(pharmacy.received(REGISTER)).toEqual([]);
  pharmacy.next(SEND_LINK, {status: 500});
  await press('register-with-email');
  await press('retry-button');
  await screen.findByText('Verify your email');
  const account = {attributes: {email: 'ada@example.com', agreedTermsAndConditions: true}};
  expect(pharmacy.received(REGISTER).map(({body}) => body)).toEqual([account, account]);

  // Presses in a row send one e-mail.
  const resend = screen.getByTestId('resend-email-button');
  fireEvent.press(resend);
  fireEvent.press(resend);
  await screen.findByText('We sent another email to');
  expect(pharmacy.received(SEND_LINK)).toHaveLength(3);

  fireEvent.press(screen.getByTestId('change-email'));
  await waitFor(() => expect(screen.queryByTestId('verify-email')).toBeNull());
  await type('create-account-email-input', 'ada@');
  await waitFor(() => expect(screen.getByTestId('register-with-email')).toBeDisabled());
  screen.getByText('Please enter a valid email address.');
});

/** A link in an e-mail, with which the person is to set a password. */
async function followLink(personId: string, words: string) {
  const scope = `customer online_access reset_password ${words}`;
  const link = {personId, scope, redirectUri: 'http://localhost:4010/', isNhsLogin: false, isUsed: false};
  pharmacy.records.signInLinks.set('link', link);
  render(<App />);
  await screen.findByText('Log in to your account');
  act(() => linksStandIn.arrive('kelvo://callback?state=link'));
  await screen.findByTestId('set-password');
}

async function choosePassword() {
  await type('enter-password-field', 'too short');
  expect(screen.queryByText('Must be at least 10 characters')).toBeNull();
  await type('confirm-password-field', 'another');
  await screen.findByText('Must be at least 10 characters');
  await type('enter-password-field', ' long enough ');
  await screen.findByText('Passwords must match');
  await type('confirm-password-field', 'long enough');
}

test.each([
  ['half-registered', 'reset_password_new', 'Full name'],
  ['guest', 'reset_password_existing', 'Ready to order'],
  ['regular', 'reset_password_new', 'Biometrics login'],
  ['half-registered', 'reset_password_forgot', 'Contact numbers'],
])('%s, who sets a password by %s, goes on at %s', async (person, words, place) => {
  jest.spyOn(console, 'error').mockImplementation();
  await followLink(person, words);
  await choosePassword();
  await press('set-password-continue-button');
  await screen.findByText(place);
  expect(pharmacy.person(person).password).toBe('long enough');
});

test('who begins once more finds their answers, and overwrites none that could not be read', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const home = {addressLine1: '1 High Street', addressPostTown: 'LONDON', addressPostcode: 'N1 1AA'};
  const answers = {...home, addressBuildingNumber: '1', mobile: '+447700900123'};
  Object.assign(pharmacy.person('half-registered').registration ?? {}, answers);
  await followLink('half-registered', 'reset_password_new');
  await choosePassword();
  pharmacy.next('GET /registrations/me', {status: 503});
  await press('set-password-continue-button');
  await press('retry-button');
  await screen.findByDisplayValue('Patel');
  await press('enter-name-continue');
  await press('dob-continue-button');
  await press('enter-contact-number-continue-button');
  await screen.findByTestId('enter-home-address');
  expect(pharmacy.person('half-registered').registration).toMatchObject(answers);
});

const CHANGE = 'PATCH /auth/users/:id';

test('a password is set once, and whoever goes back may choose another', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const goBack = async () => {
    act(() => appNavigation.goBack());
    await waitFor(() => expect(screen.queryByTestId('enter-name')).toBeNull());
  };
  await followLink('half-registered', 'reset_password_new');
  await choosePassword();
  pharmacy.next('GET /registrations/me', {status: 503});
  await press('set-password-continue-button');
  await press('retry-button');
  await screen.findByTestId('enter-name');
  await goBack();
  await press('set-password-continue-button');
  await screen.findByTestId('enter-name');
  expect(pharmacy.received(CHANGE)).toHaveLength(1);

  const choose = async (password: string) => {
    await type('enter-password-field', password);
    await type('confirm-password-field', password);
    await press('set-password-continue-button');
  };
  // Whether the change was made or not, the next try ends with what they want by then.
  for (const [incident, wanted] of [
    [{answerLost: true}, 'long enough'],
    [{status: 500}, 'another one'],
  ] as const) {
    await goBack();
    pharmacy.next(CHANGE, incident);
    await choose('another one');
    await press('close-button');
    await choose(wanted);
    await screen.findByTestId('enter-name');
    expect(pharmacy.person('half-registered').password).toBe(wanted);
  }
});

test('who is new goes on, though the pharmacy has no registration before their first answer', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await followLink('half-registered', 'reset_password_new');
  await choosePassword();
  pharmacy.next('GET /registrations/me', {status: 404});
  await press('set-password-continue-button');
  await type('first-name', 'Dev');
  await type('last-name', 'Patel');
  await press('enter-name-continue');
  await screen.findByTestId('enter-dob');
});

test.each([
  ['the sign-in got lost', 'POST /auth/tokens', {answerLost: true}],
  ['their record could not be read', 'GET /customers/me/consent', {status: 503}],
])('a patient with a new password enters at the next try when %s', async (_case, request, incident) => {
  jest.spyOn(console, 'error').mockImplementation();
  await followLink('guest', 'reset_password_new');
  expect(pharmacy.person('guest').customer?.customerType).toBe(CustomerType.GuestUser);
  await choosePassword();
  pharmacy.next(request, incident);
  await press('set-password-continue-button');
  await press('retry-button');
  await screen.findByTestId('orders-screen');
  expect(pharmacy.received(CHANGE)).toHaveLength(1);
});

test('who was registered by somebody else agrees to the terms first, and to nothing else by a failure', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await followLink('regular', 'set_password_preverified_nhs_patient');
  await choosePassword();
  const button = screen.getByTestId('set-password-continue-button');
  await waitFor(() => expect(screen.queryByText('Passwords must match')).toBeNull());
  expect(button).toBeDisabled();
  fireEvent(screen.getByTestId('create-password-terms-slider'), 'valueChange', true);
  const CONSENT = 'PATCH /customers/me/dataconsent';
  pharmacy.next(CONSENT, {status: 500});
  pharmacy.next(CHANGE, {status: 500});
  await press('set-password-continue-button');
  await screen.findByTestId('retry-button');
  await press('set-password-continue-button');
  await screen.findByText(/^(Biometrics login|History)$/);
  const no = {attributes: {marketing_emails: false}};
  expect(pharmacy.received(CONSENT).map(({body}) => body)).toEqual([no, no]);
});

test('a registration whose sign-in has run out begins again at the login screen', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await followLink('half-registered', 'reset_password_new');
  await choosePassword();
  await press('set-password-continue-button');
  await type('first-name', 'Dev');
  await type('last-name', 'Patel');
  pharmacy.next('PATCH /registrations/me', {status: 401});
  await press('enter-name-continue');
  await screen.findByText('Log in to your account');
  await waitFor(() => expect(screen.queryByTestId('enter-name')).toBeNull());
  expect(screen.queryByTestId('set-password')).toBeNull();
  expect(screen.queryByTestId('retry-button')).toBeNull();
});
