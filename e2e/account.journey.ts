import {FeatureFlags} from '@kelvo/feature-flags';
import {PASSWORD} from '@kelvo/local-pharmacy';
import {App, type Phone} from './app';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
beforeEach(async () => {
  await app.reset();
  app.pharmacy.records.flags[FeatureFlags.PostcodeChecker] = false;
});
afterAll(() => app.close());

const known = {seenLandingScreen: 'true'};

/** From the carousel or the postcode checker on. The pharmacy then sends a link. */
async function openAccount(phone: Phone, email: string) {
  await phone.type('create-account-email-input', ` ${email} `);
  await phone.page.getByTestId('create-account-surgery-slider').click();
  await phone.page.getByTestId('create-account-terms-slider').click();
  await phone.press('create-account-submit');
  await phone.press('register-with-email');
  await phone.see('Verify your email');
}

const followLink = ({page}: Phone) => page.goto(app.pharmacy.records.mails[0].link);

async function setPassword(phone: Phone, password = 'Correct-horse-9') {
  await phone.type('enter-password-field', password);
  await phone.type('confirm-password-field', password);
  await phone.press('set-password-continue-button');
}

async function enterName(phone: Phone, first: string, last: string) {
  await phone.type('first-name', first);
  await phone.type('last-name', last);
  await phone.press('enter-name-continue');
}

async function enterDateOfBirth(phone: Phone, day: string) {
  await phone.press('dob-input-field');
  await phone.type('date-picker', day);
  await phone.page.getByText('Done').click();
  await phone.press('dob-continue-button');
}

/** All that is asked after the date of birth. */
async function finish(phone: Phone) {
  await phone.type('mobile-number', '07700 900123');
  await phone.press('enter-contact-number-continue-button');
  await phone.type('search-address-field', 'Rosebery');
  await phone.press('suggested-address-0');
  await phone.press('select-address-modal-confirm-button');
  await phone.press('select-gp-0');
  await phone.press('confirm-gp-modal-confirm-button');
  await phone.press('nhs-number-skip');
  await phone.press('pay-for-prescriptions');
  await phone.page.getByTestId('nomination-slider').click();
  await phone.press('nomination-submit');
  await phone.see('Welcome to the Kelvo app');
  await phone.page.getByText('Get started').click();
}

test('a visitor checks a postcode, registers by e-mail and comes to the tabs', async () => {
  app.pharmacy.records.flags[FeatureFlags.PostcodeChecker] = true;
  // Their evening is the pharmacy's next day.
  const phone = await app.phone('/', {timezoneId: 'America/Los_Angeles'});
  await phone.press('register-button');
  await phone.press('carousel-register-button');
  await phone.type('postcode-checker-input', 'EC1R 4RN');
  await phone.press('postcode-checker-button');
  await phone.press('continue-button');
  await phone.see('Your email address');
  await phone.look('create-account');
  await openAccount(phone, 'ada@example.com');
  await phone.look('verify-email');
  await phone.press('resend-email-button');
  await phone.see('We sent another email to');
  await phone.look('verify-email-again');

  await followLink(phone);
  await phone.see('Create a password');
  await phone.look('create-password');
  await setPassword(phone);
  await phone.see('Full name');
  await enterName(phone, 'Ada', 'Lovelace-King');
  await phone.see('Please enter your date of birth');
  await phone.look('date-of-birth');
  await enterDateOfBirth(phone, '1985-12-10');
  await finish(phone);
  await phone.see('Biometrics login');
  expect(app.pharmacy.records.people.at(-1)?.customer).toMatchObject({
    givenNames: 'Ada',
    dateOfBirth: '1985-12-10T00:00:00.000Z',
  });
});

