import {PASSWORD} from '@kelvo/local-pharmacy';
import {App, type Phone} from './app';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
beforeEach(() => app.reset());
afterAll(() => app.close());

const ORDER = 'regular-ready_to_order';
const orderNow = () => app.pharmacy.person('regular').orders.find(({id}) => id === ORDER);

async function openOrder(phone: Phone) {
  app.pharmacy.tellDevices('push', {
    notification: {title: 'Ready to order'},
    data: {type: 'order', url: `/order/${ORDER}`},
  });
  await phone.page.getByRole('button', {name: 'Open'}).click();
  await phone.see('Items incorrect?');
}

async function openCheckout(): Promise<Phone> {
  const phone = await app.phone('/', {kept: {seenLandingScreen: 'true', promptedToUseBiometrics: 'regular'}});
  await phone.type('username', 'regular@example.com');
  await phone.press('login-screen-continue-button');
  await phone.type('password', PASSWORD);
  await phone.press('login-screen-login-button');
  await phone.page.getByTestId('profile-icon').waitFor();
  await openOrder(phone);
  return phone;
}

const choose = (phone: Phone, text: string) =>
  phone.page.getByRole('radio').filter({hasText: text}).filter({visible: true}).first().click();

async function sendTo(phone: Phone, address: string) {
  await phone.press('cko-continue-btn');
  await choose(phone, address);
  await phone.press('cko-continue-btn');
  await phone.see('When would you like your order?');
}

async function sendByPost(phone: Phone) {
  await choose(phone, 'Standard delivery');
  await phone.press('cko-continue-btn');
  await phone.see('Arriving with you');
  await phone.press('confirm-delivery-method-button');
  await phone.see('How would you like to pay?');
}

test('whoever goes on from the summary just as their address is accepted still chooses the delivery', async () => {
  const phone = await openCheckout();
  await phone.press('cko-continue-btn');
  await choose(phone, 'Next door');
  const accept = app.pharmacy.hold('POST /checkout/:id/delivery-address');
  await phone.press('cko-continue-btn');
  await phone.press('cko-summary');
  const summary = phone.page.getByTestId('order-summary-overlay');
  await summary.getByTestId('cko-continue-btn').click();
  accept();
  await summary.waitFor({state: 'detached'});
  await phone.see('When would you like your order?');
});

test('a courier comes in the timeslot chosen; once it has expired, the post does', async () => {
  const phone = await openCheckout();
  await phone.look('review-order');
  await sendTo(phone, 'Next door');
  await choose(phone, 'Preferred day delivery');
  await phone.look('delivery-options');
  await phone.press('cko-continue-btn');
  await choose(phone, 'Tomorrow');
  await phone.press('timeslot-dropdown');
  await phone.look('timeslots');
  await phone.page.getByRole('radio', {name: /^10:00/}).click();
  await phone.press('delivery-instructions-pressable');
  await phone.type('delivery-instructions-input', 'Ring twice');
  app.pharmacy.next('POST /checkout/:id/delivery-option/confirm', {status: 409, body: {error: 'TIMESLOT_EXPIRED'}});
  await phone.press('confirm-delivery-method-button');
  await phone.see('Please choose a new timeslot');
  await phone.look('timeslot-expired');
  await phone.press('timeslot-dropdown');
  await phone.page.getByRole('radio', {name: /^12:00/}).click();
  await phone.press('confirm-delivery-method-button');
  await phone.see('How would you like to pay?');
  await phone.look('review-and-pay');
  const order = orderNow();
  expect(order).toMatchObject({deliveryInstructions: 'Ring twice', address: {line1: '2 Rosebery Avenue'}});
  expect(order?.timeslotId).toContain('T12:00');

  if (order) order.timeslotId = '2020-01-06T12:00:00+00:00#PT4H';
  await choose(phone, 'Visa ending in 4242');
  await phone.press('cko-continue-btn');
  await phone.type('enter-cvv-input', '123');
  await phone.press('confirm-payment-button');
  await phone.see('Your selected timeslot has now expired');
  await phone.look('timeslot-expired-at-payment');
  await phone.page.getByText('View delivery options').click();
  await sendByPost(phone);
  await phone.see('Standard delivery');
});

