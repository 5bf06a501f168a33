import {FeatureFlags} from '@kelvo/feature-flags';
import {type CustomerDeliveryAddress, singleElement} from '@kelvo/model';
import {act, fireEvent, screen, waitFor, within} from '@testing-library/react-native';
import {press, type} from '../../../../testing/hand';
import {hurryTenSeconds} from '../../../../testing/hurry';
import {openScreen} from '../../../../testing/openScreen';
import {pharmacy} from '../../../../testing/pharmacy';
import {testChanges} from '../../../../testing/recordChanges';
import {appNavigation, goTo, type Place} from '../../../state/navigation/navigation';

const REFRESH = 'GET /customers/me/consent';
const FAILED = 'Something went wrong. Please try again.';

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());

/** Then what the app holds is its own doing. */
const seeRefreshFail = () =>
  waitFor(() => expect(console.error).toHaveBeenCalledWith(expect.stringContaining('Could not read the customer')));
/** Without waiting for what that sets off. */
async function pressText(text: string) {
  fireEvent.press(await screen.findByText(text));
}
const seeRoute = (name: string) => waitFor(() => expect(appNavigation.getCurrentRoute()?.name).toBe(name));
const saved = (person = 'regular') => pharmacy.person(person).customer?.deliveryAddresses ?? [];
const inBook = (addresses = saved()) =>
  addresses
    .filter(({addressType}) => addressType !== 'last_used')
    .map(({addressType, addressLine1}) => `${addressType}: ${addressLine1}`);

async function typeAddress(line1: string) {
  await press('enter-address-manually');
  await type('manual-address-line1', line1);
  await type('manual-address-postTown', 'Leeds');
  await type('manual-address-postCode', 'ls1 1aa');
}

async function addAddress() {
  await press('add-new-address-button');
  await typeAddress('7 Long Lane');
  await press('address-book-submit-button');
}

async function deleteDefault() {
  await press('default-saved-address');
  await press('delete-address-button');
  await pressText('Delete this address');
}

async function deleteNextDoor() {
  await press('saved-address-1');
  await press('delete-address-button');
  await pressText('Delete this address');
}

const BOOK: Place = ['Profile', {screen: 'AddressBook'}];
const home = '1 Rosebery Avenue';
const nextDoor = '2 Rosebery Avenue';
const isDefault = (line1: string) =>
  within(screen.getByTestId('default-saved-address')).queryByText(RegExp(`^${line1},`));

async function editNextDoor(field: string, text: string) {
  await press('saved-address-1');
  await press('edit-address-button');
  await type(field, text);
  await press('address-book-submit-button');
}

testChanges({
  'a new address': {
    from: BOOK,
    make: addAddress,
    request: 'POST /customers/me/add-additional-address',
    failed: FAILED,
    seenAt: BOOK,
    see: () => screen.queryByText(/^7 Long Lane,/),
  },
  'another line of an address': {
    from: BOOK,
    make: () => editNextDoor('edit-address-line1', '2a Rosebery Avenue'),
    request: 'PATCH /customers/me/addresses',
    failed: FAILED,
    seenAt: BOOK,
    see: () => screen.queryByText(/^2a Rosebery Avenue,/),
  },
  'another default address': {
    from: BOOK,
    async make() {
      await press('saved-address-1');
      await press('set-default-address-button');
      await pressText('Confirm default address');
    },
    request: 'PATCH /customers/me/set-default-address',
    failed: FAILED,
    seenAt: BOOK,
    see: () => isDefault(nextDoor),
  },
  'the end of an address': {
    from: BOOK,
    make: deleteNextDoor,
    request: 'DELETE /customers/me/addresses/:id',
    failed: FAILED,
    seenAt: BOOK,
    see: () => !screen.queryByTestId('saved-address-1'),
  },
  'an address in the place of the default one': {
    from: BOOK,
    async make() {
      await deleteDefault();
      await press('saved-address-0');
      await press('confirm-new-default-address-button');
    },
    request: 'PATCH /customers/me/set-default-address',
    failed: FAILED,
    seenAt: BOOK,
    see: () => isDefault(nextDoor),
  },
});

