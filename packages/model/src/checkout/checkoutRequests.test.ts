import type {Validator} from '@kelvo/validation';
import {validatePaymentInfo} from '../payments/paymentInfo';
import {faults} from '../testing';
import {validateSetDeliveryAddressRequest} from './checkoutDeliveryAddress';
import {validateConfirmOrderRequest} from './confirmOrder';
import {validateOrderCheckoutAddress, validateOrderCheckoutSettableDataModel} from './orderCheckout';
import {validatePayForOrder} from './payForOrder';

const paymentInfo = {token: ' tok_1 ', processor: 'CheckoutDotCom'};
const address = {line1: '1 The Mall', postTown: 'london', postcode: 'sw1a 1aa'};
const toPay = {
  id: 'order',
  orderItemIds: ['item'],
  orderState: 'ready_to_order',
  deliveryLine1: '1 The Mall',
  deliveryLine2: '',
  deliveryLine3: '',
  deliveryPostTown: 'London',
  deliveryPostcode: 'SW1A 1AA',
  deliveryOptionId: 'option',
};

test('a card token is taken as it came, and an address in capitals', () => {
  const parse = {options: {parse: true}};
  expect(validatePaymentInfo({value: {...paymentInfo, cvv: ''}, ...parse}).value).toEqual(paymentInfo);
  expect(validateOrderCheckoutAddress({value: {...address, hash: 'h', line2: null}, ...parse})).toEqual({
    value: {hash: 'h', line1: '1 The Mall', postTown: 'LONDON', postcode: 'SW1A 1AA'},
    errors: [],
  });
});

test.each<[string, Validator, unknown, string[]]>([
  ['a card', validatePaymentInfo, {...paymentInfo, cvv: '1234'}, []],
  ['a card with half a CVV', validatePaymentInfo, {...paymentInfo, cvv: '12'}, ['cvv STRING_TOO_SHORT']],
  ['a card with too long a CVV', validatePaymentInfo, {...paymentInfo, cvv: '12345'}, ['cvv STRING_TOO_LONG']],
  ['another processor', validatePaymentInfo, {...paymentInfo, processor: 'Bank'}, ['processor EXPECTED_VALUE']],
  ['an order without a cost', validateConfirmOrderRequest, {isTermsAndConditionAccepted: true}, []],
  [
    'an order with a faulty card',
    validateConfirmOrderRequest,
    {paymentInfo: {processor: 'CheckoutDotCom'}},
    ['paymentInfo.token EXPECTED_STRING'],
  ],
  [
    'an address without its first line',
    validateOrderCheckoutAddress,
    {...address, line1: ''},
    ['line1 STRING_TOO_SHORT'],
  ],
  [
    'a cancellation',
    validateOrderCheckoutSettableDataModel,
    {hash: 'h', selectedCancellationReasonId: 'reason', selectedCancellationReasonNote: ''},
    [],
  ],
  ['a checkout step without the hash', validateOrderCheckoutSettableDataModel, {}, ['hash EXPECTED_STRING']],
  ['an order to pay', validatePayForOrder, toPay, []],
  [
    'an order to pay with a line missing and an unknown state',
    validatePayForOrder,
    {...toPay, deliveryLine2: undefined, orderState: 'lost'},
    ['orderState EXPECTED_VALUE', 'deliveryLine2 EXPECTED_STRING'],
  ],
  ['a saved delivery address', validateSetDeliveryAddressRequest, {deliveryAddressId: 'home'}, []],
  [
    'a new delivery address',
    validateSetDeliveryAddressRequest,
    {newAddress: address, options: {shouldSetAsDefaultAddress: true}},
    [],
  ],
  [
    'a new delivery address without its first line',
    validateSetDeliveryAddressRequest,
    {newAddress: {...address, line1: undefined}},
    ['newAddress.line1 EXPECTED_STRING'],
  ],
  [
    'both delivery addresses',
    validateSetDeliveryAddressRequest,
    {deliveryAddressId: 'home', newAddress: address, options: {unheardOf: 1}},
    ['deliveryAddressId UNEXPECTED_FIELD', 'newAddress UNEXPECTED_FIELD'],
  ],
  ['no delivery address', validateSetDeliveryAddressRequest, {options: {}}, []],
  ['nothing at all', validateSetDeliveryAddressRequest, null, ['undefined EXPECTED_RECORD']],
])('%s is checked', (_what, validate, value, expected) => {
  expect(faults(validate, value, {parse: true})).toEqual(expected);
});
