import {PASSWORD} from '@kelvo/local-pharmacy';
import {App, type Phone} from './app';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
beforeEach(() => app.reset());
afterAll(() => app.close());

async function openOrders(person: string): Promise<Phone> {
  const phone = await app.phone('/', {kept: {seenLandingScreen: 'true', promptedToUseBiometrics: person}});
  await phone.type('username', `${person}@example.com`);
  await phone.press('login-screen-continue-button');
  await phone.type('password', PASSWORD);
  await phone.press('login-screen-login-button');
  await phone.page.getByTestId('register-for-access').waitFor();
  return phone;
}

test('a guest opens a full account', async () => {
  const phone = await openOrders('guest');
  await phone.press('register-for-access-button');
  await phone.see('Create a password at least 10 characters long to get started');
  await phone.look('guest-password');
  await phone.type('new-password-input', 'a better password');
  await phone.press('terms-slider');
  await phone.press('create-account-button');
  await phone.see('Thanks for registering!');
  await phone.look('guest-thanks');
  await phone.page.getByText('Okay, thanks!').click();
  await phone.seeOrders();
});

test('a private patient gives what is still missing and is an NHS patient too', async () => {
  const phone = await openOrders('private');
  await phone.press('register-for-access-button');
  await phone.see('Only 3 steps left!');
  await phone.look('private-to-nhs');
  await phone.page.getByText("Let's get started").click();

  await phone.see('GP Practice');
  await phone.look('private-gp');
  await phone.press('cant-find-gp-button');
  await phone.press('cant-find-gp-modal-submit');
  await phone.type('find-gp-search-field', 'park');
  await phone.see('14 search results found');
  await phone.look('private-gp-found');
  await phone.press('select-gp-1');
  await phone.press('confirm-gp-modal-confirm-button');

  await phone.type('nhs-number-entry', '943 476 5919');
  await phone.press('nhs-number-continue');
  await phone.press('pay-for-prescriptions');
  await phone.see('Pharmacy nomination');
  await phone.press('nomination-slider');
  await phone.press('nomination-submit');
  await phone.seeOrders();
  await phone.press('order-banner-action');
  await phone.see('Verification in progress');
  await phone.look('private-verification');
  await phone.page.getByText('Okay, thanks').click();
  await phone.page.getByTestId('verification-in-progress-banner').waitFor();
  expect(app.pharmacy.person('private').customer).toMatchObject({
    gp: 11,
    nhsNumber: '9434765919',
    nominationConsent: true,
  });
});
