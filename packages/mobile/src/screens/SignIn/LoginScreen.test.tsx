import {FeatureFlags} from '@kelvo/feature-flags';
import {PASSWORD} from '@kelvo/local-pharmacy';
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {pharmacy} from '../../../testing/pharmacy';
import {App} from '../../app/App';
import {biometricKeys} from '../../platform/biometricKeys';
import {device} from '../../platform/device';
import {linksStandIn} from '../../platform/links';
import {phoneScreen} from '../../platform/phoneScreen';
import {storage, storageStandIn} from '../../platform/storage';
import {LoginMethod} from '../../state/user/lastLogin';
import {readLastLogin, storeLastLogin} from '../../state/user/lastLoginRecord';

const CHECK = 'GET /auth/users/nhs-login';
const GRANT = 'POST /auth/tokens';

const type = (field: string, text: string) => fireEvent.changeText(screen.getByTestId(field), text);
const press = (button: string) => fireEvent.press(screen.getByTestId(button));
const address = (person: string) => `${person}@example.com`;

beforeEach(async () => {
  await storage.set('seenLandingScreen', 'true');
  await storage.set('promptedToUseBiometrics', 'regular');
});

afterEach(() => {
  storageStandIn.clear();
  phoneScreen.clear();
});

async function openAfter(method: LoginMethod, person = 'regular') {
  await storeLastLogin({id: person, username: address(person), method});
  render(<App />);
}

async function signIn(person: string) {
  render(<App />);
  await screen.findByTestId('username');
  type('username', address(person));
  press('login-screen-continue-button');
  await screen.findByTestId('password');
  type('password', PASSWORD);
  press('login-screen-login-button');
}

test('a patient signs in with address and password, in two steps', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  render(<App />);
  await screen.findByTestId('username');
  type('username', 'regular');
  press('login-screen-continue-button');
  await screen.findByText('Enter a valid email address');
  expect(pharmacy.received(CHECK)).toEqual([]);
  type('username', ` ${address('regular')} `);
  press('login-screen-continue-button');
  await screen.findByTestId('password');

  press('login-screen-login-button');
  await screen.findByText('Required');
  type('password', 'wrong');
  press('login-screen-login-button');
  await screen.findByText('Invalid username or password.');

  type('password', PASSWORD);
  fireEvent(screen.getByTestId('password'), 'submitEditing');
  fireEvent(screen.getByTestId('password'), 'submitEditing');
  await waitFor(() => expect(screen.getByTestId('login-screen-login-button')).toBeDisabled());
  await screen.findByTestId('orders-screen');
  expect(pharmacy.received(GRANT)).toHaveLength(2);
  expect(await readLastLogin()).toEqual({id: 'regular', username: address('regular'), method: 'EMAIL'});
});

test.each([{offline: true}, {status: 503}])('a pharmacy that doesn’t work (%j) blames no password', async incident => {
  jest.spyOn(console, 'error').mockImplementation();
  pharmacy.next(GRANT, incident);
  await signIn('regular');
  await screen.findByText('Something went wrong');
  expect(screen.queryByTestId('bad-credentials-error')).toBeNull();
});

test('a sign-in that breaks off after the password can be repeated, and blames no password', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  pharmacy.next('GET /customers/me/consent', {status: 503});
  await signIn('regular');
  await screen.findByText('Something went wrong');
  await waitFor(() => expect(screen.getByTestId('login-screen-login-button')).toBeEnabled());
  expect(screen.queryByTestId('bad-credentials-error')).toBeNull();
  press('login-screen-login-button');
  await screen.findByTestId('orders-screen');
});

test.each([
  ['Contact numbers', {}],
  ['Full name', {registration: undefined}],
])('who has not finished registering goes on with the next question: %s', async (question, person) => {
  jest.spyOn(console, 'error').mockImplementation();
  Object.assign(pharmacy.person('half-registered'), person);
  await signIn('half-registered');
  await screen.findByText(question);
});

