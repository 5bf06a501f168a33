import {OrderState, singleElement} from '@kelvo/model';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {hurryTenSeconds} from '../../../testing/hurry';
import {newCard} from '../../../testing/newCard';
import {openCheckout, seeRoute} from '../../../testing/openCheckout';
import {pharmacy} from '../../../testing/pharmacy';
import {deviceStandIn} from '../../platform/device';
import {phoneScreen} from '../../platform/phoneScreen';
import {walletStandIn} from '../../platform/wallet';
import {appNavigation, goTo} from '../../state/navigation/navigation';

const CONFIRM = 'POST /checkout/:id/confirm-order';
const BANK_SAYS_YES = 'POST /dev/3ds/:person/:order';
const confirmations = () => pharmacy.received(CONFIRM).length;

/** Opens the last step for the person's order that is ready. */
async function openPayStep(person: string) {
  const {app, order, dispatch} = await openCheckout(person);
  act(() => appNavigation.dispatch(goTo('CheckoutV3', {screen: 'Delivery'})));
  act(() => appNavigation.dispatch(goTo('CheckoutV3', {screen: 'Pay'})));
  await screen.findByText('Order total');
  return {app, order, dispatch};
}

const press = async (text: string | RegExp) => fireEvent.press(await screen.findByText(text));

interface Way {
  person: string;
  /** Up to the press that pays. */
  choose(pay: Pick<Awaited<ReturnType<typeof openPayStep>>, 'dispatch'>, asks3ds?: boolean): Promise<void> | void;
  button: string;
  /** After each press, the wallet's own question. */
  confirm?(asks3ds?: boolean): Promise<void>;
  failure: string;
}

const toast = 'Failed to confirm order. Please try again';
const ways: Record<string, Way> = {
  'nothing to pay': {person: 'pays-nothing', choose() {}, button: 'cko-continue-btn', failure: toast},
  'a new card': {
    person: 'regular',
    choose: ({dispatch}, asks3ds) =>
      dispatch({
        type: 'SET_PAYMENT_CARD',
        payload: {newCard: {...newCard, token: asks3ds ? 'asks-3ds' : 'pays'}},
      }),
    button: 'cko-continue-btn',
    failure: toast,
  },
  'a saved card': {
    person: 'regular',
    async choose(_, asks3ds) {
      await press(asks3ds ? 'Mastercard ending in 5454' : 'Visa ending in 4242');
      await press('Place order');
      fireEvent.changeText(await screen.findByTestId('enter-cvv-input'), '123');
    },
    button: 'confirm-payment-button',
    failure: toast,
  },
  'a wallet': {
    person: 'regular',
    choose() {},
    button: 'wallet-row',
    async confirm(asks3ds) {
      await waitFor(() => expect(phoneScreen.words()).toHaveLength(1));
      act(() => phoneScreen.press(asks3ds ? 'Pay, and the bank asks' : 'Pay'));
    },
    failure: 'An error occurred while processing your payment. Please try again.',
  },
};

async function payTwice({button, confirm}: Way, asks3ds?: boolean) {
  const pay = await screen.findByTestId(button);
  fireEvent.press(pay);
  fireEvent.press(pay);
  await confirm?.(asks3ds);
}

beforeEach(() => {
  phoneScreen.clear();
  walletStandIn.outcomes = [];
  deviceStandIn.platform = undefined;
  jest.spyOn(console, 'error').mockImplementation();
});

