import {PASSWORD} from '@kelvo/local-pharmacy';
import {App, type Phone} from './app';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
beforeEach(() => app.reset());
afterAll(() => app.close());

const known = {seenLandingScreen: 'true'};

async function signIn(phone: Phone, person: string) {
  await phone.type('username', `${person}@example.com`);
  await phone.press('login-screen-continue-button');
  await phone.type('password', PASSWORD);
  await phone.press('login-screen-login-button');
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
  const phone = await app.phone('/register', {kept: known});
  await phone.press('carousel-register-button');
  await phone.type('postcode-checker-input', 'EC1R 4RN');
  await phone.press('postcode-checker-button');
  await phone.press('continue-button');
  await phone.type('create-account-email-input', 'sam@example.com');
  await phone.press('create-account-surgery-slider');
  await phone.press('create-account-terms-slider');
  await phone.press('create-account-submit');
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
