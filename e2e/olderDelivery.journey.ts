import {FeatureFlags} from '@kelvo/feature-flags';
import {ExemptionCode, OrderState} from '@kelvo/model';
import {App, type Phone} from './app';

let app: App;
beforeAll(async () => {
  app = await App.open();
});
beforeEach(async () => {
  await app.reset();
  setFlags({[FeatureFlags.CheckoutV3]: false});
});
afterEach(() => jest.useRealTimers());
afterAll(() => app.close());

const setFlags = (flags: object) => Object.assign(app.pharmacy.records.flags, flags);
const suggestedAddresses = {[FeatureFlags.DefaultAddressSelectionUi]: false};
const withoutAddressBook = {[FeatureFlags.SelfServeDeliveryAddresses]: false};

/** A Wednesday on which the courier comes. */
const morning = new Date('2027-01-06T10:55:00Z');
const inTheMorning = () =>
  jest.useFakeTimers({
    now: morning,
    doNotFake: [
      ...(['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'setImmediate', 'clearImmediate'] as const),
      ...(['queueMicrotask', 'nextTick', 'hrtime', 'performance'] as const),
    ],
  });

/** Leaves only the order that is ready. */
function readyOrder(person: string) {
  const {orders} = app.pharmacy.person(person);
  const order = orders.find(({state}) => state === OrderState.ReadyToOrder);
  if (!order) throw new Error(`${person} has no order that is ready`);
  orders.splice(0, orders.length, order);
  return order;
}

const schedule = (phone: Phone) => phone.page.getByText('Schedule delivery').filter({visible: true}).click();
const choose = (phone: Phone, text: string | RegExp) =>
  phone.page.getByRole('radio').filter({hasText: text}).filter({visible: true}).click();

async function openAddresses(person = 'regular', options?: Parameters<App['patient']>[1]): Promise<Phone> {
  const phone = await app.patient(person, options);
  await schedule(phone);
  await phone.press('review-items-continue-button');
  await phone.see('Where would you like your order delivered?');
  return phone;
}

async function confirmPost(phone: Phone, button = 'postal-confirm-delivery-confirm-button') {
  await choose(phone, 'Standard delivery');
  await phone.press('delivery-method-continue-button');
  await phone.press(button);
}

test('a courier comes today or on a later day; a timeslot that passes meanwhile gives way to the next', async () => {
  inTheMorning();
  setFlags(suggestedAddresses);
  const order = readyOrder('regular');
  const phone = await openAddresses('regular', {now: morning});
  await phone.press('confirm-suggested-address-button');
  await choose(phone, 'Same day delivery');
  await phone.look('older-delivery-method');
  await phone.press('delivery-method-continue-button');
  await phone.press('timeslot-picker');
  await phone.look('older-timeslots-today');
  await choose(phone, '12:00');
  await phone.type('delivery-instructions-input', 'Ring twice');
  await phone.press('realtime-confirm-timeslot-button');
  await phone.see('Payment details');
  expect(order).toMatchObject({
    timeslotId: expect.stringContaining('2027-01-06T12:00'),
    deliveryInstructions: 'Ring twice',
  });

  await phone.page.goBack();
  // Half an hour before it begins a timeslot can't be booked any more.
  jest.setSystemTime(new Date('2027-01-06T11:35:00Z'));
  await phone.press('realtime-confirm-timeslot-button');
  await phone.see('Your previously selected delivery timeslot has now expired.');
  await phone.look('older-timeslot-expired');
  await phone.page.getByText('Choose a different time').click();
  await phone.page.getByTestId('expired-delivery-method').waitFor({state: 'detached'});
  await choose(phone, 'Preferred day delivery');
  await phone.press('delivery-method-continue-button');
  await phone.press('delivery-day-picker');
  await phone.look('older-days');
  await choose(phone, 'Friday');
  await phone.press('realtime-confirm-timeslot-button');
  await phone.see('Payment details');
  expect(order).toMatchObject({
    timeslotId: expect.stringContaining('2027-01-08T'),
    deliveryInstructions: 'Ring twice',
  });

  await phone.type('cvv-input', '123');
  await phone.press('use-saved-card-button');
  await phone.see('1 Rosebery Avenue, LONDON, EC1R 4RN');
  await phone.see('Preferred day delivery');
  await phone.press('confirm-order-confirm-button');
  await phone.see('Order placed');
  expect(order.attempts).toMatchObject([
    {
      cost: 0,
      address: '1 Rosebery Avenue, LONDON, EC1R 4RN',
      realtimeEstimatedDeliveryTimes: {start: expect.stringContaining('2027-01-08T')},
    },
  ]);
});

test.each([
  ['suggested', suggestedAddresses],
  ['saved', withoutAddressBook],
])('the order goes to a %s, a found or a typed address', async (kind, flags) => {
  const isSaved = kind === 'saved';
  setFlags(flags);
  const order = readyOrder('regular');
  const phone = await openAddresses();
  await phone.look(`older-${kind}-addresses`);
  await choose(phone, 'Canal Street');
  await phone.press('confirm-suggested-address-button');
  if (isSaved) await phone.press('confirm-delivery-address-confirm-button');
  await phone.see('Choose your delivery option');
  expect(order.address?.line1).toBe('8 Canal Street');

  await phone.page.goBack();
  await phone.press('different-address-button');
  await phone.type('enter-delivery-address-input', 'tooley');
  await phone.page.getByText('Flat 2').click();
  await phone.page.getByTestId('confirm-delivery-address-confirm-button').waitFor();
  await phone.look(`older-found-address-${kind}`);
  if (isSaved) await phone.page.getByRole('switch').click();
  await phone.press('confirm-delivery-address-confirm-button');
  await phone.see('Choose your delivery option');
  expect(order.address).toMatchObject({line1: 'Flat 2, 20 Tooley Street', umprn: 52, setDefaultAddress: isSaved});

  await phone.page.goBack();
  await phone.press('different-address-button');
  await phone.press('add-manual-address-button');
  await phone.page.getByLabel('Address line 1').fill('7 New Road');
  await phone.page.getByLabel('City').fill('Leeds');
  await phone.page.getByLabel('Postcode').fill('LS1');
  await phone.see('Postcode is required');
  await phone.look('older-typed-address');
  await phone.page.getByLabel('Postcode').fill('LS1 4AP');
  await phone.page.getByText('Confirm address').filter({visible: true}).click();
  await phone.see('Standard delivery');
  await phone.look('older-post-only');
  await confirmPost(phone);
  await phone.see('Payment details');
  expect(order.address).toMatchObject({line1: '7 New Road', postcode: 'LS1 4AP'});
});

test('yesterday’s checkout goes on with a new address, though its timeslot has passed', async () => {
  const order = readyOrder('regular');
  order.deliveryOptionId = app.pharmacy.records.deliveryOptions.find(({id}) => id.includes('gophr'))?.id;
  order.timeslotId = '2020-01-06T12:00:00+00:00#PT4H';
  const phone = await openAddresses();
  await phone.press('select-different-address');
  await phone.look('older-address-book');
  await choose(phone, 'Next door');
  await phone.press('confirm-suggested-address-button');
  await phone.press('confirm-delivery-address-confirm-button');
  await phone.see('Choose your delivery option');
  expect(order.address?.line1).toBe('2 Rosebery Avenue');
  expect(await phone.page.getByText('Just to let you know').count()).toBe(0);
});

test.each([
  ['taken', 'activate-auto-delivery-button', 'Place order', true],
  ['skipped', 'skip-for-now-button', 'Payment details', false],
])('Auto Delivery is %s on the way to the payment, if there is one', async (_, button, next, isActive) => {
  const {customer} = app.pharmacy.person('pays-nothing');
  Object.assign(customer ?? {}, {autoOrderingStatus: false, exemptionCode: isActive ? ExemptionCode.Medical : null});
  readyOrder('pays-nothing');
  const phone = await openAddresses('pays-nothing');
  await phone.press('confirm-suggested-address-button');
  await confirmPost(phone, 'continue-to-auto-delivery-screen');
  await phone.see('Activate Auto Delivery and');
  await phone.look('older-auto-delivery');
  await phone.press(button);
  await phone.see(next);
  expect(customer?.autoOrderingStatus).toBe(isActive);
});

test('the sheet of the free deliveries leads here whichever checkout is switched on', async () => {
  setFlags({[FeatureFlags.CheckoutV3]: true});
  readyOrder('regular');
  const phone = await app.patient('regular');
  await phone.press('free-delivery-banner');
  await phone.page.getByText('Schedule free delivery').click();
  await phone.press('review-items-continue-button');
  await phone.press('confirm-suggested-address-button');
  await phone.see('Choose your delivery option');
  await phone.page.getByText('Free premium delivery offer').filter({visible: true}).click();
  await phone.see('No expiry date.');
  await phone.look('older-free-delivery');
});
