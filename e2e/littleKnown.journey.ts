import {FeatureFlags} from '@kelvo/feature-flags';
import {App, type Phone} from './app';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
beforeEach(() => app.reset());
afterAll(() => app.close());

async function openOrder(phone: Phone, id: string) {
  app.pharmacy.tellDevices('push', {notification: {title: 'Your order'}, data: {type: 'order', url: `/order/${id}`}});
  await phone.page.getByRole('button', {name: 'Open'}).click();
}

const choose = (phone: Phone, text: string) =>
  phone.page.getByRole('radio').filter({hasText: text}).filter({visible: true}).first().click();

async function seeOrderPlaced(phone: Phone) {
  await phone.see('Order placed');
  expect(app.pharmacy.person('little-known').orders[0].attempts).toHaveLength(1);
}

/** What the app makes of nothing when nobody has thought of it. */
const slips = /\b(null|undefined|NaN|Invalid DateTime)\b/;

async function look(phone: Phone, name: string) {
  await phone.look(`little-known-${name}`);
  expect(await phone.page.locator('body').innerText()).not.toMatch(slips);
}

test('a patient of whom the pharmacy knows little sees their orders, medicine, cards and details', async () => {
  const phone = await app.patient('little-known');
  await phone.see('Schedule delivery');
  await look(phone, 'orders');
  await phone.press('orders-header-tab-past');
  await phone.see('Delivered');
  await look(phone, 'past-orders');
  await openOrder(phone, 'vehicle-unknown');
  await phone.page.getByTestId('track-order-map').waitFor();
  await look(phone, 'order');
  await phone.press('back-button');
  await phone.press('medication-icon');
  await phone.see('Levothyroxine 50microgram tablets');
  await look(phone, 'medication');
  await phone.press('profile-icon');
  await phone.see('Payment methods');
  await look(phone, 'account');
  await phone.page.getByText('Payment methods').click();
  await phone.page.getByTestId('saved-card-card-pays').click();
  await phone.see('Card number');
  await look(phone, 'card');
});

test('their order goes through the newer checkout', async () => {
  const phone = await app.patient('little-known');
  await openOrder(phone, 'little-known-ready_to_order');
  await phone.see('Items incorrect?');
  await look(phone, 'review');
  await phone.press('cko-continue-btn');
  await choose(phone, '1 Rosebery Avenue');
  await look(phone, 'address');
  await phone.press('cko-continue-btn');
  await choose(phone, 'Standard delivery');
  await phone.press('cko-continue-btn');
  await phone.press('confirm-delivery-method-button');
  await choose(phone, 'Visa');
  await look(phone, 'pay');
  await phone.press('cko-continue-btn');
  await phone.type('enter-cvv-input', '123');
  await phone.press('confirm-payment-button');
  await seeOrderPlaced(phone);
});

test('and through the older one', async () => {
  app.pharmacy.records.flags[FeatureFlags.CheckoutV3] = false;
  const phone = await app.patient('little-known');
  await openOrder(phone, 'little-known-ready_to_order');
  await phone.see('Schedule delivery');
  await look(phone, 'ready');
  await phone.press('order-footer-schedule-button');
  await phone.press('review-items-continue-button');
  await look(phone, 'older-address');
  await phone.press('confirm-suggested-address-button');
  const post = phone.page.getByTestId('delivery-method-card-flexible');
  await phone.see('Choose your delivery option');
  if (await post.isVisible()) await post.click();
  await choose(phone, 'Standard delivery');
  await phone.press('delivery-method-continue-button');
  await phone.press('postal-confirm-delivery-confirm-button');
  await phone.type('cvv-input', '123');
  await look(phone, 'older-pay');
  await phone.press('use-saved-card-button');
  await phone.see('Please review and confirm your order details');
  await look(phone, 'older-summary');
  await phone.press('confirm-order-confirm-button');
  await seeOrderPlaced(phone);
});