describe('who comes back', () => {
  test('by password finds the address filled in', async () => {
    await openAfter(LoginMethod.email);
    expect(await screen.findByTestId('password')).toBeOnTheScreen();
    expect(screen.getByTestId('username')).toHaveProp('value', address('regular'));
  });

  test('by NHS login is offered that, and can still use a password', async () => {
    await openAfter(LoginMethod.nhs, 'nhs-login');
    await screen.findByTestId('nhs-login-button');
    expect(screen.queryByTestId('login-form')).toBeNull();
    fireEvent.press(screen.getByText('Use email and password instead'));
    expect(screen.getByTestId('password')).toBeOnTheScreen();
  });

  test('by NHS login can use a password when nobody knows whether NHS login is available', async () => {
    jest.spyOn(console, 'error').mockImplementation();
    pharmacy.next(CHECK, {offline: true});
    await openAfter(LoginMethod.nhs, 'nhs-login');
    expect(await screen.findByTestId('password')).toBeOnTheScreen();
    expect(screen.queryByTestId('nhs-login-button')).toBeNull();
  });
});

test('a check for NHS login that hangs keeps nobody from the password; its late answer still counts', async () => {
  const answer = pharmacy.hold(CHECK);
  await openAfter(LoginMethod.nhs, 'nhs-login');
  expect(await screen.findByTestId('password')).toBeOnTheScreen();
  expect(screen.queryByTestId('nhs-login-button')).toBeNull();
  answer();
  await screen.findByTestId('nhs-login-button');
  expect(screen.getByTestId('password')).toBeOnTheScreen();
});

describe('NHS login', () => {
  const open = async () => {
    render(<App />);
    await screen.findByTestId('username');
    type('username', address('nhs-login'));
    press('login-screen-continue-button');
    await screen.findByTestId('nhs-login-button');
  };

  test('opens for the typed address; what the NHS answers ends it', async () => {
    jest.spyOn(console, 'error').mockImplementation();
    await open();
    pharmacy.next('GET /auth/authorize', {status: 500});
    press('nhs-login-button');
    await screen.findByText(/Something went wrong while trying to process your request/);
    press('nhs-login-button');
    fireEvent.press(await screen.findByText(`Continue as ${address('nhs-login')}`));
    await screen.findByTestId('orders-screen');
    expect(pharmacy.received('GET /auth/authorize')[1].query.registrationEmail).toBe(address('nhs-login'));
  });

  test('gives way to a link by e-mail while it is unavailable', async () => {
    pharmacy.records.flags[FeatureFlags.NhsLoginAccountRecovery] = true;
    await open();
    press('nhs-login-button');
    await screen.findByText('NHS login unavailable');
    expect(pharmacy.records.mails[0].to).toBe(address('nhs-login'));
    press('open-mailbox-button');
    await waitFor(() => expect(linksStandIn.opened.at(-1)).toMatch('/dev/mail'));
    expect(screen.queryByText('NHS login unavailable')).toBeNull();
  });
});

describe('biometrics', () => {
  const open = async () => {
    const publicKey = await biometricKeys.create();
    pharmacy.person('regular').biometricKeys.set(await device.uniqueId(), publicKey);
    await openAfter(LoginMethod.biometrics);
    await waitFor(() => expect(phoneScreen.words()).toEqual(['Sign in to Kelvo']));
  };

  test('one touch signs in', async () => {
    await open();
    act(() => phoneScreen.press('Touch the sensor'));
    await screen.findByTestId('orders-screen');
    expect(pharmacy.received(GRANT)).toEqual([]);
  });

  test('who does not touch the sensor uses the password', async () => {
    await open();
    act(() => phoneScreen.press('Cancel'));
    expect(await screen.findByTestId('password')).toBeOnTheScreen();
    expect(pharmacy.received('POST /auth/biometrics/verify')).toEqual([]);
  });

  test('a phone that the pharmacy does not know is told so', async () => {
    await open();
    pharmacy.person('regular').biometricKeys.clear();
    act(() => phoneScreen.press('Touch the sensor'));
    await screen.findByTestId('login-auth-state-screen');
  });
});

test('a link tells how a sign-in ended', async () => {
  render(<App />);
  await screen.findByTestId('username');
  act(() => linksStandIn.arrive(`kelvo://login?authStatus=nhs_login_error&nhsloginemail=${address('nhs-login')}`));
  await screen.findByTestId('nhs-login-error');
  // The reason stays where NHS login itself turns out to be no way in.
  act(() => linksStandIn.arrive(`kelvo://login?authStatus=nhs_login_error&nhsloginemail=${address('regular')}`));
  await screen.findByTestId('password');
  expect(screen.queryByTestId('nhs-login-button')).toBeNull();
  expect(screen.getByTestId('nhs-login-error')).toBeOnTheScreen();
  act(() => linksStandIn.arrive('kelvo://login?authStatus=bad_user'));
  await screen.findByTestId('login-auth-state-screen');
});
