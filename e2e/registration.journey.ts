import {PASSWORD} from '@kelvo/local-pharmacy';
import {App, type Phone} from './app';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
beforeEach(() => app.reset());
afterAll(() => app.close());

const known = {seenLandingScreen: 'true'};

async function signIn(phone: Phone, person: string, password = PASSWORD) {
  await phone.type('username', `${person}@example.com`);
  await phone.press('login-screen-continue-button');
  await phone.type('password', password);
  await phone.press('login-screen-login-button');
}

/** A visitor gives their address, and agrees to what has to be agreed to. */
async function register(email: string): Promise<Phone> {
  const phone = await app.phone('/register', {kept: known});
  await phone.press('carousel-register-button');
  await phone.type('postcode-checker-input', 'EC1R 4RN');
  await phone.press('postcode-checker-button');
  await phone.press('continue-button');
  await phone.type('create-account-email-input', email);
  await phone.press('create-account-surgery-slider');
  await phone.press('create-account-terms-slider');
  await phone.press('create-account-submit');
  return phone;
}

/** The same as far as the new password, by the link in the welcome e-mail. */
async function openAccount(email: string): Promise<Phone> {
  const phone = await register(email);
  await phone.press('register-with-email');
  await phone.see('Verify your email');
  await phone.page.goto(app.pharmacy.records.mails[0].link);
  await phone.type('enter-password-field', 'a good password');
  await phone.type('confirm-password-field', 'a good password');
  await phone.press('set-password-continue-button');
  return phone;
}

const home = {
  mobile: '+447700900123',
  addressLine1: '1 High Street',
  addressPostTown: 'LONDON',
  addressPostcode: 'N1 1AA',
};

test('each way back leads back, also where a registration is taken up in the middle', async () => {
  Object.assign(app.pharmacy.person('half-registered').registration ?? {}, home);
  const phone = await app.phone('/', {kept: known});
  const arrow = phone.page.getByLabel('go back').filter({visible: true});
  await signIn(phone, 'half-registered');
  await phone.see('GP Practice');
  await arrow.click();
  await phone.see('Your home address');
  await arrow.click();
  await phone.see('Contact numbers');
  await phone.press('enter-contact-number-continue-button');
  await phone.see('Your home address');
  await phone.page.goBack();
  await phone.see('Contact numbers');
  await phone.page.goBack();
  await phone.see('Log in to your account');
});

test('a registration goes on after the home address in a freshly started app, and ends at the tabs', async () => {
  let phone = await app.phone('/', {kept: known});
  await signIn(phone, 'half-registered');
  await phone.see('Contact numbers');
  await phone.look('contact-number');
  await phone.type('landline-number', '020 7946 0123');
  await phone.press('enter-contact-number-continue-button');
  await phone.see('Mobile number missing');
  await phone.look('contact-number-no-mobile');
  await phone.page.getByText('Add mobile number').click();
  await phone.type('mobile-number', '07700 900123');
  await phone.press('enter-contact-number-continue-button');

  await phone.see('Your home address');
  await phone.look('home-address');
  await phone.type('search-address-field', 'Rosebery');
  await phone.see('1 Rosebery Avenue');
  await phone.look('home-address-found');
  await phone.press('suggested-address-0');
  await phone.see('Confirm home address');
  await phone.look('home-address-confirm');
  await phone.press('select-address-modal-confirm-button');
  await phone.see('GP Practice');

  phone = await app.phone('/', {kept: known});
  await signIn(phone, 'half-registered');
  await phone.see('GP Practice');
  await phone.look('gp');
  await phone.press('select-gp-0');
  await phone.see('Confirm GP Practice');
  await phone.look('gp-confirm');
  await phone.press('confirm-gp-modal-confirm-button');

  await phone.see('NHS number');
  await phone.look('nhs-number');
  await phone.press('nhs-number-skip');

  await phone.see('Exemption status');
  await phone.look('exemptions');
  await phone.press('have-exemption');
  await phone.look('exemptions-list');
  await phone.press('exemption-list-letter-E');
  await phone.see('Confirm exemption');
  await phone.look('exemptions-confirm');
  await phone.press('confirm-exemption-modal-confirm-button');

  await phone.see('Pharmacy nomination');
  await phone.page.getByTestId('nomination-slider').click();
  await phone.look('nomination');
  await phone.press('nomination-submit');
  await phone.see('Welcome to the Kelvo app');
  await phone.look('welcome-to-kelvo');
  await phone.page.goBack();
  await phone.see('Log in to your account');
  await phone.page.goForward();
  await phone.page.getByText('Get started').click();
  await phone.see('Biometrics login');
});

