import {FeatureFlags} from '@kelvo/feature-flags';
import {OrderState} from '@kelvo/model';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openList} from '../../../testing/hand';
import {openOlderCheckout, orderOf, seeRoute} from '../../../testing/openCheckout';
import {pharmacy} from '../../../testing/pharmacy';
import {appNavigation, goTo} from '../../state/navigation/navigation';

const SAVE = 'POST /orders/:id/checkout';
const PREVIEW = 'POST /orders/:id/checkout/preview';
const FAILURE = 'Something went wrong, please try again.';

/** Of the screen on top: those beneath stay mounted. */
const press = async (text: string | RegExp) => {
  await screen.findAllByText(text);
  fireEvent.press(screen.getAllByText(text).at(-1) as never);
};
const pressButton = async (testID: string | RegExp) => fireEvent.press(await screen.findByTestId(testID));
const open = (screen: 'EnterDeliveryAddress' | 'EnterManualAddress' | 'DeliveryMethod') =>
  act(() => appNavigation.dispatch(goTo('Checkout', {screen})));
const sent = (request: string) =>
  pharmacy.received(request).map(({body}) => (body as {attributes: Record<string, unknown>}).attributes);

/** Which addresses are on offer. */
const suggested = {};
const saved = {[FeatureFlags.DefaultAddressSelectionUi]: true};
const addressBook = {...saved, [FeatureFlags.SelfServeDeliveryAddresses]: true};

async function openAddresses(flags: object, person = 'regular') {
  pharmacy.records.flags = {...flags};
  const checkout = await openOlderCheckout(person);
  open('EnterDeliveryAddress');
  await screen.findByText('Where would you like your order delivered?');
  return checkout;
}

async function find(text: string, suggestion: string | RegExp) {
  fireEvent.changeText(await screen.findByTestId('enter-delivery-address-input'), text);
  await press(suggestion);
}

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
});

interface Way {
  flags: object;
  choose(): Promise<void>;
  confirm: string;
  line1: string;
}

const ways: Record<string, Way> = {
  'a suggested address': {
    flags: suggested,
    choose: () => pressButton(/^last-used/),
    confirm: 'Confirm address',
    line1: '8 Canal Street',
  },
  'a saved address': {
    flags: addressBook,
    async choose() {
      await press('Select a different address');
      await press('Next door');
      await press('Confirm address');
      await screen.findByText('Confirm delivery address');
    },
    confirm: 'Confirm',
    line1: '2 Rosebery Avenue',
  },
  'a found address': {
    flags: suggested,
    async choose() {
      await press('Use a different address');
      await find('tooley', /^Flat 2/);
    },
    confirm: 'Confirm',
    line1: 'Flat 2, 20 Tooley Street',
  },
  'a typed address': {
    flags: saved,
    async choose() {
      open('EnterManualAddress');
      fireEvent.changeText(await screen.findByLabelText('Address line 1 (required)'), '7 New Road');
      fireEvent.changeText(screen.getByLabelText('City (required)'), 'Leeds');
      fireEvent.changeText(screen.getByLabelText('Postcode (required)'), 'LS1 4AP');
      await waitFor(() => expect(screen.getAllByText('Confirm address').at(-1)).toBeEnabled());
    },
    confirm: 'Confirm address',
    line1: '7 New Road',
  },
};

describe.each(Object.entries(ways))('%s', (_, {flags, choose, confirm, line1}) => {
  test('is accepted though the timeslot that was booked before has passed', async () => {
    const order = orderOf('regular');
    order.deliveryOptionId = pharmacy.records.deliveryOptions.find(({id}) => id.includes('gophr'))?.id;
    order.timeslotId = '2020-01-06T12:00:00+00:00#PT4H';
    await openAddresses(flags);
    await choose();
    await press(confirm);
    await screen.findByText('Choose your delivery option');
    expect(order.address?.line1).toBe(line1);
    expect(sent(SAVE).map(({selectedTimeslotId}) => Boolean(selectedTimeslotId))).toEqual([true, false]);
    expect(screen.queryByText('Just to let you know...')).toBeNull();
  });

  test.each([
    ['failed', () => pharmacy.next(SAVE, {status: 500})],
    ['met an amended order', () => (orderOf('regular').version += 1)],
  ])('is still the one to be saved after a save that %s', async (_, makeTrouble) => {
    const {order} = await openAddresses(flags);
    await choose();
    makeTrouble();
    await press(confirm);
    await screen.findAllByText(FAILURE);
    expect(order.address?.line1).toBe('1 Rosebery Avenue');
    await press(confirm);
    await screen.findByText('Choose your delivery option');
    expect(order.address?.line1).toBe(line1);
  });
});

