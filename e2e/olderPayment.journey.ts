import {FeatureFlags} from '@kelvo/feature-flags';
import {App, type Phone} from './app';
import {CODE, ends, enterCard, watch} from './cardEntry';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
beforeEach(async () => {
  await app.reset();
  app.pharmacy.records.flags[FeatureFlags.CheckoutV3] = false;
});
afterAll(() => app.close());

const FAILURE = 'Something went wrong, please try again.';
/** Opens the message about an order, and has it sent by post. */
async function sendByPost(person: string, order = `${person}-ready_to_order`, address = '/'): Promise<Phone> {
  const phone = await app.patient(person, {hasTouch: true}, address);
  app.pharmacy.tellDevices('push', {
    notification: {title: 'Ready to order'},
    data: {type: 'order', url: `/order/${order}`},
  });
  await phone.page.getByRole('button', {name: 'Open'}).click();
  await phone.page
    .getByRole('button', {name: /chedule delivery/})
    .filter({visible: true})
    .click();
  await phone.press('review-items-continue-button');
  await phone.press('confirm-suggested-address-button');
  await phone.see('Choose your delivery option');
  const post = phone.page.getByTestId('delivery-method-card-flexible');
  if (await post.isVisible()) await post.click();
  await phone.page.getByText('Standard delivery').filter({visible: true}).click();
  await phone.press('delivery-method-continue-button');
  await phone.press('postal-confirm-delivery-confirm-button');
  return phone;
}

const orderOf = (person: string, id = `${person}-ready_to_order`) =>
  app.pharmacy.person(person).orders.find(order => order.id === id);

async function seeOrderPlaced(phone: Phone, person = 'regular') {
  await phone.see('Order placed');
  expect(orderOf(person)?.attempts).toHaveLength(1);
}

const confirm = (phone: Phone) => phone.press('confirm-order-confirm-button');

async function useCard(phone: Phone, id: string) {
  await phone.page.getByTestId(new RegExp(`^saved-card-${id}(-selected)?$`)).click();
  await phone.type('cvv-input', '123');
  await phone.press('use-saved-card-button');
}

test('a saved card is declined, another one pays', async () => {
  const phone = await sendByPost('regular');
  await phone.see('Your default payment method');
  await phone.look('older-payment');
  await phone.press('select-a-different-card-button');
  await phone.look('older-payment-other-cards');
  await useCard(phone, 'card-declined-though-valid');
  await phone.see('Please review and confirm your order details');
  await phone.look('older-summary');
  await confirm(phone);
  await phone.see(FAILURE);
  await phone.look('older-payment-declined');
  await phone.press('checkout-go-back');
  await useCard(phone, 'card-pays');
  await confirm(phone);
  await seeOrderPlaced(phone);
});

test('who taps "Use card" more than once has paid nothing before they could read what they pay for', async () => {
  const phone = await sendByPost('regular');
  await phone.type('cvv-input', '123');
  const tap = await phone.finger('use-saved-card-button');
  await tap(0);
  await phone.see('Please review and confirm your order details');
  await tap(500);
  await tap(500);
  await phone.press('change-payment-details');
  await phone.see('Your default payment method');
  expect(orderOf('regular')?.attempts).toEqual([]);

  const tapAgain = await phone.finger('use-saved-card-button');
  await tapAgain(0);
  await phone.see('Please review and confirm your order details');
  await tapAgain(1200);
  await seeOrderPlaced(phone);
});