describe('a default address', () => {
  test('stays when it became the default while its deletion waited', async () => {
    await openScreen('regular', ...BOOK);
    await deleteDefault();
    await press('saved-address-0');
    const answer = pharmacy.hold('PATCH /customers/me/set-default-address');
    await press('confirm-new-default-address-button');
    act(() => appNavigation.dispatch(goTo(...BOOK)));
    await deleteNextDoor();
    answer();
    await screen.findByText(FAILED);
    expect(inBook()).toEqual([`default: ${nextDoor}`]);
  });

  test('isn’t deleted without another in its place when it became the default without an answer', async () => {
    await openScreen('regular', ...BOOK);
    await press('saved-address-1');
    await press('set-default-address-button');
    pharmacy.next('PATCH /customers/me/set-default-address', {answerLost: true});
    await pressText('Confirm default address');
    await screen.findByText(FAILED);
    fireEvent.press(screen.getByText('Cancel'));
    await press('delete-address-button');
    await pressText('Delete this address');
    await screen.findByText(/please select a new default delivery address/);
    expect(inBook()).toEqual([`additional: ${home}`, `default: ${nextDoor}`]);
  });

  test('leaves no details when it goes after the patient has gone back to them', async () => {
    await openScreen('regular', ...BOOK);
    await deleteDefault();
    await press('saved-address-0');
    const answer = pharmacy.hold('PATCH /customers/me/set-default-address');
    await press('confirm-new-default-address-button');
    fireEvent.press(screen.getByText('Cancel'));
    await seeRoute('AddressDetails');
    answer();
    await seeRoute('AddressBook');
    expect(inBook()).toEqual([`default: ${nextDoor}`]);
  });

  test.each([
    ['a saved one', false],
    ['a new one', true],
  ])('that another one has replaced is still there when it couldn’t be deleted for %s', async (_case, isNew) => {
    await openScreen('regular', ...BOOK);
    await deleteDefault();
    await press(isNew ? 'add-new-address' : 'saved-address-0');
    if (isNew) {
      await press('confirm-new-default-address-button');
      await typeAddress('7 Long Lane');
    }
    pharmacy.next('DELETE /customers/me/addresses/:id', {status: 503});
    await press(isNew ? 'address-book-submit-button' : 'confirm-new-default-address-button');
    await screen.findByText(FAILED);
    // There a second try can't delete the wrong one.
    await seeRoute('AddressBook');
    expect(isDefault(isNew ? '7 Long Lane' : nextDoor)).toBeTruthy();
    expect(inBook()).toContain(`additional: ${home}`);
  });
});

test('a new address is added once, however often it is tried', async () => {
  await openScreen('regular', ...BOOK);
  await deleteDefault();
  await press('add-new-address');
  await press('confirm-new-default-address-button');
  await typeAddress('7 Long Lane');
  pharmacy.next('POST /customers/me/add-additional-address', {answerLost: true});
  pharmacy.next('PATCH /customers/me/set-default-address', {status: 503});
  for (const _try of ['lost', 'not made the default one', 'all well']) {
    await press('address-book-submit-button');
    await waitFor(() => expect(screen.getByTestId('address-book-submit-button')).not.toBeBusy());
  }
  await seeRoute('AddressBook');
  expect(inBook()).toEqual([`additional: ${nextDoor}`, 'default: 7 Long Lane']);
});

test('an address that was edited isn’t moved back by its next nickname, though the patient hasn’t waited', async () => {
  await openScreen('regular', ...BOOK);
  const answer = pharmacy.hold('PATCH /customers/me/addresses');
  await editNextDoor('edit-address-line1', '3 Rosebery Avenue');
  await press('address-book-cancel-button');
  await press('edit-address-button');
  await type('nickname-address-entry', 'Neighbour');
  await press('address-book-submit-button');
  answer();
  await seeRoute('AddressBook');
  expect(saved()[1]).toMatchObject({nickname: 'Neighbour', addressLine1: '3 Rosebery Avenue'});
  await screen.findByText('Neighbour');
});

test.each([
  ['an edit', 'PATCH /customers/me/addresses', () => editNextDoor('edit-address-line1', '3 Rosebery Avenue')],
  ['a new address', 'GET /customers/me/delivery-addresses', addAddress],
])('the next change waits ten seconds at most for %s that gets no answer', async (_case, request, make) => {
  await openScreen('regular', ...BOOK);
  const breakOff = pharmacy.hold(request, {offline: true});
  await hurryTenSeconds(async () => {
    await make();
    act(() => appNavigation.dispatch(goTo(...BOOK)));
    await press('saved-address-1');
    await press('set-default-address-button');
    await pressText('Confirm default address');
    await screen.findByText('Address set as default');
  });
  breakOff();
  expect(inBook()).toEqual([`additional: ${home}`, `default: ${nextDoor}`]);
});

test('another door takes nothing of the old one with it; another nickname leaves it as it is', async () => {
  await openScreen('regular', ...BOOK);
  await editNextDoor('nickname-address-entry', 'Neighbour');
  await seeRoute('AddressBook');
  expect(saved()[1]).toMatchObject({nickname: 'Neighbour', addressUdprn: 1002, addressLatitude: 51.5247});
  await editNextDoor('edit-address-line1', '3 Rosebery Avenue');
  await seeRoute('AddressBook');
  expect(saved()[1]).toMatchObject({nickname: 'Neighbour', addressUdprn: null, addressLatitude: null});
});