describe.each(Object.entries(ways))('with %s', (name, way) => {
  test('a double tap pays once, and the order shows', async () => {
    const pay = await openPayStep(way.person);
    await way.choose(pay);
    await payTwice(way);
    await screen.findByTestId('full-order-details');
    expect(confirmations()).toBe(1);
    expect(pay.order.state).toBe('ordered');
    if (name === 'a wallet') expect(walletStandIn.outcomes).toEqual(['success']);
  });

  test.each<[string, Parameters<typeof pharmacy.next>[1]]>([
    ['a refusal', {status: 402}],
    ['no answer', {offline: true}],
  ])('after %s the patient is told, and may try again', async (_, incident) => {
    const pay = await openPayStep(way.person);
    await way.choose(pay);
    pharmacy.next(CONFIRM, incident);
    await hurryTenSeconds(async () => {
      await payTwice(way);
      await screen.findByText(way.failure);
    });
    expect(pay.order.state).toBe('ready_to_order');
    if (name === 'a wallet') expect(walletStandIn.outcomes).toEqual(['fail']);

    await way.choose(pay);
    await payTwice(way);
    await screen.findByTestId('full-order-details');
    expect(confirmations()).toBe(2);
  });

  test.each<[string, Parameters<typeof pharmacy.next>[1]]>([
    ['a lost answer', {answerLost: true}],
    ['a connection that breaks two seconds before the charge', {carriedOutAfter: 2000}],
    ['a gateway that gives up two seconds before the charge', {carriedOutAfter: 2000, status: 504}],
    ['an answer without the bank, two seconds before', {carriedOutAfter: 2000, status: 200, body: singleElement({})}],
  ])('after %s the placed order shows', async (_, incident) => {
    const pay = await openPayStep(way.person);
    await way.choose(pay);
    pharmacy.next(CONFIRM, incident);
    await payTwice(way);
    await screen.findByTestId('full-order-details');
    expect(confirmations()).toBe(1);
    expect(pay.order.attempts).toHaveLength(1);
  });
});

test.each<[string, string, Parameters<typeof pharmacy.next>[1]]>([
  ['is asked for again', 'the payment is refused', {status: 402}],
  ['stays chosen', 'the order is refused', {status: 409, body: {error: 'NOT_IN_ORDERABLE_STATE'}}],
  ['stays chosen', 'the pharmacy fails', {status: 503}],
  ['stays chosen', 'there is no answer', {offline: true}],
])('a new card %s when %s', async (outcome, _, incident) => {
  const {dispatch} = await openPayStep('regular');
  dispatch({type: 'SET_PAYMENT_CARD', payload: {newCard}});
  pharmacy.next(CONFIRM, incident);
  await hurryTenSeconds(async () => {
    await press('Place order');
    await screen.findByText(toast);
  });
  const isChosen = outcome === 'stays chosen';
  expect(screen.queryAllByText(/^Visa ending in 4242/)).toHaveLength(isChosen ? 2 : 1);
  await waitFor(() => expect(screen.getByTestId('cko-continue-btn').props.accessibilityState.disabled).toBe(!isChosen));
});

test.each<[string, string, Parameters<typeof pharmacy.next>[1]]>([
  ['the pharmacy fails', CONFIRM, {status: 503}],
  ['the connection breaks before anything is charged', 'POST /orders/convertApplePay', {offline: true}],
])('when %s the patient is told at once', async (_, request, incident) => {
  await openPayStep('regular');
  const reads = pharmacy.received('GET /orders/:id').length;
  pharmacy.next(request, incident);
  await payTwice(ways['a wallet']);
  await screen.findByText(ways['a wallet'].failure);
  expect(pharmacy.received('GET /orders/:id')).toHaveLength(reads + 1);
});

test('an answer that says nothing of the order has not placed it', async () => {
  const {order} = await openPayStep('pays-nothing');
  pharmacy.next(CONFIRM, {status: 200, body: {status: 200}});
  await hurryTenSeconds(async () => {
    await press('Place order');
    await screen.findByText(toast);
  });
  await press('Place order');
  await waitFor(() => expect(order.state).toBe('ordered'));
});

test('an order that was paid for and is still offered for payment is not paid for again', async () => {
  const {order} = await openPayStep('pays-nothing');
  pharmacy.next(CONFIRM, {status: 200, body: singleElement({orderResult3ds: {}})});
  await hurryTenSeconds(async () => {
    await press('Place order');
    await seeRoute('Details');
  });
  act(() => appNavigation.dispatch(goTo('CheckoutV3', {screen: 'Pay'})));
  order.state = OrderState.Ordered;
  await press('Place order');
  await screen.findByTestId('full-order-details');
  expect(confirmations()).toBe(1);
});

test('a wallet that answers after a sign-out pays nothing', async () => {
  const {app} = await openPayStep('regular');
  fireEvent.press(await screen.findByTestId('wallet-row'));
  await act(() => app.now.signOut());
  await ways['a wallet'].confirm?.();
  await waitFor(() => expect(walletStandIn.outcomes).toEqual(['fail']));
  expect(pharmacy.received('POST /orders/convertApplePay')).toEqual([]);
});

