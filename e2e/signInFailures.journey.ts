import {PASSWORD} from '@kelvo/local-pharmacy';
import {App, type Phone} from './app';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
beforeEach(() => app.reset());
afterAll(() => app.close());

const kept = {seenLandingScreen: 'true', promptedToUseBiometrics: 'regular'};
const returning = (person: string, method: string) => ({
  ...kept,
  lastUserLoginDetails: JSON.stringify({id: person, username: `${person}@example.com`, method}),
});

const enterPassword = async (phone: Phone) => {
  await phone.type('password', PASSWORD);
  await phone.press('login-screen-login-button');
};

test('a check for NHS login that hangs holds nobody up, and a pharmacy that doesn’t work blames no password', async () => {
  const answer = app.pharmacy.hold('GET /auth/users/nhs-login');
  const phone = await app.phone('/', {kept: returning('nhs-login', 'NHS')});
  await phone.page.getByTestId('password').waitFor();
  await phone.look('login-without-nhs');

  app.pharmacy.next('POST /auth/tokens', {status: 503});
  await enterPassword(phone);
  await phone.see('Something went wrong');
  expect(await phone.page.getByTestId('bad-credentials-error').count()).toBe(0);
  await phone.look('login-out-of-reach');
  answer();
  await phone.page.getByTestId('nhs-login-button').waitFor();
});

test('a refused NHS login says why, and back doesn’t lead to its page', async () => {
  const phone = await app.phone('/', {kept});
  await phone.type('username', 'nhs-login@example.com');
  await phone.press('login-screen-continue-button');
  await phone.press('nhs-login-button');
  // By then NHS login is no way in any more.
  app.pharmacy.next('GET /auth/users/nhs-login', {status: 500});
  await phone.page.getByText('Do not share my details').click();
  await phone.page.getByTestId('nhs-login-error').filter({visible: true}).waitFor();
  await phone.page.getByTestId('password').filter({visible: true}).waitFor();
  await phone.look('nhs-login-refused');
  await phone.page.goBack();
  await phone.see('Log in to your account');
});

test('a link to reset the password that couldn’t be sent isn’t called sent', async () => {
  const phone = await app.phone('/', {kept});
  await phone.page.getByText('Forgot your password?').click();
  await phone.type('username', 'regular@example.com');
  app.pharmacy.next('GET /auth/authorize', {status: 500});
  await phone.press('submit-reset-password');
  await phone.see('Something went wrong');
  await phone.look('reset-not-sent');
  await phone.press('resend-email');
  await phone.see('Check your email');
});
