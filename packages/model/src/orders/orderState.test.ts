import {
  isOrderInCheckout,
  isOrderPaidFor,
  isOrderPaidForOrCancelled,
  nextOrderState,
  validOrderStates,
} from './orderState';

const groups = (state: string) => [
  ...(isOrderInCheckout(state) ? ['in checkout'] : []),
  ...(isOrderPaidFor(state) ? ['paid for'] : []),
  ...(isOrderPaidForOrCancelled(state) ? ['paid for or cancelled'] : []),
];

const paid = ['paid for', 'paid for or cancelled'];

// Every state with the one that follows it by itself where each of the pharmacy's steps is in use, and its groups.
const life: [string, string | undefined, string[]][] = [
  ['on_hold', 'ready_to_order', []],
  ['ready_to_order', undefined, ['in checkout']],
  ['ordered', 'assembly', paid],
  ['assembly', 'dispensed', paid],
  ['dispensed', 'final_clinical_check', paid],
  ['final_clinical_check', 'to_be_packed', paid],
  ['to_be_packed', 'packed', paid],
  ['packed', 'collected', paid],
  ['collected', 'delivered', paid],
  ['delivered', undefined, paid],
  ['cancellation_requested', 'cancelled_visible', ['in checkout', 'paid for or cancelled']],
  ['cancelled_visible', undefined, ['paid for or cancelled']],
  ['cancelled_hidden', undefined, ['paid for or cancelled']],
  ['delivery_returned', 'ready_to_redeliver', ['paid for or cancelled']],
  ['ready_to_redeliver', undefined, ['in checkout', 'paid for or cancelled']],
  ['refunded', undefined, ['paid for or cancelled']],
  ['order_combined', undefined, []],
];

test('the table knows every state, in order', () => {
  expect(life.map(([state]) => state)).toEqual(validOrderStates);
});

test.each([...life, ['no state', undefined, []], ['constructor', undefined, []]])(
  '%s is followed by %s and counts as %j',
  (orderState, next, itsGroups) => {
    expect(nextOrderState({orderState, isFinalClinicalCheckEnabled: true, toBePackedEnabled: true})).toBe(next);
    expect(groups(orderState)).toEqual(itsGroups);
  },
);

test.each([
  {orderState: 'dispensed', toBePackedEnabled: true, next: 'to_be_packed'},
  {orderState: 'dispensed', toBePackedEnabled: false, next: 'packed'},
  {orderState: 'dispensed', isFinalClinicalCheckEnabled: true, toBePackedEnabled: false, next: 'final_clinical_check'},
  {orderState: 'final_clinical_check', toBePackedEnabled: true, next: 'to_be_packed'},
  {orderState: 'final_clinical_check', isFinalClinicalCheckEnabled: true, toBePackedEnabled: false, next: 'packed'},
  {orderState: 'ordered', toBePackedEnabled: false, next: 'assembly'},
])('a pharmacy skips the steps it does not use: $orderState, then $next', ({next, ...order}) => {
  expect(nextOrderState(order)).toBe(next);
});