test('nobody pays before they have agreed to the terms of who prescribed', async () => {
  const {order, dispatch} = await openPayStep('private');
  dispatch({type: 'SET_PAYMENT_CARD', payload: {newCard}});
  fireEvent.press(await screen.findByTestId('wallet-row'));
  fireEvent.press(screen.getByTestId('cko-continue-btn'));
  expect([phoneScreen.words(), confirmations()]).toEqual([[], 0]);

  fireEvent.press(screen.getByTestId('terms-and-conditions-checkbox'));
  fireEvent.press(screen.getByTestId('cko-continue-btn'));
  await waitFor(() => expect(order.state).toBe('ordered'));
});

test('nobody pays an amount that they may not have seen', async () => {
  const summary = 'GET /checkout/:id/summary';
  const {dispatch} = await openCheckout('regular');
  // A query fails after four tries.
  for (let tries = 0; tries < 4; tries++) pharmacy.next(summary, {status: 500});
  act(() => appNavigation.dispatch(goTo('CheckoutV3', {screen: 'Pay'})));
  dispatch({type: 'SET_PAYMENT_CARD', payload: {newCard}});
  await screen.findByText('Something went wrong');
  fireEvent.press(screen.getByTestId('cko-continue-btn'));
  expect(confirmations()).toBe(0);
  await press('Try again');
  await screen.findByText('Order total');
});

test('nobody pays with a card that they have deleted', async () => {
  await openPayStep('regular');
  const answer = pharmacy.hold('DELETE /card/:id');
  await press('Visa ending in 4242');
  fireEvent.press(screen.getByTestId('delete-saved-card'));
  fireEvent.press(await screen.findByTestId('confirm-delete-card'));
  await press('Visa ending in 4242');
  expect(screen.getByTestId('cko-continue-btn')).toBeEnabled();
  answer();
  await waitFor(() => expect(screen.getByTestId('cko-continue-btn')).toBeDisabled());
});

test('an Android phone pays with Google Pay', async () => {
  deviceStandIn.platform = 'android';
  const {order} = await openPayStep('regular');
  await screen.findByText('Google Pay');
  fireEvent.press(screen.getByTestId('wallet-row'));
  await ways['a wallet'].confirm?.();
  await waitFor(() => expect(order.state).toBe('ordered'));
  expect(pharmacy.received('POST /orders/convertGooglePay')).toHaveLength(1);
});

test.each(Object.entries(ways).slice(1))('with %s an expired timeslot leads back to the options', async (_, way) => {
  const pay = await openPayStep(way.person);
  await way.choose(pay);
  pharmacy.next(CONFIRM, {status: 409, body: {error: 'TIMESLOT_EXPIRED'}});
  const reads = pharmacy.received('GET /orders/:id').length;
  await payTwice(way);
  await press('View delivery options');
  await waitFor(() => expect(screen.getByTestId('checkout-container-header')).toHaveTextContent('Delivery'));
  expect(pharmacy.received('GET /orders/:id')).toHaveLength(reads);
});

test('whoever is elsewhere when the bank asks finds its page on their return', async () => {
  const {order, dispatch} = await openPayStep('regular');
  ways['a new card'].choose({dispatch}, true);
  const answer = pharmacy.hold(CONFIRM);
  fireEvent.press(await screen.findByText('Place order'));
  await waitFor(() => expect(confirmations()).toBe(1));
  act(() => appNavigation.dispatch(goTo('More', {screen: 'Support'})));
  answer();
  await screen.findByText('Is it you who pays?', {includeHiddenElements: true});
  await seeRoute('Support');
  act(() => appNavigation.goBack());
  await press('Yes, pay');
  await press('Back to the pharmacy');
  await screen.findByTestId('full-order-details');
  expect(order.attempts).toHaveLength(1);
});

const leavePage = () => act(() => appNavigation.goBack());

test('whoever signs in while the order of the patient before is being read hears nothing of it', async () => {
  const {app, dispatch} = await openPayStep('regular');
  ways['a new card'].choose({dispatch}, true);
  await press('Place order');
  await screen.findByText('Is it you who pays?');
  const reads = pharmacy.received('GET /orders/:id').length;
  pharmacy.hold('GET /orders/:id');
  await hurryTenSeconds(async () => {
    leavePage();
    await waitFor(() => expect(pharmacy.received('GET /orders/:id')).toHaveLength(reads + 1));
    await act(() => app.now.signOut());
    await app.signIn('newcomer');
    await act(() => new Promise(resolve => setTimeout(resolve, 10_000)));
  });
  expect(screen.queryByText(toast)).toBeNull();
});