/** Each with the choice made, so that only its confirmation is left. */
const confirmations: Record<string, {open(): Promise<unknown>; confirm: string}> = {
  'the address': {open: async () => {}, confirm: 'Confirm address'},
  'the post': {
    async open() {
      await press('Confirm address');
      await press('Postal delivery');
      await press('Standard delivery');
      await press('Continue');
      await screen.findByText('Expected delivery date');
    },
    confirm: 'Confirm option',
  },
  'the courier': {
    async open() {
      await press('Confirm address');
      await press('Preferred day delivery');
      await press('Continue');
      await waitFor(() => expect(screen.getByTestId('realtime-confirm-timeslot-button')).toBeEnabled());
    },
    confirm: 'Confirm my timeslot',
  },
};

describe.each([OrderState.Ordered, OrderState.CancelledVisible])('an order that turns out %s', state => {
  test.each(Object.entries(confirmations))('when the patient confirms %s shows as it is', async (_, step) => {
    const {order} = await openAddresses(suggested);
    await step.open();
    order.state = state;
    const {deliveryOptionId} = order;
    await press(step.confirm);
    await screen.findByTestId('full-order-details');
    expect(order.deliveryOptionId).toBe(deliveryOptionId);
    expect(screen.queryByText(FAILURE)).toBeNull();
  });
});

test('who is put back because the chosen post was withdrawn is told', async () => {
  const {order} = await openAddresses(suggested);
  await pressButton(/^last-used/);
  await press('Confirm address');
  await press('Express delivery');
  await press('Continue');
  await screen.findByText('Expected delivery date');
  const {records} = pharmacy;
  records.deliveryOptions = records.deliveryOptions.filter(({id}) => !/next-day|tracked-24/.test(id));
  await press('Confirm option');
  await screen.findByText(FAILURE);
  await seeRoute('DeliveryMethod');
  expect(screen.queryByText('Express delivery')).toBeNull();
  expect(order.deliveryOptionId).toBeUndefined();
});

test('the sheet asks about the address that opened it, and stays closed without one', async () => {
  const {app, order} = await openAddresses(addressBook);
  await press('Use a different address');
  pharmacy.next('GET /addresses/umprn/:umprn', {status: 500});
  await find('tooley', /^Flat 1/);
  await screen.findByText(FAILURE);
  expect(screen.queryByText('Confirm delivery address')).toBeNull();
  await press(/^Flat 2/);
  fireEvent(await screen.findByRole('switch'), 'valueChange', true);
  await press('Confirm');
  await screen.findByText('Choose your delivery option');
  const kept = expect.objectContaining({addressLine1: 'Flat 2, 20 Tooley Street', addressType: 'default'});
  await waitFor(() => expect(app.now.userState.customer?.deliveryAddresses).toContainEqual(kept));

  act(() => appNavigation.goBack());
  await press('Select a different address');
  await press('Next door');
  await press('Confirm address');
  await screen.findByText('2 Rosebery Avenue, London, EC1R 4RN');
  await press('Confirm');
  await seeRoute('DeliveryMethod');
  expect(order.address?.line1).toBe('2 Rosebery Avenue');
});

test('where no courier comes, none stays on offer from the address before', async () => {
  await openAddresses(suggested);
  await press('Confirm address');
  await screen.findByText('Fastest delivery');
  act(() => appNavigation.goBack());
  await pressButton(/^last-used/);
  await press('Confirm address');
  await seeRoute('DeliveryMethod');
  expect(screen.queryByText('Fastest delivery')).toBeNull();
  await screen.findByText('Standard delivery');
});

