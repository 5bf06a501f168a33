import {FeatureFlags} from '@kelvo/feature-flags';
import {OrderState, PaymentWalletType} from '@kelvo/model';
import {act, fireEvent, renderHook, screen, waitFor, within} from '@testing-library/react-native';
import type {GestureResponderEvent} from 'react-native';
import {hurryTenSeconds} from '../../../testing/hurry';
import {openOlderCheckout, orderOf, seeRoute} from '../../../testing/openCheckout';
import {pharmacy} from '../../../testing/pharmacy';
import {deviceStandIn} from '../../platform/device';
import {phoneScreen} from '../../platform/phoneScreen';
import {walletStandIn} from '../../platform/wallet';
import {useDoubleTapGuard} from '../../state/navigation/doubleTap';
import {appNavigation, goTo} from '../../state/navigation/navigation';

const COMMIT = 'POST /orders/:id/checkout/commit';
const BANK_SAYS_YES = 'POST /dev/3ds/:person/:order';
const commits = () => pharmacy.received(COMMIT).length;
const FAILURE = 'Something went wrong, please try again.';

type Part = ReturnType<typeof screen.getByTestId>;

// Without a result: the wallet's button would be waited for, which waits for the phone.
async function press(testID: string) {
  fireEvent.press(await screen.findByTestId(testID));
}
const type = async (testID: string, text: string) => {
  const field = await screen.findByTestId(testID);
  fireEvent.changeText(field, text);
  fireEvent(field, 'blur');
};
const open = (screen: 'DeliveryMethod' | 'EnterPayment') =>
  act(() => appNavigation.dispatch(goTo('Checkout', {screen})));

const pressText = async (text: string) => fireEvent.press(await screen.findByText(text));

async function sendBy(option: string) {
  open('DeliveryMethod');
  await pressText(option);
  await press('delivery-method-continue-button');
}

/** Gives the timeslot: the last one of the first day. */
async function sendByCourier(): Promise<string> {
  await sendBy('Preferred day delivery');
  await press('timeslot-picker');
  const slot = screen.getAllByRole('radio').at(-1) as Part;
  const {testID} = slot.props;
  fireEvent.press(slot);
  await waitFor(() => expect(screen.getByTestId('realtime-confirm-timeslot-button')).toBeEnabled());
  await press('realtime-confirm-timeslot-button');
  await seeRoute('EnterPayment');
  return testID;
}

/** What the card's issuer does. */
type Issuer = 'pays' | 'asks' | 'declines';

interface Way {
  platform?: 'ios' | 'android';
  choose(issuer: Issuer): Promise<void>;
}

const wallet = (platform: 'ios' | 'android', button: string): Way => ({
  platform,
  async choose(issuer) {
    open('EnterPayment');
    await press(button);
    await waitFor(() => expect(phoneScreen.words()).toHaveLength(1));
    const answers = {pays: 'Pay', asks: 'Pay, and the bank asks', declines: 'Pay with a card that is declined'};
    act(() => phoneScreen.press(answers[issuer]));
    await screen.findByTestId('confirm-order');
  },
});

const ways: Record<string, Way> = {
  'a new card': {
    async choose(issuer) {
      open('EnterPayment');
      if (!screen.queryByTestId('enter-new-card')) await press('use-a-different-card-button');
      await type('cardholder-name', 'Amara Okafor');
      await type('card-number-frames', `4000 0000 0000 ${{pays: '4242', asks: '3220', declines: '0002'}[issuer]}`);
      await type('card-expiry-date-frames', '0640');
      await type('cvv-frames', '123');
      await press('enter-payment-submit-button');
      await screen.findByTestId('confirm-order');
    },
  },
  'a saved card': {
    async choose(issuer) {
      open('EnterPayment');
      const id = {pays: 'card-pays', asks: 'card-asks-3ds', declines: 'card-declined-though-valid'}[issuer];
      fireEvent.press(await screen.findByTestId(new RegExp(`^saved-card-${id}(-selected)?$`)));
      await type('cvv-input', '123');
      await press('use-saved-card-button');
      await screen.findByTestId('confirm-order');
    },
  },
  'Apple Pay': wallet('ios', 'apple-pay-button'),
  'Google Pay': wallet('android', 'google-pay-button'),
  'nothing to pay': {
    async choose() {
      await sendBy('Standard delivery');
      await press('postal-confirm-delivery-confirm-button');
      await screen.findByText('Place order');
    },
  },
};
const payable = Object.keys(ways).slice(0, -1);

