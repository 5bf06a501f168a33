import {FeatureFlags} from '@kelvo/feature-flags';
import {PASSWORD} from '@kelvo/local-pharmacy';
import {App, type Phone} from './app';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
beforeEach(() => app.reset());
afterAll(() => app.close());

/** What a proxy answers in the pharmacy's place, as if all were well. */
const webPage = {status: 200, body: '<!DOCTYPE html><html><title>Back soon</title></html>'};

async function openOrder(phone: Phone) {
  app.pharmacy.tellDevices('push', {
    notification: {title: 'Ready to order'},
    data: {type: 'order', url: '/order/regular-ready_to_order'},
  });
  await phone.page.getByRole('button', {name: 'Open'}).click();
}

test('at sign-in it blames no password', async () => {
  const phone = await app.phone('/', {kept: {seenLandingScreen: 'true', promptedToUseBiometrics: 'regular'}});
  await phone.type('username', 'regular@example.com');
  await phone.press('login-screen-continue-button');
  await phone.type('password', PASSWORD);
  app.pharmacy.next('POST /auth/tokens', webPage);
  await phone.press('login-screen-login-button');
  await phone.see('Something went wrong');
  expect(await phone.page.getByTestId('bad-credentials-error').count()).toBe(0);
  await phone.press('login-screen-login-button');
  await phone.seeOrders();
});

test('in the checkout neither a step nor a choice takes it for an answer', async () => {
  app.pharmacy.records.flags[FeatureFlags.CheckoutV3] = true;
  const phone = await app.patient('regular');
  app.pharmacy.next('GET /checkout/:id/delivery-options', webPage);
  await openOrder(phone);
  await phone.press('cko-continue-btn');
  await phone.page.getByTestId('delivery-address-container').first().click();
  await phone.press('cko-continue-btn');
  await phone.page.getByText('Standard delivery').click();
  await phone.press('cko-continue-btn');
  app.pharmacy.next('POST /checkout/:id/delivery-option/confirm', webPage);
  await phone.press('confirm-delivery-method-button');
  await phone.see('Error confirming delivery option. Please try again.');
  await phone.press('confirm-delivery-method-button');
  await phone.page.getByTestId('use-different-card').waitFor();
});

test('in the older checkout the patient is told, and goes on', async () => {
  app.pharmacy.records.flags[FeatureFlags.CheckoutV3] = false;
  const phone = await app.patient('regular');
  await openOrder(phone);
  await phone.page
    .getByRole('button', {name: /chedule delivery/})
    .filter({visible: true})
    .click();
  await phone.press('review-items-continue-button');
  app.pharmacy.next('POST /orders/:id/checkout', webPage);
  await phone.press('confirm-suggested-address-button');
  await phone.see('Something went wrong');
  await phone.press('confirm-suggested-address-button');
  await phone.see('Choose your delivery option');
});

test('in the account a change that was not made is not called made', async () => {
  const phone = await app.patient('regular');
  await phone.press('profile-icon');
  await phone.press('personal-details-row');
  await phone.press('contact-numbers-item');
  app.pharmacy.next('PATCH /customers/me/change-contact-details', webPage);
  await phone.type('mobile-number-input', '07700900456');
  await phone.press('continue-button');
  await phone.see('Contact number could not be updated.');
  await phone.see('+447700900123');
});