test('a new card pays once the bank has asked, and leaves no trace on the phone', async () => {
  const phone = await sendByPost('regular');
  const traces = watch(phone);
  await phone.press('select-a-different-card-button');
  await phone.press('use-a-different-card-button');
  await enterCard(phone, ends.givesNoToken);
  await phone.see(FAILURE);
  await phone.look('older-new-card');
  await phone.type('card-number-frames', `4000 0000 0000 ${ends.declines}`);
  await phone.press('enter-payment-submit-button');
  await confirm(phone);
  await phone.see('Please enter your card details');
  await phone.press('save-card-slider');
  await enterCard(phone, ends.asks);
  await phone.see('This card will be saved to your account for future orders.');
  await phone.look('older-summary-new-card');
  await confirm(phone);
  await phone.page.getByText('Yes, pay').click();
  await phone.page.getByText('Back to the pharmacy').click();
  await seeOrderPlaced(phone);

  const {body} = app.pharmacy.received('POST /orders/:id/checkout/commit')[1];
  const {token, cvv} = (body as {attributes: {selectedPaymentInfo: {token: string; cvv: string}}}).attributes
    .selectedPaymentInfo;
  expect(cvv).toBe(CODE);
  expect(app.pharmacy.person('regular').cards.cards.at(-1)?.id).toContain(token);
  const seen = await traces();
  expect(seen).not.toContain(token);
  expect(seen).not.toMatch(/4000 ?0000 ?0000|\b7391\b/);
});

test('the bank refuses, its page is left, and Google Pay pays in the end', async () => {
  const phone = await sendByPost('regular');
  await phone.press('select-a-different-card-button');
  await useCard(phone, 'card-asks-3ds');
  await confirm(phone);
  await phone.see('Is it you who pays?');
  await phone.look('older-bank-page');
  await phone.page.getByText('No', {exact: true}).click();
  await phone.see('[Code: 20005]');
  await phone.look('older-bank-refused');

  await phone.type('cvv-input', '123');
  await phone.press('use-saved-card-button');
  await confirm(phone);
  await phone.see('Is it you who pays?');
  await phone.press('checkout-go-back');
  await phone.see(FAILURE);
  await phone.look('older-bank-left');

  await phone.press('change-payment-details');
  await phone.press('checkout-go-back');
  for (const answer of ['Fail without a token', 'Pay with a card that is declined', 'Pay']) {
    await phone.press('google-pay-button');
    await phone.see('Kelvo 9.90');
    await phone.page.getByRole('button', {name: answer, exact: true}).click();
    if (answer.startsWith('Fail')) {
      await phone.see('If the problem persists');
      await phone.look('older-google-pay-failed');
    } else {
      await phone.see('Please review and confirm your order details');
      await phone.look('older-summary-google-pay');
      await confirm(phone);
    }
  }
  await seeOrderPlaced(phone);
});

test('an iPhone pays with Apple Pay, with another card than the declined one', async () => {
  const phone = await sendByPost('regular', undefined, '/?phone=ios');
  for (const answer of ['Fail without a token', 'Pay with a card that is declined', 'Pay']) {
    await phone.press('apple-pay-button');
    await phone.page.getByRole('button', {name: answer, exact: true}).click();
    if (answer.startsWith('Fail')) {
      await phone.see('If the problem persists');
      await phone.look('older-apple-pay-failed');
    } else {
      await phone.see('Purchase with Apple Pay');
      await phone.look('older-summary-apple-pay');
      await confirm(phone);
    }
  }
  await seeOrderPlaced(phone);
});

test('who has nothing to pay goes straight to the summary', async () => {
  const phone = await sendByPost('pays-nothing');
  await phone.see('Place order');
  await phone.look('older-summary-free');
  await confirm(phone);
  await seeOrderPlaced(phone, 'pays-nothing');
});

test('an order that comes back is delivered again', async () => {
  const order = 'regular-ready_to_redeliver';
  const phone = await sendByPost('regular', order);
  await phone.see('Confirm redelivery');
  await phone.look('older-summary-redelivery');
  await confirm(phone);
  await phone.see('Order placed');
  expect(orderOf('regular', order)?.state).toBe('ordered');
});

test('a private order needs the terms', async () => {
  const phone = await sendByPost('private');
  await enterCard(phone, '4242');
  await confirm(phone);
  await phone.see('You must agree to our Terms and Conditions to place this order.');
  await phone.look('older-summary-terms');
  await phone.press('guest-private-terms-slider');
  await confirm(phone);
  await seeOrderPlaced(phone, 'private');
});
