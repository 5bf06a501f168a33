import {PASSWORD} from '@kelvo/local-pharmacy';
import {App, type Phone} from './app';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
beforeEach(() => app.reset());
afterAll(() => app.close());

async function signIn(phone: Phone, person: string) {
  await phone.type('username', `${person}@example.com`);
  if (!(await phone.page.getByTestId('password').isVisible())) await phone.press('login-screen-continue-button');
  await phone.type('password', PASSWORD);
  await phone.press('login-screen-login-button');
}

async function logOut(phone: Phone) {
  await phone.press('profile-icon');
  await phone.press('log-out-row');
}

/** What the phone itself asks, over the app. */
const answer = ({page}: Phone, button: string) => page.getByRole('button', {name: button, exact: true}).click();

test('a finger signs in once it is set up, until it is removed; the next patient finds nothing of it', async () => {
  const phone = await app.phone('/', {kept: {seenLandingScreen: 'true'}});
  await signIn(phone, 'regular');
  await phone.see('Biometrics login');
  await phone.look('prompt-biometrics');
  await phone.press('set-up-biometrics');
  await answer(phone, 'Cancel');
  await phone.press('set-up-biometrics');
  await answer(phone, 'Touch the sensor');
  await phone.seeOrders();

  await logOut(phone);
  await answer(phone, 'Touch the sensor');
  await phone.seeOrders();

  await phone.press('profile-icon');
  await phone.press('settings-icon');
  await phone.press('security-settings-row');
  await phone.see('Data preferences');
  await phone.look('security-and-data');
  await phone.press('fingerprint-login-slider');
  await phone.see('Biometrics login removed successfully');
  expect(app.pharmacy.person('regular').biometricKeys.size).toBe(0);
  await phone.press('fingerprint-login-slider');
  await answer(phone, 'Cancel');
  await phone.see('Biometrics login setup unsuccessful - please try again');
  await phone.press('fingerprint-login-slider');
  await answer(phone, 'Touch the sensor');
  await phone.see('Biometrics login setup successful');

  await phone.page.goBack();
  await phone.page.goBack();
  await logOut(phone);
  await answer(phone, 'Cancel');
  await phone.type('username', 'newcomer@example.com');
  await phone.type('password', PASSWORD);
  await phone.press('login-screen-login-button');
  await phone.see('Biometrics login');
  await phone.press('skip-biometrics');
  await phone.seeOrders();
  await logOut(phone);
  await phone.see('Log in to your account');
  await phone.page.reload();
  await phone.see('Log in to your account');
  expect(await phone.page.getByText('Touch the sensor').count()).toBe(0);
});
