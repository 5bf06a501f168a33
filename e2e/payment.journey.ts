import {FeatureFlags} from '@kelvo/feature-flags';
import {App, type Phone} from './app';
import {CODE, ends, enterCard, watch} from './cardEntry';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
beforeEach(async () => {
  await app.reset();
  app.pharmacy.records.flags[FeatureFlags.CheckoutV3] = true;
});
afterAll(() => app.close());

/** Signs in, follows the message that an order is ready, and has it sent by post. */
async function openPayStep(person: string, address = '/'): Promise<Phone> {
  const phone = await app.patient(person, {}, address);
  app.pharmacy.tellDevices('push', {
    notification: {title: 'Ready to order'},
    data: {type: 'order', url: `/order/${person}-ready_to_order`},
  });
  await phone.page.getByRole('button', {name: 'Open'}).click();
  await phone.see('Review order');
  await phone.press('cko-continue-btn');
  await phone.page.getByTestId('delivery-address-container').first().click();
  await phone.press('cko-continue-btn');
  await phone.page.getByText('Standard delivery').click();
  await phone.press('cko-continue-btn');
  await phone.press('confirm-delivery-method-button');
  await phone.page.getByTestId('delivery-method-modal').waitFor({state: 'detached'});
  return phone;
}

const orderOf = (person: string) =>
  app.pharmacy.person(person).orders.find(({id}) => id === `${person}-ready_to_order`);

async function seeOrderPlaced(phone: Phone, person = 'regular') {
  await phone.see('Order placed');
  expect(orderOf(person)?.attempts).toHaveLength(1);
}

async function payWithSavedCard(phone: Phone, card: string) {
  await phone.page.getByText(card).click();
  await phone.press('cko-continue-btn');
  await phone.type('enter-cvv-input', '123');
  await phone.press('confirm-payment-button');
}

test('a saved card is declined, another one pays', async () => {
  const phone = await openPayStep('regular');
  await phone.look('pay');
  await payWithSavedCard(phone, 'Visa ending in 0002');
  await phone.see('Failed to confirm order. Please try again');
  await phone.page.getByTestId('enter-cvv-modal').waitFor({state: 'detached'});
  await phone.look('pay-declined');
  await payWithSavedCard(phone, 'Visa ending in 4242');
  await seeOrderPlaced(phone);
});

test('a new card pays once the bank has asked, and leaves no trace on the phone', async () => {
  const phone = await openPayStep('regular');
  const traces = watch(phone);
  await phone.press('use-different-card');
  await enterCard(phone, ends.givesNoToken);
  await phone.see('An error occurred. Please try again.');
  await phone.look('new-card-without-token');
  await phone.type('card-number-frames', `4000 0000 0000 ${ends.declines}`);
  await phone.press('save-card-checkbox');
  await phone.press('enter-payment-submit-button');
  await phone.page.getByTestId('enter-new-card-modal').waitFor({state: 'detached'});
  await phone.press('cko-continue-btn');
  await phone.see('Failed to confirm order. Please try again');
  await phone.look('new-card-declined');

  await phone.press('use-different-card');
  await enterCard(phone, ends.asks);
  await phone.page.getByTestId('enter-new-card-modal').waitFor({state: 'detached'});
  await phone.press('cko-continue-btn');
  await phone.page.getByText('Yes, pay').click();
  await phone.page.getByText('Back to the pharmacy').click();
  await seeOrderPlaced(phone);

  const [, {body}] = app.pharmacy.received('POST /checkout/:id/confirm-order');
  const {token, cvv} = (body as {attributes: {paymentInfo: {token: string; cvv: string}}}).attributes.paymentInfo;
  expect(cvv).toBe(CODE);
  expect(app.pharmacy.person('regular').cards.cards.at(-1)?.id).toContain(token);
  const seen = await traces();
  expect(seen).not.toContain(token);
  expect(seen).not.toMatch(/4000 ?0000 ?0000|\b7391\b/);
});

test('the bank refuses: the patient reads why and pays with a wallet', async () => {
  const phone = await openPayStep('regular');
  await payWithSavedCard(phone, 'Mastercard ending in 5454');
  await phone.see('Is it you who pays?');
  await phone.look('bank-page');
  await phone.page.getByText('No', {exact: true}).click();
  await phone.see('[Code: 20005]');
  await phone.look('bank-refused');

  await phone.press('wallet-row');
  await phone.see('Kelvo 9.90');
  await phone.look('google-pay');
  await phone.page.getByRole('button', {name: 'Cancel'}).click();
  await phone.press('wallet-row');
  await phone.page.getByRole('button', {name: 'Pay with a card that is declined'}).click();
  await phone.see('An error occurred while processing your payment. Please try again.');
  expect(await phone.page.getByText('[Code: 20005]').count()).toBe(0);
  await phone.look('google-pay-declined');
  await phone.press('wallet-row');
  await phone.page.getByRole('button', {name: 'Pay', exact: true}).click();
  await seeOrderPlaced(phone);
});

test('an iPhone pays with Apple Pay, with another card than the declined one', async () => {
  const phone = await openPayStep('regular', '/?phone=ios');
  await phone.see('Apple Pay');
  await phone.press('wallet-row');
  await phone.page.getByRole('button', {name: 'Pay with a card that is declined'}).click();
  await phone.see('An error occurred while processing your payment. Please try again.');
  await phone.press('wallet-row');
  await phone.page.getByRole('button', {name: 'Pay', exact: true}).click();
  await seeOrderPlaced(phone);
});

test("whoever leaves the bank's page hears how the payment stands", async () => {
  const phone = await openPayStep('regular');
  await payWithSavedCard(phone, 'Mastercard ending in 5454');
  await phone.see('Is it you who pays?');
  await phone.page.goBack();
  await phone.see('Failed to confirm order. Please try again');
  await phone.see('When would you like your order?');
  await phone.look('bank-page-left');

  await phone.page.getByText('Standard delivery').click();
  await phone.press('cko-continue-btn');
  await phone.press('confirm-delivery-method-button');
  await payWithSavedCard(phone, 'Mastercard ending in 5454');
  await phone.page.getByText('Yes, pay').click();
  await phone.see('Back to the pharmacy');
  await phone.press('cko-exit-icon');
  await phone.page.getByText('Leave checkout').click();
  await phone.page.getByTestId('profile-icon').waitFor();
  expect(orderOf('regular')?.attempts).toHaveLength(1);
});

test('an order that costs nothing is placed without a card, and nothing else reacts meanwhile', async () => {
  const phone = await openPayStep('pays-nothing');
  await phone.see('Finalise order');
  await phone.look('pay-nothing');
  const answer = app.pharmacy.hold('POST /checkout/:id/confirm-order', {status: 503});
  await phone.press('cko-continue-btn');
  await phone.page.locator('[inert]').filter({visible: true}).first().waitFor();
  await phone.page.keyboard.press('Tab');
  expect(await phone.page.evaluate('document.activeElement?.tagName')).toBe('BODY');
  answer();
  await phone.see('Failed to confirm order. Please try again');
  await phone.press('cko-continue-btn');
  await seeOrderPlaced(phone, 'pays-nothing');
});