const wordsOf = ({props, children}: Part): string =>
  [props['aria-label'], ...children.map((child: Part | string) => (typeof child === 'string' ? child : wordsOf(child)))]
    .filter(Boolean)
    .join(' ');

const wallets: Partial<Record<string, string>> = {
  [PaymentWalletType.ApplePay]: 'Purchase with Apple Pay',
  [PaymentWalletType.GooglePay]: 'Google Pay',
};

beforeEach(() => {
  phoneScreen.clear();
  walletStandIn.outcomes = [];
  pharmacy.records.flags = {[FeatureFlags.GooglePay]: true};
  jest.spyOn(console, 'error').mockImplementation();
  pharmacy.person('regular').promotions = [];
});

async function openSummary(name: string, issuer: Issuer = 'pays', state: OrderState = OrderState.ReadyToOrder) {
  const {platform, choose} = ways[name];
  deviceStandIn.platform = platform;
  const isFree = !payable.includes(name);
  const person = isFree ? 'pays-nothing' : 'regular';
  const {app, order} = await openOlderCheckout(person, orderOf(person, state));
  const timeslotId = isFree ? undefined : await sendByCourier();
  await choose(issuer);
  let summary = '';

  async function confirmTwice() {
    const button = await screen.findByTestId('confirm-order-confirm-button');
    summary = wordsOf(screen.getByTestId('confirm-order'));
    fireEvent.press(button);
    fireEvent.press(button);
  }

  /** Paid for once, and as the patient has read: where it goes, when, what it costs and who pays. */
  async function seeOrderPlaced() {
    const details = wordsOf(await screen.findByTestId('full-order-details'));
    expect(order.attempts).toHaveLength(1);
    expect(summary).toContain(order.attempts[0].addressObject?.line1);
    expect(order.timeslotId).toBe(timeslotId);
    expect(summary).toContain(/Total cost \S+/.exec(details)?.[0]);
    const {walletType = '', lastFourDigits} = order.paidWith ?? {};
    if (!isFree) expect(summary).toContain(wallets[walletType] ?? `•••• ${lastFourDigits}`);
  }

  return {app, order, choose, confirmTwice, seeOrderPlaced};
}

describe.each(Object.keys(ways))('with %s', name => {
  test('a double tap pays once, and the order shows', async () => {
    const {confirmTwice, seeOrderPlaced} = await openSummary(name);
    await confirmTwice();
    await seeOrderPlaced();
    expect(commits()).toBe(1);
  });

  test('after no answer the patient is told, and may try again', async () => {
    const {order, confirmTwice, seeOrderPlaced} = await openSummary(name);
    pharmacy.next(COMMIT, {offline: true});
    await hurryTenSeconds(async () => {
      await confirmTwice();
      await screen.findByText(FAILURE);
    });
    expect(order.attempts).toEqual([]);
    await confirmTwice();
    await seeOrderPlaced();
  });

  test.each([
    ['a lost answer', {answerLost: true}],
    ['a connection that breaks two seconds before the charge', {carriedOutAfter: 2000}],
    ['a gateway that gives up two seconds before the charge', {carriedOutAfter: 2000, status: 502}],
  ])('after %s the placed order shows', async (_, incident) => {
    const {confirmTwice, seeOrderPlaced} = await openSummary(name);
    pharmacy.next(COMMIT, incident);
    await confirmTwice();
    await seeOrderPlaced();
    expect(commits()).toBe(1);
  });

  test('of an order that was amended meanwhile the new summary shows first', async () => {
    const {order, confirmTwice, seeOrderPlaced} = await openSummary(name);
    order.version += 1;
    order.address = pharmacy.records.addresses[1];
    order.items = [...order.items, {...order.items[0], id: 'added', description: 'Added by the GP'}];
    await confirmTwice();
    await screen.findByText(FAILURE);
    screen.getByText('Added by the GP');
    expect(order.attempts).toEqual([]);
    await confirmTwice();
    await seeOrderPlaced();
  });
});