test('the order goes to an address that was found, or to one that was typed in', async () => {
  const phone = await openCheckout();
  await phone.press('cko-continue-btn');
  await phone.press('different-delivery-address-button');
  await phone.type('delivery-address-modal-text-input', 'tooley');
  await phone.page.getByText('Flat 2').click();
  await phone.page.getByTestId('address-line-1').waitFor();
  await phone.look('address-form');
  await phone.press('use-this-address-button');
  await phone.press('cko-continue-btn');
  await phone.see('When would you like your order?');
  expect(orderNow()?.address).toMatchObject({line1: 'Flat 2, 20 Tooley Street', umprn: 52});

  await phone.press('edit-btn');
  await phone.press('different-delivery-address-button');
  await phone.type('delivery-address-modal-text-input', 'nowhere');
  await phone.press('enter-manual-address-button');
  await phone.type('address-line-1', '7 New Road');
  await phone.type('address-post-town', 'Leeds');
  await phone.type('address-postcode', 'LS1 4');
  await phone.press('use-this-address-button');
  await phone.see('Please enter a valid UK postcode');
  await phone.look('address-form-wrong');
  await phone.type('address-postcode', 'LS1 4AP');
  await phone.page.getByRole('switch').click();
  await phone.press('use-this-address-button');
  await phone.see('7 New Road, Leeds, LS1 4AP');
  await phone.look('delivery-addresses');
  await phone.press('cko-continue-btn');
  await phone.see('When would you like your order?');
  expect(orderNow()?.address).toMatchObject({line1: '7 New Road', postcode: 'LS1 4AP'});
  expect(orderNow()?.address).not.toHaveProperty('umprn');
});

test('the patient finds help, and asks for the order to be cancelled', async () => {
  const phone = await openCheckout();
  await phone.press('cko-help');
  await phone.see('Speak to a pharmacist');
  await phone.look('checkout-help');
  await phone.press('start-cancellation');
  await phone.press('cancellation-dropdown');
  await phone.page.getByText('Something else').click();
  await phone.type('reason-note-input', 'My GP has changed it');
  await phone.look('checkout-cancellation');
  await phone.press('confirm-cancellation-button');
  await phone.page.getByTestId('profile-icon').waitFor();
  expect(orderNow()?.state).toBe('cancellation_requested');
});

test('every way back leads one step back, and out only after a question', async () => {
  const phone = await openCheckout();
  const step = phone.page.getByTestId('checkout-container-header').filter({visible: true});
  await sendTo(phone, 'Next door');
  await sendByPost(phone);

  await phone.page.goBack();
  await phone.see('When would you like your order?');
  await phone.page.goBack();
  await phone.see('Where would you like your order delivered?');
  await phone.press('cko-continue-btn');
  await phone.see('When would you like your order?');
  await sendByPost(phone);
  await phone.press('review-summary-item-action-address');
  await phone.see('Where would you like your order delivered?');
  await phone.press('cko-back');
  await phone.see('Items incorrect?');
  expect(await step.textContent()).toBe('Review order');

  await phone.press('cko-help');
  await phone.page.getByTestId('start-cancellation').waitFor();
  await phone.page.goBack();
  await phone.page.getByTestId('start-cancellation').waitFor({state: 'detached'});
  expect(await phone.page.getByTestId('exit-checkout-modal').count()).toBe(0);
  await phone.page.goBack();
  await phone.see('your progress will not be saved.');
  await phone.look('exit-checkout');
  await phone.page.getByRole('button', {name: 'Close'}).click();
  await phone.page.getByTestId('exit-checkout-modal').waitFor({state: 'detached'});
  await phone.press('cko-exit-icon');
  await phone.press('leave-checkout');
  await phone.page.getByTestId('profile-icon').waitFor();

  await openOrder(phone);
  await phone.press('cko-continue-btn');
  await phone.see('Where would you like your order delivered?');
  await phone.page.getByRole('radio').first().waitFor();
  expect(await phone.page.getByRole('radio', {checked: true}).count()).toBe(0);
});
