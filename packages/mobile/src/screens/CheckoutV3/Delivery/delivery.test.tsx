import {DeliveryCategory, OrderState, singleElement} from '@kelvo/model';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {AccessibilityInfo} from 'react-native';
import {openList} from '../../../../testing/hand';
import {hurryTenSeconds} from '../../../../testing/hurry';
import {openCheckout, seeRoute} from '../../../../testing/openCheckout';
import {pharmacy} from '../../../../testing/pharmacy';
import {appNavigation, goTo} from '../../../state/navigation/navigation';

const ADDRESSES = 'GET /checkout/:id/delivery-address';
const SEND_ADDRESS = 'POST /checkout/:id/delivery-address';
const CONFIRM = 'POST /checkout/:id/delivery-option/confirm';
const SUMMARY = 'GET /checkout/:id/summary';

const press = async (text: string | RegExp) => fireEvent.press(await screen.findByText(text));
const pressContinue = () => fireEvent.press(screen.getAllByTestId('cko-continue-btn').at(-1) as never);
const sent = (request: string) =>
  pharmacy.received(request).map(({body}) => (body as {attributes: unknown}).attributes);

async function openAddresses(person = 'regular') {
  const checkout = await openCheckout(person);
  pressContinue();
  await screen.findByText('Where would you like your order delivered?');
  return checkout;
}

async function openOptions() {
  const checkout = await openAddresses();
  await press('Next door');
  pressContinue();
  await screen.findByText('Standard delivery');
  return checkout;
}

async function openSheet() {
  const checkout = await openOptions();
  await press('Standard delivery');
  pressContinue();
  await screen.findByText('Schedule delivery');
  return checkout;
}

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
});

/** A query fails after four tries. */
const failAll = (request: string) => {
  for (let tries = 0; tries < 4; tries++) pharmacy.next(request, {status: 500});
};

test('an order without an address yet can be sent to one', async () => {
  await openAddresses('little-known');
  fireEvent.press((await screen.findAllByTestId('delivery-address-container'))[0] as never);
  pressContinue();
  await screen.findByText('Standard delivery');
});

test('without the saved addresses another one can be entered', async () => {
  failAll(ADDRESSES);
  await openAddresses();
  await press('Use a different address');
  fireEvent.changeText(screen.getByTestId('delivery-address-modal-text-input'), 'Tooley');
  await press('Flat 2');
  await press('Use this address');
  await screen.findByText('Try again');
  expect(pharmacy.received(ADDRESSES)).toHaveLength(4);
  pressContinue();
  await screen.findByText('Standard delivery');
});

test('no courier is offered for an address that he does not serve', async () => {
  await openOptions();
  screen.getByText('Preferred day delivery');
  fireEvent.press(screen.getByTestId('edit-btn'));
  await press(/^8 Canal Street, /);
  failAll('GET /checkout/:id/delivery-options');
  pressContinue();
  await press('Try again');
  await screen.findByText('Standard delivery');
  expect(screen.queryByText('Preferred day delivery')).toBeNull();
});

const anHour = (hours: number) => ({timestamp: new Date(Date.now() + hours * 3_600_000).toISOString()});

test.each([
  ['without a last moment', undefined, true],
  ['after the last moment', anHour(-1), true],
  ['before the last moment', anHour(1), false],
])('%s the patient can order at any time today, or not', async (_, cutOff, isShown) => {
  const options = [
    {
      id: 'post',
      name: 'Standard delivery',
      category: DeliveryCategory.Postal,
      cost: {},
      estimatedDeliveryDates: {earliest: {timestamp: '2027-01-05', shortText: 'Tue 5th Jan'}, cutOff},
    },
  ];
  pharmacy.next('GET /checkout/:id/delivery-options', {status: 200, body: singleElement(options)});
  await openSheet();
  expect(screen.queryAllByText('Order at any time today')).toHaveLength(isShown ? 1 : 0);
});

test.each([
  ['is gone is chosen no more', true],
  ['is still offered stays chosen', false],
])('after a refusal a delivery that %s', async (_, isGone) => {
  await openSheet();
  const {records} = pharmacy;
  if (isGone) records.deliveryOptions = records.deliveryOptions.filter(({id}) => !id.endsWith('tracked-48'));
  else pharmacy.next(CONFIRM, {status: 500});
  await press('Confirm delivery');
  await screen.findByText(/^Error confirming delivery option/);
  await press('Cancel');
  await waitFor(() => expect(screen.queryByTestId('cko-skeleton-load')).toBeNull());
  const isDisabled = () => screen.getAllByTestId('cko-continue-btn').at(-1)?.props.accessibilityState.disabled;
  await waitFor(() => expect(isDisabled()).toBe(isGone));
});