test('whoever taps again just as a slow card leads to the summary has not paid yet', async () => {
  const {result: guard} = renderHook(useDoubleTapGuard);
  const takesTap = (timestamp: number) =>
    guard.current({nativeEvent: {timestamp, pageX: 0, pageY: 0}} as GestureResponderEvent);
  await openOlderCheckout('regular');
  open('EnterPayment');
  await screen.findByTestId('enter-payment');
  takesTap(0);
  const tappedAt = Date.now();
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => tappedAt + 3000);
  await ways['a new card'].choose('pays');
  clock.mockRestore();
  expect([3500, 4600].map(takesTap)).toEqual([true, false]);
});

test('an order that is accepted two seconds before the charge shows as placed', async () => {
  const {confirmTwice, seeOrderPlaced} = await openSummary('a saved card');
  pharmacy.next(COMMIT, {carriedOutAfter: 2000, status: 200, body: {data: {}}});
  await confirmTwice();
  await seeOrderPlaced();
});

test.each([OrderState.ReadyToOrder, OrderState.ReadyToRedeliver])(
  'a delivery of an order that is %s is paid for only at a price that the summary has shown',
  async state => {
    const {order, confirmTwice} = await openSummary('a saved card', 'pays', state);
    const delivered = order.attempts.length;
    for (const option of pharmacy.records.deliveryOptions) option.standardCost = 1299;
    await confirmTwice();
    await screen.findByText(FAILURE);
    expect(order.attempts).toHaveLength(delivered);
    const summary = within(screen.getByTestId('confirm-order'));
    expect(summary.getAllByText('£12.99')).toBeTruthy();
    expect(summary.queryByText('£6.95')).toBeNull();
    await confirmTwice();
    await screen.findByTestId('full-order-details');
    expect(order.attempts.at(-1)?.cost).toBe(1299);
  },
);

test.each(payable)('with %s declined the patient is told and chooses again', async name => {
  const {order, choose, confirmTwice, seeOrderPlaced} = await openSummary(name, 'declines');
  await confirmTwice();
  await screen.findByText(FAILURE);
  await seeRoute('EnterPayment');
  expect(order.attempts).toEqual([]);
  await choose('pays');
  await confirmTwice();
  await seeOrderPlaced();
});

describe.each(payable)('when the bank checks a payment with %s', name => {
  async function openBankPage() {
    const summary = await openSummary(name, 'asks');
    await summary.confirmTwice();
    await screen.findByText('Is it you who pays?');
    return summary;
  }

  test('a yes places the order', async () => {
    const {seeOrderPlaced} = await openBankPage();
    await pressText('Yes, pay');
    await pressText('Back to the pharmacy');
    await seeOrderPlaced();
  });

  test('a yes places the order also when the pharmacy hears of it two seconds later', async () => {
    const {seeOrderPlaced} = await openBankPage();
    pharmacy.next(BANK_SAYS_YES, {delay: 2000});
    await pressText('Yes, pay');
    await pressText('Back to the pharmacy');
    await seeOrderPlaced();
  });

  test('of a yes that the pharmacy never hears of the patient is told, and the next try asks first', async () => {
    const {choose, confirmTwice, seeOrderPlaced} = await openBankPage();
    pharmacy.next(BANK_SAYS_YES, {offline: true});
    await pressText('Yes, pay');
    await hurryTenSeconds(async () => {
      await pressText('Back to the pharmacy');
      await screen.findByText(FAILURE);
    });
    await seeRoute('EnterPayment');

    await choose('asks');
    await pharmacy.answer(pharmacy.received(BANK_SAYS_YES)[0]);
    await confirmTwice();
    await seeOrderPlaced();
    expect(commits()).toBe(1);
  });

  test('a no is told with its reason where the patient chooses again', async () => {
    const {order} = await openBankPage();
    await pressText('No');
    await screen.findByText(/\[Code: 20005\] - Declined - Do not honour/);
    expect(appNavigation.getCurrentRoute()).toMatchObject({
      name: 'EnterPayment',
      params: {addDifferentCard: name === 'a new card'},
    });
    expect(order.attempts).toEqual([]);
  });

  test('whoever leaves the page is back at the summary; a yes that comes later pays once', async () => {
    const {confirmTwice, seeOrderPlaced} = await openBankPage();
    const page = pharmacy.received('GET /dev/3ds/:person/:order')[0];
    act(() => appNavigation.goBack());
    await screen.findByText(FAILURE);
    await pharmacy.answer({...page, path: `${page.path}/approve`});
    await confirmTwice();
    await seeOrderPlaced();
    expect(commits()).toBe(1);
  });
});