test('who broke off before the password sets it in a freshly started app and goes on', async () => {
  const first = await app.phone('/register', {kept: known});
  await first.press('carousel-register-button');
  await openAccount(first, 'ada@example.com');
  await first.context.close();

  let phone = await app.phone('/', {kept: known});
  await phone.see('Log in to your account');
  await followLink(phone);
  await phone.see('Create a password');
  await setPassword(phone);
  await enterName(phone, 'Ada', 'Lovelace');
  await phone.see('Please enter your date of birth');
  await phone.context.close();

  phone = await app.phone('/', {kept: known});
  await phone.type('username', 'ada@example.com');
  await phone.press('login-screen-continue-button');
  await phone.type('password', 'Correct-horse-9');
  await phone.press('login-screen-login-button');
  await phone.see('Please enter your date of birth');
  await phone.page.getByLabel('go back').filter({visible: true}).click();
  await phone.page.getByTestId('first-name').waitFor();
  expect(await phone.page.getByTestId('first-name').inputValue()).toBe('Ada');
  // The step that was left doesn't lie beneath.
  await phone.page.goBack();
  await phone.see('Log in to your account');
});

async function forgetPassword(phone: Phone, email: string) {
  await phone.page.getByText('Forgot your password?').click();
  await phone.type('username', email);
  await phone.press('submit-reset-password');
  await phone.see('Check your email');
  // Once the link has been sent, it can be sent again.
  await phone.page.locator('[data-testid="resend-email"]:not([aria-disabled="true"])').waitFor();
  await followLink(phone);
  await phone.see('Reset your password');
}

test('a forgotten password is replaced: a patient comes to their orders, others go on registering', async () => {
  let phone = await app.phone('/', {kept: {...known, promptedToUseBiometrics: 'regular'}});
  await forgetPassword(phone, 'regular@example.com');
  await phone.look('reset-password');
  await setPassword(phone);
  await phone.seeOrders();
  await phone.context.close();

  phone = await app.phone('/', {kept: known});
  await forgetPassword(phone, 'half-registered@example.com');
  await setPassword(phone);
  await phone.see('Contact numbers');
  expect(app.pharmacy.person('half-registered').password).not.toBe(PASSWORD);
});

test('the second person to register on a phone sees and sends nothing of the first', async () => {
  const phone = await app.phone('/register', {kept: known});
  await phone.press('carousel-register-button');
  await openAccount(phone, 'ada@example.com');
  const open = (link: string) =>
    app.pharmacy.tellDevices('link', {url: link.replace(/^.*callback/, 'kelvo://callback')});
  open(app.pharmacy.records.mails[0].link);
  await setPassword(phone);
  await enterName(phone, 'Ada', 'Lovelace');
  await enterDateOfBirth(phone, '1985-12-10');
  await phone.type('mobile-number', '07700 900123');
  await phone.press('enter-contact-number-continue-button');
  await phone.see('Your home address');

  // The other one has opened their account elsewhere, and follows the link here.
  const other = await app.phone('/register', {kept: known});
  await other.press('carousel-register-button');
  await openAccount(other, 'grace@example.com');
  await other.context.close();
  const before = app.pharmacy.received('PATCH /registrations/me').length;
  open(app.pharmacy.records.mails[0].link);
  await phone.see('Create a password');
  await setPassword(phone);
  await phone.see('Full name');
  expect(await phone.page.getByTestId('first-name').inputValue()).toBe('');
  await enterName(phone, 'Grace', 'Hopper');
  await phone.see('dd/mm/yyyy');
  await enterDateOfBirth(phone, '1990-01-02');
  await phone.see('Contact numbers');
  expect(await phone.page.getByTestId('mobile-number').inputValue()).toBe('');
  const sent = JSON.stringify(app.pharmacy.received('PATCH /registrations/me').slice(before));
  expect(sent).not.toMatch(/Ada|Lovelace|1985|900123/);

  // The browser's back button leads to their own steps and then out of the app.
  for (const step of ['Date of birth', 'Full name', 'Create a password']) {
    await phone.page.goBack();
    await phone.see(step);
  }
  await phone.page.goBack();
  expect(await phone.page.content()).not.toContain('Register with Kelvo');
});