test('the list of timeslots scrolls on a phone', async () => {
  await openOptions();
  await press('Preferred day delivery');
  pressContinue();
  await press('Tomorrow');
  await openList('timeslot-dropdown');
});

describe('while an address is being sent', () => {
  async function sendAddress() {
    await openAddresses();
    await press('Next door');
    const answer = pharmacy.hold(SEND_ADDRESS);
    pressContinue();
    await waitFor(() => expect(sent(SEND_ADDRESS)).toHaveLength(1));
    return answer;
  }

  test('no other one can be chosen', async () => {
    const answer = await sendAddress();
    fireEvent.press(screen.getByText(/^8 Canal Street, /, {includeHiddenElements: true}));
    answer();
    await screen.findByText('Standard delivery');
    screen.getByText('Next door');
  });

  test('whoever leaves, and opens the checkout again, chooses the address first', async () => {
    const answer = await sendAddress();
    act(() => appNavigation.dispatch(goTo('Main', {screen: 'OrdersMain'})));
    act(() => appNavigation.dispatch(goTo('CheckoutV3', {screen: 'ReviewOrder'})));
    await screen.findByText('Items incorrect?');
    const summaries = pharmacy.received(SUMMARY).length;
    answer();
    await waitFor(() => expect(pharmacy.received(SUMMARY).length).toBeGreaterThan(summaries));
    pressContinue();
    await screen.findByText('Where would you like your order delivered?');
  });
});

test.each<[string, number, typeof hurryTenSeconds]>([
  ['takes long', 0, hurryTenSeconds],
  // A query fails after four tries, within the ten seconds.
  ['couldn’t be loaded', 4, async during => void (await during())],
])(
  'a new sum that %s is loaded at the last step, where nobody pays before it is there',
  async (_, failures, waiting) => {
    await openSheet();
    for (let tries = 0; tries < failures; tries++) pharmacy.next(SUMMARY, {status: 503});
    const answers = [pharmacy.hold(SUMMARY), pharmacy.hold(SUMMARY)];
    await waiting(async () => {
      await press('Confirm delivery');
      await screen.findByText('Review and pay');
    });
    await screen.findAllByLabelText('Loading');
    expect(screen.getAllByTestId('cko-continue-btn').at(-1)).toBeDisabled();
    for (const answer of answers) answer();
    await screen.findByText('Order total');
  },
);

test('a step back while the delivery is being confirmed changes nothing', async () => {
  await openSheet();
  const answer = pharmacy.hold(CONFIRM);
  // Not waited for, as the press lasts until the answer.
  void press('Confirm delivery');
  await waitFor(() => expect(sent(CONFIRM)).toHaveLength(1));
  act(() => appNavigation.goBack());
  screen.getByTestId('delivery-method-modal');
  answer();
  await screen.findByText('Review and pay');
});

test.each([
  ['as it was found', undefined, {line1: 'Flat 2, 20 Tooley Street', umprn: 52, udprn: 1004}],
  ['without the references of the old door once a line is another', 'Flat 3', {line1: 'Flat 3'}],
])('a found address is sent %s', async (_, line1, expected) => {
  await openAddresses();
  await press('Use a different address');
  fireEvent.changeText(screen.getByTestId('delivery-address-modal-text-input'), 'Tooley');
  await press('Flat 2');
  const field = await screen.findByTestId('address-line-1');
  if (line1) fireEvent.changeText(field, line1);
  await press('Use this address');
  pressContinue();
  await screen.findByText('Standard delivery');
  const [{newAddress}] = sent(SEND_ADDRESS) as {newAddress: Record<string, unknown>}[];
  expect(newAddress).toMatchObject({...expected, postTown: 'London', postcode: 'SE1 2QL', setDefaultAddress: false});
  expect('umprn' in newAddress).toBe(!line1);
  expect('latitude' in newAddress).toBe(!line1);
});

test.each([
  ['twice', ['Flat 2']],
  ['again after another', ['Flat 2', 'Flat 1']],
])('a found address that is tapped %s shows once its last look-up is answered', async (_, earlierTaps) => {
  const LOOK_UP = 'GET /addresses/umprn/:umprn';
  const {app} = await openAddresses();
  await press('Use a different address');
  fireEvent.changeText(screen.getByTestId('delivery-address-modal-text-input'), 'Tooley');
  const address = await screen.findByText('Flat 2');
  for (const line1 of earlierTaps) {
    pharmacy.next(LOOK_UP, {});
    fireEvent.press(screen.getByText(line1));
  }
  const answer = pharmacy.hold(LOOK_UP);
  fireEvent.press(address);
  await waitFor(() => expect(pharmacy.received(LOOK_UP)).toHaveLength(earlierTaps.length + 1));
  // Whatever was asked for before has been answered.
  await act(() => app.now.stores.addresses.autoComplete('nowhere'));
  answer();
  expect(await screen.findByTestId('address-line-1')).toHaveProp('value', 'Flat 2, 20 Tooley Street');
});