test('until the pharmacy has answered nothing else in the checkout reacts', async () => {
  const {confirmTwice} = await openSummary('a saved card');
  screen.getByTestId('change-payment-details');
  const answer = pharmacy.hold(COMMIT);
  await confirmTwice();
  await waitFor(() => expect(commits()).toBe(1));
  expect(screen.queryByTestId('change-payment-details')).toBeNull();
  // Of the step that shows, after those beneath it.
  for (const button of screen.getAllByLabelText(/navigate back|need help/).slice(-2)) fireEvent.press(button);
  act(() => appNavigation.goBack());
  expect(appNavigation.getCurrentRoute()?.name).toBe('ConfirmOrder');
  answer();
  await screen.findByTestId('full-order-details');
});

test('whoever has followed a notification meanwhile finds the placed order on their return', async () => {
  const {confirmTwice, seeOrderPlaced} = await openSummary('a saved card');
  const answer = pharmacy.hold(COMMIT);
  await confirmTwice();
  act(() => appNavigation.dispatch(goTo('More', {screen: 'Support'})));
  answer();
  await waitFor(() => expect(pharmacy.received('GET /orders/:id/checkout')).toHaveLength(2));
  await seeRoute('Support');
  act(() => appNavigation.goBack());
  await seeOrderPlaced();
});

test('whoever is told elsewhere that the delivery is gone chooses another one on their return', async () => {
  const {confirmTwice} = await openSummary('a saved card');
  const answer = pharmacy.hold(COMMIT);
  await confirmTwice();
  act(() => appNavigation.dispatch(goTo('More', {screen: 'Support'})));
  pharmacy.records.deliveryOptions = pharmacy.records.deliveryOptions.filter(({id}) => /tracked/.test(id));
  const reads = pharmacy.received('GET /orders/:id').length;
  answer();
  await waitFor(() => expect(pharmacy.received('GET /orders/:id')).toHaveLength(reads + 1));
  await act(() => new Promise(resolve => setTimeout(resolve, 100)));
  await seeRoute('Support');
  act(() => appNavigation.goBack());
  await seeRoute('DeliveryMethod');
});

test('whoever has opened another order meanwhile stays with that one', async () => {
  const {confirmTwice} = await openSummary('a saved card');
  const fail = pharmacy.hold(COMMIT, {status: 500});
  await confirmTwice();
  const open = pharmacy.hold('GET /orders/:id/checkout');
  const params = {id: 'regular-ready_to_redeliver'};
  act(() => appNavigation.dispatch(goTo('Checkout', {screen: 'ReviewItems', params})));
  fail();
  await screen.findByText(FAILURE);
  open();
  await screen.findByText(/^We’re sorry\. Our delivery partner/);
});

test.each([true, false])('feedback is asked for only where that is switched on: %s', async isOn => {
  pharmacy.records.flags = {[FeatureFlags.InAppReviews]: isOn};
  Object.assign(pharmacy.person('regular').customer ?? {}, {feedbackModalLastSeen: undefined});
  const {app, confirmTwice} = await openSummary('a saved card');
  await act(() => app.now.read.fetchOrders());
  await confirmTwice();
  await screen.findByTestId('full-order-details');
  expect(appNavigation.getCurrentRoute()?.params).toMatchObject({shouldShowFeedbackModal: isOn});
  expect(pharmacy.received('POST /customers/me/update-feedback-last-seen')).toHaveLength(isOn ? 1 : 0);
});

test('a check that failed without a reason leads back to the payment too', async () => {
  const {confirmTwice} = await openSummary('a saved card', 'asks');
  await confirmTwice();
  pharmacy.next('GET /orders/:id/cko-3ds-error', {status: 500});
  await pressText('No');
  await screen.findByText(FAILURE);
  await seeRoute('EnterPayment');
});
