import {faults} from '../testing';
import {validateAuthorization} from './authorization';

const payment = {id: 'pay_1', amount: 990, amountRefunded: 0, type: 'Card'};
const worldpay = {
  ...payment,
  processor: 'Worldpay',
  state: 'SETTLED',
  name: 'A Patient',
  cardSchemeName: 'VISA',
  cardType: 'DEBIT',
};
const checkoutDotCom = {
  ...payment,
  processor: 'CheckoutDotCom',
  state: 'CAPTURED',
  reference: 'order',
  stateHistory: [{state: 'AUTHORIZED', updatedAt: '2024-03-01T09:00:00Z'}],
};

test.each<[string, object, string[]]>([
  ['Worldpay', worldpay, []],
  ['Checkout.com', checkoutDotCom, []],
  [
    'Checkout.com in a state of Worldpay',
    {...checkoutDotCom, state: 'SETTLED', reference: undefined},
    ['state EXPECTED_VALUE', 'reference EXPECTED_STRING'],
  ],
  ['nobody', {...worldpay, processor: undefined}, ['processor EXPECTED_VALUE']],
])('a payment through %s is checked by that processor’s record', (_processor, authorization, expected) => {
  expect(faults(validateAuthorization, authorization, {parse: true})).toEqual(expected);
});
