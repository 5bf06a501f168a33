import {FeatureFlags} from '@kelvo/feature-flags';
import {type CustomerDeliveryAddress, singleElement} from '@kelvo/model';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {press, type} from '../../../../testing/hand';
import {openScreen} from '../../../../testing/openScreen';
import {pharmacy} from '../../../../testing/pharmacy';
import {appNavigation} from '../../../state/navigation/navigation';

const REFRESH = 'GET /customers/me/consent';
const FAILED = 'Something went wrong. Please try again.';

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());

/** Then what the app holds is its own doing. */
const seeRefreshFail = () =>
  waitFor(() => expect(console.error).toHaveBeenCalledWith(expect.stringContaining('Could not read the customer')));
const pressText = async (text: string) => fireEvent.press(await screen.findByText(text));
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

async function deleteDefault() {
  await press('default-saved-address');
  await press('delete-address-button');
  await pressText('Delete this address');
}

interface Change {
  prepare(): Promise<void>;
  confirm(): Promise<void>;
  /** Each may fail before anything has changed. */
  requests: string[];
  done: string;
  after: string[];
}

const home = '1 Rosebery Avenue';
const nextDoor = '2 Rosebery Avenue';
const changes: Record<string, Change> = {
  'an address that is added': {
    async prepare() {
      await press('add-new-address-button');
      await typeAddress('7 Long Lane');
    },
    confirm: () => press('address-book-submit-button'),
    requests: ['GET /customers/me/delivery-addresses', 'POST /customers/me/add-additional-address'],
    done: 'New delivery address added.',
    after: [`default: ${home}`, `additional: ${nextDoor}`, 'additional: 7 Long Lane'],
  },
  'an address that is edited': {
    async prepare() {
      await press('saved-address-1');
      await press('edit-address-button');
      await type('edit-address-line1', '2a Rosebery Avenue');
    },
    confirm: () => press('address-book-submit-button'),
    requests: ['PATCH /customers/me/addresses'],
    done: 'Address successfully updated',
    after: [`default: ${home}`, 'additional: 2a Rosebery Avenue'],
  },
  'an address that becomes the default': {
    async prepare() {
      await press('saved-address-1');
      await press('set-default-address-button');
    },
    confirm: () => pressText('Confirm default address'),
    requests: ['PATCH /customers/me/set-default-address'],
    done: 'Address set as default',
    after: [`additional: ${home}`, `default: ${nextDoor}`],
  },
  'an address that is deleted': {
    async prepare() {
      await press('saved-address-1');
      await press('delete-address-button');
    },
    confirm: () => pressText('Delete this address'),
    requests: ['DELETE /customers/me/addresses/:id'],
    done: 'Address deleted',
    after: [`default: ${home}`],
  },
  'a default address that is deleted for another': {
    async prepare() {
      await deleteDefault();
      await press('saved-address-0');
    },
    confirm: () => press('confirm-new-default-address-button'),
    requests: ['PATCH /customers/me/set-default-address'],
    done: 'Default delivery address updated',
    after: [`default: ${nextDoor}`],
  },
};

const failures = {'is refused': {status: 400}, 'loses its answer': {answerLost: true}};
const cases = Object.entries(changes).flatMap(([what, change]) =>
  change.requests.flatMap(request =>
    Object.entries(failures).map(([how, incident]) => ({what, request, how, incident, ...change})),
  ),
);

test.each(cases)('$what is so after a second try when $request $how', async change => {
  const app = await openScreen('regular', 'Profile', {screen: 'AddressBook'});
  await change.prepare();
  pharmacy.next(change.request, change.incident);
  await change.confirm();
  await screen.findByText(FAILED);
  pharmacy.next(REFRESH, {status: 503});
  await change.confirm();
  await screen.findByText(change.done);
  await seeRefreshFail();
  expect(inBook()).toEqual(change.after);
  expect(inBook(app.now.userState.customer?.deliveryAddresses ?? [])).toEqual(change.after);
  expect(appNavigation.getCurrentRoute()?.name).toBe('AddressBook');
});

test.each([
  ['a saved one', 'PATCH /customers/me/set-default-address', 'DELETE /customers/me/addresses/:id', false],
  ['a new one', 'POST /customers/me/add-additional-address', 'PATCH /customers/me/set-default-address', true],
  ['a new one', 'PATCH /customers/me/set-default-address', 'DELETE /customers/me/addresses/:id', true],
])('of a default address that is deleted for %s, %s stands when %s fails', async (_case, accepted, failing, isNew) => {
  const app = await openScreen('regular', 'Profile', {screen: 'AddressBook'});
  await deleteDefault();
  await press(isNew ? 'add-new-address' : 'saved-address-0');
  if (isNew) {
    await press('confirm-new-default-address-button');
    await typeAddress('7 Long Lane');
  }
  pharmacy.next(failing, {status: 503});
  pharmacy.next(REFRESH, {status: 503});
  await press(isNew ? 'address-book-submit-button' : 'confirm-new-default-address-button');
  await screen.findByText(FAILED);
  await seeRefreshFail();
  expect(appNavigation.getCurrentRoute()?.name).toBe('AddressBook');
  expect(pharmacy.received(accepted)).toHaveLength(1);
  expect(inBook()).toContain(`${failing.startsWith('DELETE') ? 'additional' : 'default'}: ${home}`);
  expect(inBook(app.now.userState.customer?.deliveryAddresses ?? [])).toEqual(inBook());
});

test('another door takes nothing of the old one with it; another nickname leaves it as it is', async () => {
  await openScreen('regular', 'Profile', {screen: 'AddressBook'});
  const rename = async (testId: string, text: string) => {
    await press('saved-address-1');
    await press('edit-address-button');
    await type(testId, text);
    await press('address-book-submit-button');
    await waitFor(() => expect(appNavigation.getCurrentRoute()?.name).toBe('AddressBook'));
  };
  await rename('nickname-address-entry', 'Neighbour');
  expect(saved()[1]).toMatchObject({nickname: 'Neighbour', addressUdprn: 1002, addressLatitude: 51.5247});
  await rename('edit-address-line1', '3 Rosebery Avenue');
  expect(saved()[1]).toMatchObject({nickname: 'Neighbour', addressUdprn: null, addressLatitude: null});
});

describe('the default address from a request for medication', () => {
  const place = ['Profile', {screen: 'EditDefaultDeliveryAddress', params: {editContext: 'request'}}] as const;
  const UPDATE = 'PATCH /customers/me/delivery-address';

  async function find(street: string) {
    await type('enter-delivery-address-input', street);
    await press('suggested-address-0');
  }

  test.each(Object.entries(failures))('is changed by a second try when the first %s', async (_case, incident) => {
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
  await changes['an address that is deleted'].prepare();
  pharmacy.next(REFRESH, {status: 503});
  await changes['an address that is deleted'].confirm();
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