test('a typed address needs a postcode that exists, and stays on offer after another was chosen', async () => {
  await openAddresses();
  await press('Use a different address');
  fireEvent.changeText(screen.getByTestId('delivery-address-modal-text-input'), 'nowhere');
  await press('Enter address manually');
  fireEvent.changeText(screen.getByTestId('address-line-1'), '7 New Road');
  fireEvent.changeText(screen.getByTestId('address-post-town'), 'Leeds');
  fireEvent.changeText(screen.getByTestId('address-postcode'), 'LS1');
  const readAloud = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mockClear();
  for (const refusals of [1, 2]) {
    await press('Use this address');
    await waitFor(() => expect(readAloud).toHaveBeenCalledTimes(refusals));
  }
  screen.getByText('Please enter a valid UK postcode');
  // Keyboards leave a blank behind a word that they have completed.
  fireEvent.changeText(screen.getByTestId('address-postcode'), 'ls1 4ap ');
  await press('Use this address');
  await screen.findByText('7 New Road, Leeds, ls1 4ap');
  pressContinue();
  await screen.findByText('Standard delivery');
  fireEvent.press(screen.getByTestId('edit-btn'));
  await press('Next door');
  expect(screen.getAllByText(/^7 New Road, /)).toHaveLength(1);
});

test('a timeslot that has expired is told in the sheet, where the patient chooses again', async () => {
  await openSheet();
  pharmacy.next(CONFIRM, {status: 409, body: {error: 'TIMESLOT_EXPIRED'}});
  await press('Confirm delivery');
  await screen.findByText(/^Sorry, your selected timeslot has now expired/);
  await press('Confirm delivery');
  await screen.findByText('Review and pay');
  expect(sent(CONFIRM)).toHaveLength(2);
});

test.each([
  ['was paid for', OrderState.Ordered, 'Details'],
  ['was cancelled', OrderState.CancelledVisible, 'Details'],
  ['is ready after all', OrderState.ReadyToOrder, 'ReviewOrder'],
])('an order that %s meanwhile shows as it stands', async (_, state, shown) => {
  const {order} = await openSheet();
  const refusal = {error: 'NOT_IN_ORDERABLE_STATE', errorDetail: 'Order state is not ready to order: 1'};
  pharmacy.next(CONFIRM, {status: 409, body: refusal});
  order.state = state;
  await press('Confirm delivery');
  await seeRoute(shown);
  expect(screen.queryByText('Schedule delivery')).toBeNull();
  expect(screen.queryAllByText(/^Error confirming delivery option/)).toHaveLength(shown === 'Details' ? 0 : 1);
});

test('an order that was paid for meanwhile is sent nowhere else, and shows', async () => {
  const {order} = await openAddresses();
  order.state = OrderState.Ordered;
  await press('Next door');
  pressContinue();
  await seeRoute('Details');
});

describe('a request to cancel', () => {
  const CANCEL = 'POST /checkout/:id/cancel';

  async function requestCancellation() {
    const {order} = await openCheckout('regular');
    await press('Items incorrect?');
    await press('Start cancellation request');
    await openList('cancellation-dropdown');
    await press('It takes too long');
    return order;
  }

  test('leads to the orders, also when the answer is lost', async () => {
    const order = await requestCancellation();
    pharmacy.next(CANCEL, {answerLost: true});
    await press('Confirm cancellation request');
    await seeRoute('OrdersMain');
    expect(order.state).toBe(OrderState.CancellationRequested);
    expect(sent(CANCEL)).toEqual([{reasonId: 'too-slow'}]);
  });

  test('stays as it was when it fails', async () => {
    await requestCancellation();
    pharmacy.next(CANCEL, {status: 500});
    await press('Confirm cancellation request');
    await screen.findByText("Cancellation couldn't be requested. Please try again");
    await press('Confirm cancellation request');
    await seeRoute('OrdersMain');
  });

  test('shows an order that was paid for meanwhile', async () => {
    const order = await requestCancellation();
    pharmacy.next(CANCEL, {status: 409});
    order.state = OrderState.Ordered;
    await press('Confirm cancellation request');
    await seeRoute('Details');
  });
});
