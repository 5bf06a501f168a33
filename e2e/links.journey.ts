import {FeatureFlags} from '@kelvo/feature-flags';
import {PASSWORD} from '@kelvo/local-pharmacy';
import {App, Phone} from './app';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
beforeEach(() => app.reset());
afterAll(() => app.close());

const known = {seenLandingScreen: 'true', promptedToUseBiometrics: 'regular'};

/** The patient goes from the screen to their e-mails and presses the newest link, which opens the app. */
async function followMail({context, page}: Phone, button: string): Promise<Phone> {
  const [mails] = await Promise.all([context.waitForEvent('page'), page.getByTestId(button).click()]);
  await mails.getByRole('link').first().click();
  return new Phone(mails, context);
}

test('a forgotten password is set anew by the link in an e-mail, once', async () => {
  let phone = await app.phone('/', {kept: known});
  await phone.page.getByText('Forgot your password?').click();
  await phone.see("Don't worry");
  await phone.look('forgotten-password');
  await phone.type('username', 'regular@example.com');
  await phone.press('submit-reset-password');
  await phone.see('Check your email');
  await phone.look('check-email');
  phone = await followMail(phone, 'open-mailbox');
  await phone.see('Reset your password');

  await phone.page.goto(app.pharmacy.records.mails[0].link);
  await phone.see("It looks like you've used this link already!");
  await phone.look('used-link');
  await phone.page.getByText('Reset password').click();
  await phone.see("Don't worry");
  await phone.page.goBack();
  await phone.see("It looks like you've used this link already!");
  await phone.page.goBack();
  await phone.see('Log in to your account');
});

test('while NHS login is unavailable, a link by e-mail signs in', async () => {
  app.pharmacy.records.flags[FeatureFlags.NhsLoginAccountRecovery] = true;
  const phone = await app.phone('/', {kept: known});
  await phone.type('username', 'nhs-login@example.com');
  await phone.press('login-screen-continue-button');
  await phone.press('nhs-login-button');
  await phone.see('NHS login unavailable');
  const signedIn = await followMail(phone, 'open-mailbox-button');
  await signedIn.seeOrders();
});

test('a link that is opened under another patient takes over', async () => {
  const phone = await app.phone('/', {kept: known});
  await phone.type('username', 'regular@example.com');
  await phone.press('login-screen-continue-button');
  await phone.type('password', PASSWORD);
  await phone.press('login-screen-login-button');
  await phone.seeOrders();

  const scope = 'customer online_access';
  const link = {personId: 'private', scope, redirectUri: 'http://localhost:4010/', isNhsLogin: false, isUsed: false};
  app.pharmacy.records.signInLinks.set('of-private', link);
  const answer = app.pharmacy.hold('GET /customers/me/consent');
  app.pharmacy.tellDevices('link', {url: 'kelvo://callback?state=of-private'});
  await phone.page.getByTestId('magic-link-handler').waitFor();
  await phone.look('following-a-link');
  answer();
  await phone.seeOrders();
  expect(app.pharmacy.received('GET /auth/callback')).toHaveLength(1);
});

test('a version that is too old leads to the store, until the pharmacy takes that back', async () => {
  const {flags} = app.pharmacy.records;
  flags[FeatureFlags.ReactNativeForceUpdate] = true;
  const phone = await app.phone('/', {kept: known});
  await phone.see('Kelvo needs to update');
  await phone.page.getByRole('button', {name: 'Update', exact: true}).click();
  await phone.look('forced-update');
  flags[FeatureFlags.ReactNativeForceUpdate] = false;
  app.pharmacy.tellDevices('flags', flags);
  await phone.see('Log in to your account');
});
