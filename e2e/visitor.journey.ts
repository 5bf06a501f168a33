import {FeatureFlags} from '@kelvo/feature-flags';
import {App, type Phone} from './app';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
beforeEach(async () => {
  await app.reset();
  app.pharmacy.records.flags[FeatureFlags.PostcodeChecker] = true;
});
afterAll(() => app.close());

async function checkPostcode(phone: Phone, postcode: string) {
  await phone.type('postcode-checker-input', postcode);
  await phone.press('postcode-checker-button');
}

test('outside England, whose GP is in England gets their medicine by post', async () => {
  const phone = await app.phone('/register');
  await phone.see('The Pharmacy in your pocket');
  await phone.look('welcome');
  await phone.press('carousel-register-button');
  await phone.see('First, let’s check your available delivery options');
  await checkPostcode(phone, 'nowhere');
  await phone.see('Enter a UK postcode to check your available delivery options');
  await phone.look('postcode-refused');

  await checkPostcode(phone, ' eh1 1sg ');
  await phone.see("It looks like this postcode isn't in England");
  await phone.look('gp-location');
  await phone.press('confirm-gp-yes-button');
  await phone.see(/^Showing/);
  await phone.look('gp-nearest');
  await phone.press('cant-find-gp-surgery-button');
  await phone.see('Speak to a pharmacist');
  await phone.look('gp-not-found');
  await phone.press('cant-find-gp-modal-submit');
  await phone.type('gp-surgery-input', 'nobody');
  await phone.see(/we found 0 results/);
  await phone.look('gp-none');
  await phone.type('gp-surgery-input', 'canal street');
  await phone.press('gp-4');
  await phone.see('EH1 1SG');
  await phone.look('delivery-by-post');
  await phone.press('continue-button');
  await phone.see('Your email address');
});

test('outside England, whose GP is there too can wait for the pharmacy', async () => {
  const phone = await app.phone('/register');
  await phone.press('carousel-register-button');
  await checkPostcode(phone, 'EH1 1SG');
  await phone.press('confirm-gp-no-button');
  await phone.see("Sorry, we're currently unable to provide service to you");
  await phone.look('waiting-list');
  await phone.type('email-address-input', 'isla@example.com');
  await phone.press('join-waiting-list-button');
  await phone.see("You're on the list!");
  await phone.look('waiting-list-joined');
  const [{body}] = app.pharmacy.received('POST /addresses/waiting-list');
  expect(body).toMatchObject({attributes: {email: 'isla@example.com', postcode: 'EH1 1SG'}});
  await phone.press('exit-button');
  await phone.see('Log in to your account');
});

test('in England the pharmacy tells whether a courier or the post comes', async () => {
  const phone = await app.phone('/register');
  await phone.press('carousel-register-button');
  await checkPostcode(phone, 'ec1r4rn');
  await phone.see('EC1R 4RN');
  await phone.look('delivery-same-day');
  await phone.press('real-time-banner');
  await phone.see('Using a different delivery address');
  await phone.look('delivery-elsewhere');
  await phone.page.getByText('Got it!').click();

  await phone.page.getByLabel('go back').filter({visible: true}).click();
  await checkPostcode(phone, 'TR18 2LT');
  await phone.press('postal-banner');
  await phone.see('Our same-day prescription delivery service');
  await phone.look('no-same-day');
  await phone.press('no-same-day-info-join-waiting-list-button');
  await phone.see("Let's keep in touch");
  await phone.look('keep-in-touch');
});
