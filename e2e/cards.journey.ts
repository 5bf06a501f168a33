import {App} from './app';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
beforeEach(() => app.reset());
afterAll(() => app.close());

const cards = () => app.pharmacy.person('regular').cards;

test('a card is edited, made the default and deleted with a double tap', async () => {
  const phone = await app.patient('regular');
  await phone.press('profile-icon');
  await phone.press('payment-row');
  await phone.see('Available on this device');
  await phone.look('payment-methods');

  await phone.press('saved-card-card-declined');
  await phone.look('expired-card');
  await phone.press('edit-card-button');
  await phone.type('edit-card-expiry-date-input', '0424');
  await phone.press('save-card-changes');
  await phone.look('edit-card');
  await phone.page.getByLabel('navigate back').filter({visible: true}).click();
  await phone.see('View payment method');
  await phone.press('edit-card-button');
  await phone.type('edit-card-expiry-date-input', '0931');
  await phone.page.keyboard.press('Enter');
  await phone.see('Your updates were saved.');
  await phone.see('Expiry 9/31');

  await phone.press('saved-card-card-declined');
  await phone.press('set-card-as-default-button');
  await phone.see('Default payment method updated.');
  await phone.press('saved-card-card-declined');
  await phone.see('Default payment method');
  await phone.press('delete-card-button');
  await phone.look('delete-card');
  await phone.page.getByTestId('delete-card-modal-delete-button').dblclick();
  await phone.see('Payment method deleted.');
  expect(app.pharmacy.received('DELETE /card/:id')).toHaveLength(1);
  expect(cards()).toMatchObject({cards: [{}, {}, {}], defaultCard: ''});
});

test('the first card is entered from an empty wallet', async () => {
  const phone = await app.patient('pays-nothing');
  await phone.press('profile-icon');
  await phone.press('payment-row');
  await phone.see('There are no payment methods saved to your account.');
  await phone.look('no-payment-methods');
  await phone.press('add-new-method-button');
  await phone.see('Add payment method');
  await phone.look('add-payment-method');
  await phone.type('cardholder-name', 'Maya Stone');
  await phone.type('card-number-frames', '4000 0000 0000 4242');
  await phone.type('card-expiry-date-frames', '12/31');
  await phone.type('cvv-frames', '123');
  await phone.press('enter-payment-submit-button');
  await phone.see('New payment method added.');
  await phone.see('Maya Stone');
  expect(app.pharmacy.person('pays-nothing').cards.cards).toMatchObject([{last4: '4242', name: 'Maya Stone'}]);
});
