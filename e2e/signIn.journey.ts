import {generateKeyPairSync} from 'node:crypto';
import {PASSWORD} from '@kelvo/local-pharmacy';
import {App, type Phone} from './app';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
beforeEach(() => app.reset());
afterAll(() => app.close());

/** The patient has used the app on this phone, and answered what it asks once. */
const known = (person: string, method?: string) => ({
  seenLandingScreen: 'true',
  promptedToUseBiometrics: person,
  ...(method && {lastUserLoginDetails: JSON.stringify({id: person, username: `${person}@example.com`, method})}),
});

async function enterAddress(phone: Phone, person: string) {
  await phone.type('username', `${person}@example.com`);
  await phone.press('login-screen-continue-button');
  await phone.page.getByTestId('password').waitFor();
}

test('address and password lead to the tabs, a wrong password does not', async () => {
  const phone = await app.phone('/', {kept: known('regular')});
  await phone.see('Log in to your account');
  await phone.look('login');
  await enterAddress(phone, 'regular');
  await phone.type('password', 'wrong');
  await phone.press('login-screen-login-button');
  await phone.see('Invalid username or password.');
  await phone.look('login-wrong-password');

  const answer = app.pharmacy.hold('GET /order-summaries');
  await phone.type('password', PASSWORD);
  await phone.page.keyboard.press('Enter');
  await phone.page.getByRole('progressbar').waitFor();
  answer();
  await phone.seeOrders();
});

test('NHS login opens for the address that was checked', async () => {
  const phone = await app.phone('/', {kept: known('nhs-login')});
  await enterAddress(phone, 'nhs-login');
  await phone.look('login-nhs');
  await phone.press('nhs-login-button');
  await phone.see('Continue as nhs-login@example.com');
  await phone.look('nhs-login');
  await phone.page.getByLabel('go back').click();
  await phone.press('nhs-login-button');
  await phone.page.getByText('Continue as').click();
  await phone.seeOrders();
});

test('a touch of the sensor signs in', async () => {
  const {publicKey, privateKey} = generateKeyPairSync('rsa', {modulusLength: 2048});
  const spki = publicKey.export({type: 'spki', format: 'der'}).toString('base64');
  app.pharmacy.person('regular').biometricKeys.set('this-phone', spki);
  const biometricKey = JSON.stringify(privateKey.export({format: 'jwk'}));
  const phone = await app.phone('/', {kept: {...known('regular', 'BIOMETRICS'), deviceId: 'this-phone', biometricKey}});
  await phone.see('Sign in to Kelvo');
  await phone.page.getByText('Touch the sensor').click();
  await phone.seeOrders();
});