describe('the default address from a request for medication', () => {
  const place = ['Profile', {screen: 'EditDefaultDeliveryAddress', params: {editContext: 'request'}}] as const;
  const UPDATE = 'PATCH /customers/me/delivery-address';

  async function find(street: string) {
    await type('enter-delivery-address-input', street);
    await press('suggested-address-0');
  }

  test.each([
    ['is refused', {status: 400}],
    ['loses its answer', {answerLost: true}],
  ])('is changed by a second try when the first %s', async (_case, incident) => {
    const app = await openScreen('pays-nothing', ...place);
    pharmacy.next('GET /addresses/udprn/:udprn', {status: 500});
    await find('Mare Street');
    await screen.findByText(FAILED);
    expect(screen.queryByText('Confirm delivery address')).toBeNull();
    await press('suggested-address-0');
    pharmacy.next(UPDATE, incident);
    await press('confirm-delivery-address-confirm-button');
    await waitFor(() => expect(pharmacy.received(UPDATE)).toHaveLength(1));
    pharmacy.next(REFRESH, {status: 503});
    await press('confirm-delivery-address-confirm-button');
    await waitFor(() => expect(appNavigation.getCurrentRoute()?.name).toBe('RequestDeliveryAddress'));
    expect(inBook(saved('pays-nothing'))).toEqual(['default: 14 Mare Street']);
    expect(app.now.userState.customer?.deliveryAddresses).toMatchObject([{addressLine1: '14 Mare Street'}]);
  });

  test('moves nobody who has gone on meanwhile', async () => {
    await openScreen('pays-nothing', ...place);
    await find('Mare Street');
    const answer = pharmacy.hold(UPDATE);
    await press('confirm-delivery-address-confirm-button');
    act(() => appNavigation.navigate('General', {screen: 'PromptBiometricsUse'}));
    answer();
    await screen.findByText('Your Default delivery address has been updated.');
    expect(appNavigation.getCurrentRoute()?.name).toBe('PromptBiometricsUse');
  });
});

test('a record that was asked for before a change doesn’t undo it', async () => {
  const app = await openScreen('regular', 'Main', {screen: 'ProfileMain'});
  const answer = pharmacy.hold(REFRESH, {
    status: 200,
    body: structuredClone(singleElement(pharmacy.person('regular').customer)),
  });
  await press('addresses-row');
  await press('saved-address-1');
  await press('delete-address-button');
  pharmacy.next(REFRESH, {status: 503});
  await pressText('Delete this address');
  await screen.findByText('Address deleted');
  await seeRefreshFail();
  answer();
  // Whatever was asked after it has been answered.
  await act(() => app.now.stores.customers.getDeliveryAddresses());
  expect(inBook(app.now.userState.customer?.deliveryAddresses ?? [])).toEqual([`default: ${home}`]);
});

const seeCards = () => screen.getAllByTestId(/^(default-)?saved-address(-\d)?$/).map(({props}) => props.testID);

test('the book shows the default address first, and neither home nor the last one used', async () => {
  const [first] = saved();
  const types = ['checkout', 'home', 'additional', 'last_used', 'default'] as const;
  saved().splice(0, 3, ...types.map(addressType => ({...first, id: addressType, nickname: addressType, addressType})));
  await openScreen('regular', 'Profile', {screen: 'AddressBook'});
  await screen.findByTestId('default-saved-address');
  expect(seeCards()).toEqual(['default-saved-address', 'saved-address-1', 'saved-address-2']);
  expect(screen.getByTestId('saved-address-1')).toHaveTextContent(/checkout/);
});

test('an empty book offers the patient’s home, which becomes the default address', async () => {
  const [first] = saved();
  saved().splice(0, 3, {...first, addressType: 'home'});
  await openScreen('regular', 'Profile', {screen: 'AddressBook'});
  await press('add-registered-address-card');
  await screen.findByText(/This address will be set as the/);
  await press('address-book-submit-button');
  await screen.findByTestId('default-saved-address');
  expect(inBook()).toEqual([`home: ${home}`, `default: ${home}`]);
});

test.each([
  [['default'], 0, []],
  [['default', 'additional'], 0, ['Delete']],
  [['additional', 'home'], 0, ['Set as default']],
  [['default', 'additional'], 1, ['Set as default', 'Delete']],
] as const)('of %j the address %i offers %j', async (types, index, offers) => {
  const [first] = saved();
  saved().splice(0, 3, ...types.map(addressType => ({...first, id: addressType, addressType})));
  await openScreen('regular', 'Profile', {screen: 'AddressDetails', params: {address: saved()[index]}});
  await screen.findByTestId('address-details');
  expect(['Set as default', 'Delete'].filter(offer => screen.queryByText(offer))).toEqual(offers);
});

test('without a list of their own patients see where the pharmacy delivers', async () => {
  pharmacy.records.flags[FeatureFlags.SelfServeDeliveryAddresses] = false;
  const addresses: CustomerDeliveryAddress[] = saved('pays-nothing');
  addresses.push({...addresses[0], id: 'home', addressType: 'home', addressLine1: '9 Canal Street'});
  await openScreen('pays-nothing', 'Profile', {screen: 'AddressBook'});
  await screen.findByText('9 Canal Street, Manchester, M1 3HE');
  await screen.findByText('8 Canal Street, Manchester, M1 3HE');
  await screen.findByTestId('express-checkout-banner');
  expect(screen.queryByTestId('add-new-address-button')).toBeNull();
});