describe.each(Object.entries(ways).slice(1))('when the bank checks a payment with %s', (_, way) => {
  async function openBankPage() {
    const pay = await openPayStep(way.person);
    await way.choose(pay, true);
    await payTwice(way, true);
    await screen.findByText('Is it you who pays?');
    return pay;
  }

  test('a yes places the order', async () => {
    const {order} = await openBankPage();
    await press('Yes, pay');
    await press('Back to the pharmacy');
    await screen.findByTestId('full-order-details');
    expect(order.attempts).toHaveLength(1);
  });

  test('a yes places the order also when the pharmacy hears of it two seconds later', async () => {
    const {order} = await openBankPage();
    pharmacy.next(BANK_SAYS_YES, {delay: 2000});
    await press('Yes, pay');
    await press('Back to the pharmacy');
    await screen.findByTestId('full-order-details');
    expect(order.attempts).toHaveLength(1);
  });

  test('of a yes that the pharmacy never hears of the patient is told, and the next try asks first', async () => {
    const {order, dispatch} = await openBankPage();
    pharmacy.next(BANK_SAYS_YES, {offline: true});
    await press('Yes, pay');
    await hurryTenSeconds(async () => {
      await press('Back to the pharmacy');
      await screen.findByText(ways['a wallet'].failure);
    });
    expect(order.state).toBe('ready_to_order');

    await pharmacy.answer(pharmacy.received(BANK_SAYS_YES)[0]);
    await way.choose({dispatch}, true);
    fireEvent.press(await screen.findByTestId(way.button));
    await screen.findByTestId('full-order-details');
    expect(confirmations()).toBe(1);
  });

  test('a no is told with its reason; a saved card stays chosen, a new one is asked for again', async () => {
    const {order} = await openBankPage();
    await press('No');
    await screen.findByText(/\[Code: 20005\] - Declined - Do not honour/);
    expect(screen.queryAllByRole('radio', {checked: true})).toHaveLength(way === ways['a saved card'] ? 1 : 0);
    expect(order.state).toBe('ready_to_order');
  });

  test('whoever leaves the page is told that nothing was paid, and back at the delivery', async () => {
    await openBankPage();
    leavePage();
    await screen.findByText(toast);
    expect(screen.getByTestId('checkout-container-header')).toHaveTextContent('Delivery');
  });

  test('whoever leaves the page after a yes sees the placed order', async () => {
    const {order} = await openBankPage();
    await press('Yes, pay');
    await screen.findByText('Back to the pharmacy');
    leavePage();
    await screen.findByTestId('full-order-details');
    expect(order.attempts).toHaveLength(1);
  });

  test('a yes that comes later keeps the next try from paying again', async () => {
    const {dispatch} = await openBankPage();
    const page = pharmacy.received('GET /dev/3ds/:person/:order')[0];
    leavePage();
    await screen.findByText(toast);
    await pharmacy.answer({...page, path: `${page.path}/approve`});
    act(() => appNavigation.dispatch(goTo('CheckoutV3', {screen: 'Pay'})));
    await way.choose({dispatch}, true);
    fireEvent.press(await screen.findByTestId(way.button));
    await screen.findByTestId('full-order-details');
    expect(confirmations()).toBe(1);
  });

  test("a yes that comes while a wallet's sheet stands open keeps the wallet from paying again", async () => {
    await openBankPage();
    const page = pharmacy.received('GET /dev/3ds/:person/:order')[0];
    leavePage();
    await screen.findByText(toast);
    act(() => appNavigation.dispatch(goTo('CheckoutV3', {screen: 'Pay'})));
    fireEvent.press(await screen.findByTestId('wallet-row'));
    await waitFor(() => expect(phoneScreen.words()).toHaveLength(1));
    await pharmacy.answer({...page, path: `${page.path}/approve`});
    await ways['a wallet'].confirm?.();
    await screen.findByTestId('full-order-details');
    expect(confirmations()).toBe(1);
  });

  test('the next patient hears nothing of it', async () => {
    const {app} = await openBankPage();
    await act(() => app.now.signOut());
    const reads = pharmacy.received('GET /orders/:id').length;
    await app.signIn('newcomer');
    expect(pharmacy.received('GET /orders/:id')).toHaveLength(reads);
    expect(screen.queryByText(toast)).toBeNull();
  });
});