test('who comes from NHS login answers only what it could not', async () => {
  const phone = await register('sam@example.com');
  await phone.press('nhs-login-button');
  await phone.page.getByText('Continue as').click();

  await phone.see("You're almost there!");
  await phone.look('nhs-welcome');
  await phone.press('terms-slider');
  await phone.page.getByText('Continue registration').click();
  await phone.type('mobile-number', '07700 900123');
  await phone.press('enter-contact-number-continue-button');

  // The postcode from before they registered is searched at once.
  await phone.see('1 Rosebery Avenue');
  await phone.press('enter-address-manually');
  await phone.look('manual-address');
  await phone.type('manual-address-line1', '3 Bridge Road');
  await phone.type('manual-address-postTown', 'Penzance');
  await phone.type('manual-address-postCode', 'TR18 2LT');
  await phone.press('confirm-manual-address-button');
  await phone.page.getByTestId('out-of-radius-warning').waitFor();
  await phone.look('manual-address-confirm');
  await phone.press('select-address-modal-confirm-button');

  await phone.press('select-gp-0');
  await phone.press('confirm-gp-modal-confirm-button');
  await phone.press('pay-for-prescriptions');
  await phone.press('nomination-slider');
  await phone.press('nomination-submit');
  await phone.see('Welcome to the Kelvo app');
});

test('who loses every answer on the way, and begins once more by a second link, gets through', async () => {
  /** The pharmacy keeps what is sent next, but the app hears of a failure. */
  const loseAnswer = (request: string) => app.pharmacy.next(request, {status: 502, answerLost: true});
  const KEEP = 'PATCH /registrations/me';
  let phone = await openAccount('orla@example.com');

  await phone.type('first-name', 'Orla');
  await phone.type('last-name', 'O’Brien');
  loseAnswer(KEEP);
  await phone.press('enter-name-continue');
  await phone.press('retry-button');
  await phone.press('dob-input-field');
  await phone.page.getByText('Done').click();
  loseAnswer(KEEP);
  await phone.press('dob-continue-button');
  await phone.press('retry-button');
  await phone.type('mobile-number', '07700 900123');
  loseAnswer(KEEP);
  await phone.press('enter-contact-number-continue-button');
  await phone.press('retry-button');
  await phone.type('search-address-field', 'Rosebery');
  loseAnswer(KEEP);
  await phone.press('suggested-address-0');
  await phone.press('select-address-modal-confirm-button');
  await phone.page.getByTestId('confirm-home-address-modal').waitFor({state: 'hidden'});

  phone = await openAccount('orla@example.com');
  await phone.see('Full name');
  await phone.look('full-name-again');
  await phone.press('enter-name-continue');
  await phone.press('dob-continue-button');
  await phone.press('enter-contact-number-continue-button');
  await phone.press('suggested-address-0');
  await phone.press('select-address-modal-confirm-button');
  await phone.press('select-gp-0');
  loseAnswer(KEEP);
  await phone.press('confirm-gp-modal-confirm-button');
  await phone.page.getByTestId('confirm-gp-modal').waitFor({state: 'hidden'});
  await phone.press('select-gp-0');
  await phone.press('confirm-gp-modal-confirm-button');
  await phone.type('nhs-number-entry', '943 476 5919');
  loseAnswer(KEEP);
  await phone.press('nhs-number-continue');
  await phone.press('retry-button');
  loseAnswer('PATCH /registrations/me/exemption');
  await phone.press('pay-for-prescriptions');
  await phone.press('retry-button');

  // Signed in again, they find the last step.
  phone = await app.phone('/', {kept: known});
  await signIn(phone, 'orla', 'a good password');
  await phone.press('nomination-slider');
  loseAnswer('PATCH /customers/me/consent');
  await phone.press('nomination-submit');
  await phone.press('retry-button');
  await phone.see('Welcome to the Kelvo app');
  expect(app.pharmacy.person('orla@example.com').customer).toMatchObject({
    familyNames: "O'Brien",
    mobile: '+447700900123',
    addressLine1: '1 Rosebery Avenue',
    addressUdprn: 1001,
    nhsNumber: '9434765919',
    nominationConsent: true,
  });
});

test('who registers although they have an account enters it', async () => {
  const phone = await openAccount('regular@example.com');
  await phone.see('Biometrics login');
});
