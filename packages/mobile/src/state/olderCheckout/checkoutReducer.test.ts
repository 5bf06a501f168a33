import type {OrderCheckoutState} from '@kelvo/model';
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

const record = (id: string, hash: string) =>
  ({data: {id, hash}, meta: {}, errors: []}) as unknown as OrderCheckoutState;
const answer = (id: string, hash: string, opensOrder?: boolean): CheckoutAction => ({
  type: 'SET_CHECKOUT_DETAILS',
  payload: record(id, hash),
  opensOrder,
});

test.each([
  ['a new record', answer('first', '2'), 'first 2', true],
  ['a late record of another order', answer('second', '1'), 'first 1', true],
  ['another order', answer('second', '1', true), 'second 1', false],
])('after %s the payment is kept only for the order that it was chosen for', (_, action, order, keepsPayment) => {
  const {checkoutDetails, selectedSavedCard} = [answer('first', '1', true), savedCard, action].reduce(
    checkoutReducer,
    emptyCheckout,
  );
  expect(`${checkoutDetails?.data.id} ${checkoutDetails?.data.hash}`).toBe(order);
  expect(selectedSavedCard !== undefined).toBe(keepsPayment);
});