test('the post that was chosen shows first when the patient returns to change it', async () => {
  await openAddresses(suggested);
  await press('Confirm address');
  await press('Postal delivery');
  await press('Express delivery');
  await press('Continue');
  await press('Confirm option');
  await seeRoute('EnterPayment');
  open('DeliveryMethod');
  await seeRoute('DeliveryMethod');
  expect(screen.getByTestId('delivery-method-card-flexible')).toBeSelected();
  expect(screen.getByRole('radio', {checked: true})).toHaveTextContent(/Express delivery/);
});

function keepOnlyFirstSlots() {
  for (const {deliveryConfiguration} of pharmacy.records.deliveryOptions)
    for (const {realtimeDeliveryConfiguration: slots} of Object.values(deliveryConfiguration))
      if (slots) slots.lastSlotStartTime = slots.firstSlotStartTime;
}

describe('a courier', () => {
  async function openTimeslots() {
    pharmacy.person('regular').promotions = [];
    const {order} = await openAddresses(suggested);
    await press('Confirm address');
    await press('Preferred day delivery');
    await press('Continue');
    await screen.findByText('Select a timeslot for your delivery');
    return order;
  }

  /** Gives the first value too. */
  async function pick(picker: string, choice: number) {
    await openList(picker);
    const items = screen.getAllByRole('radio');
    const [first, picked] = [items[0], items[choice]].map(({props}) => props.testID);
    fireEvent.press(items[choice]);
    return {first, picked};
  }

  async function confirm() {
    await waitFor(() => expect(screen.getByTestId('realtime-confirm-timeslot-button')).toBeEnabled());
    await press('Confirm my timeslot');
  }

  test('is booked only at a price that the patient has seen', async () => {
    pharmacy.next(PREVIEW, {status: 500});
    const order = await openTimeslots();
    await screen.findByText(FAILURE);
    await press('Confirm my timeslot');
    await screen.findByText('£6.95');
    expect(order.timeslotId).toBeUndefined();
    await press('Confirm my timeslot');
    await seeRoute('EnterPayment');
    expect(order.timeslotId).toBeDefined();
  });

  test.each([
    ['comes on the chosen day and slot', 'picked', () => {}],
    ['comes first thing if the chosen slot has gone', 'first', keepOnlyFirstSlots],
  ] as const)('%s after the order was amended', async (_, expected, changeOffer) => {
    const order = await openTimeslots();
    await pick('delivery-day-picker', 1);
    const slots = await pick('timeslot-picker', 2);
    order.version += 1;
    changeOffer();
    await confirm();
    await screen.findByText(FAILURE);
    await confirm();
    await seeRoute('EnterPayment');
    expect(order.timeslotId).toBe(slots[expected]);
  });
});

describe('Auto Delivery', () => {
  test.each([
    ['activated, with a charge to pay', 'Activate Auto Delivery', null, 'EnterPayment'],
    ['skipped, with a charge to pay', 'Skip for now', null, 'EnterPayment'],
    ['activated, with nothing to pay', 'Activate Auto Delivery', undefined, 'ConfirmOrder'],
  ])('%s', async (_, choice, exemptionCode, next) => {
    const {customer} = pharmacy.person('pays-nothing');
    Object.assign(customer ?? {}, {autoOrderingStatus: false}, exemptionCode === null && {exemptionCode});
    await openAddresses({...saved, [FeatureFlags.AutoCheckoutToggles]: true}, 'pays-nothing');
    await press('Confirm address');
    await press('Standard delivery');
    await press('Continue');
    await pressButton('continue-to-auto-delivery-screen');
    pharmacy.next('PATCH /customers/me/expresscheckout', {status: 500});
    await press(choice);
    if (choice !== 'Skip for now') {
      await screen.findByText(FAILURE);
      expect(customer?.autoOrderingStatus).toBe(false);
      await press(choice);
    }
    await seeRoute(next);
    expect(customer?.autoOrderingStatus).toBe(choice !== 'Skip for now');
  });
});
