import {CustomerAddressType} from '@kelvo/model';
import {App, type Phone} from './app';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
beforeEach(() => app.reset());
afterAll(() => app.close());

const saved = () => app.pharmacy.person('regular').customer?.deliveryAddresses ?? [];
const inBook = () =>
  saved()
    .filter(({addressType}) => addressType !== CustomerAddressType.LastUsed)
    .map(({addressType, addressLine1}) => [addressType, addressLine1]);

async function openBook(person = 'regular'): Promise<Phone> {
  const phone = await app.patient(person);
  await phone.press('profile-icon');
  await phone.press('addresses-row');
  return phone;
}

test('an address is found, another one typed and edited, then made the default', async () => {
  const phone = await openBook();
  await phone.see('Next door');
  await phone.look('address-book');
  await phone.press('add-new-address-button');
  await phone.type('search-address-field', 'Tooley');
  await phone.see('Flat 2');
  await phone.look('add-new-address');
  await phone.press('suggested-address-1');
  await phone.look('confirm-address');
  await phone.page.getByTestId('address-book-submit-button').dblclick();
  await phone.see('New delivery address added.');

  await phone.press('add-new-address-button');
  await phone.press('enter-address-manually');
  await phone.press('address-book-submit-button');
  await phone.see('This is a required field.');
  await phone.look('address-missing');
  await phone.type('nickname-address-entry', 'Mum');
  await phone.type('manual-address-line1', '7 Long Lane');
  await phone.type('manual-address-postTown', 'Penzance');
  await phone.type('manual-address-postCode', 'TR18 2LT');
  await phone.press('address-book-submit-button');
  await phone.page.getByText('Mum', {exact: true}).filter({visible: true}).click();
  await phone.look('address-details');
  await phone.press('edit-address-button');
  await phone.type('edit-address-line1', '9 Long Lane');
  await phone.look('edit-address');
  await phone.press('address-book-submit-button');
  await phone.see('9 Long Lane, Penzance, TR18 2LT');

  await phone.page.getByText('Mum', {exact: true}).filter({visible: true}).click();
  await phone.press('set-default-address-button');
  await phone.look('set-default-address');
  await phone.page.getByText('Confirm default address').click();
  await phone.see('Address set as default');
  await phone.look('new-default-address');
  expect(inBook()).toEqual([
    ['additional', '1 Rosebery Avenue'],
    ['additional', '2 Rosebery Avenue'],
    ['additional', 'Flat 2, 20 Tooley Street'],
    ['default', '9 Long Lane'],
  ]);
});

async function deleteDefault(phone: Phone) {
  await phone.press('default-saved-address');
  await phone.press('delete-address-button');
  await phone.look('delete-default-address');
  await phone.page.getByText('Delete this address').click();
  await phone.see('To confirm the deletion, please select a new default delivery address:');
}

test('the default address is deleted for a saved one, then for a new one', async () => {
  const phone = await openBook();
  await deleteDefault(phone);
  await phone.press('saved-address-0');
  await phone.look('choose-default-address');
  await phone.page.getByTestId('confirm-new-default-address-button').dblclick();
  await phone.see('Default delivery address updated');
  expect(inBook()).toEqual([['default', '2 Rosebery Avenue']]);

  await deleteDefault(phone);
  await phone.page.getByTestId('add-new-address').filter({visible: true}).click();
  await phone.press('confirm-new-default-address-button');
  await phone.type('search-address-field', 'Mare');
  await phone.press('suggested-address-0');
  await phone.press('address-book-submit-button');
  await phone.see('New delivery address added.');
  expect(inBook()).toEqual([['default', '14 Mare Street']]);
});

test('a new address out of its reach ends Auto Delivery on the way to a request for medication', async () => {
  const phone = await app.patient('pays-nothing');
  await phone.press('medication-icon');
  await phone.press('request-medication-button');
  await phone.press('new-request-button');
  await phone.press('select-repeat-med-item-repeat-salbutamol');
  await phone.press('select-request-items-button');
  await phone.press('request-continue-button');
  await phone.page.getByTestId('email-pharmacist-button').filter({visible: true}).click();
  await phone.type('enter-delivery-address-input', 'Rosebery');
  await phone.see('2 Rosebery Avenue');
  await phone.look('new-default-address-search');
  await phone.press('suggested-address-0');
  await phone.see('Confirm delivery address');
  await phone.look('confirm-delivery-address');
  await phone.press('confirm-delivery-address-confirm-button');
  await phone.see('Your Default delivery address has been updated.');
  await phone.see('1 Rosebery Avenue');
  await phone.see('Inactive');
  await phone.look('auto-delivery-ended');

  await phone.page.getByTestId('email-pharmacist-button').filter({visible: true}).click();
  await phone.press('add-manual-address-button');
  await phone.type('default-address-line1', '7 Long Lane');
  await phone.type('default-address-postTown', 'Penzance');
  await phone.type('default-address-postcode', 'tr18 2lt');
  await phone.look('type-default-address');
  await phone.press('confirm-default-address-button');
  await phone.see('7 Long Lane, Penzance, TR18 2LT');
  await phone.press('send-request-button');
  await phone.see('Request sent');
});
