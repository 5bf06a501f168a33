import {newCard} from '../../../testing/newCard';
import {type CheckoutAction, type CheckoutState, checkoutReducer, emptyCheckout} from './checkoutReducer';

const {token, cvv, processor} = newCard;
const enteredCard: CheckoutAction = {type: 'SET_PAYMENT_DETAILS', payload: newCard};
const savedCard: CheckoutAction = {type: 'SET_USE_SAVED_CARD_PAYMENT', payload: {token, cvv, processor}};
const applePay: CheckoutAction = {
  type: 'SET_APPLE_PAY_DETAILS',
  payload: {
    version: 'EC_v1',
    data: 'data',
    signature: 'signature',
    header: {ephemeralPublicKey: 'key', publicKeyHash: 'hash', transactionId: 'id'},
  },
};
const googlePay: CheckoutAction = {
  type: 'SET_GOOGLE_PAY_DETAILS',
  payload: {signature: 'signature', protocolVersion: 'ECv2', signedMessage: 'message'},
};
const failure: CheckoutAction = {type: 'SET_3DS_ERROR_DETAILS', payload: {errorCode: '20005', errorMsg: 'Declined'}};

const held = (state: CheckoutState) =>
  Object.entries(state).flatMap(([field, value]) => (value && field !== 'freeDeliveriesRemaining' ? [field] : []));

test.each([
  ['paymentDetails', [savedCard, applePay, googlePay, failure, enteredCard]],
  ['selectedSavedCard', [enteredCard, applePay, googlePay, failure, savedCard]],
  ['applePayPaymentData', [enteredCard, savedCard, failure, applePay]],
  ['googlePayPaymentData', [enteredCard, savedCard, failure, googlePay]],
])('the last choice of how to pay holds, and earlier trouble is forgotten: %s', (field, actions) =>
  expect(held(actions.reduce(checkoutReducer, emptyCheckout))).toEqual([field]),
);
