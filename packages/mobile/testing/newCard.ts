import {PaymentProcessor} from '@kelvo/model';
import type {NewPaymentCard} from '../src/state/checkoutV3/checkoutV3Reducer';

/** As the card form hands it on. */
export const newCard: NewPaymentCard = {
  token: 'token',
  cvv: '123',
  processor: PaymentProcessor.CheckoutDotCom,
  cardType: 'Debit',
  cardCategory: 'Consumer',
  scheme: 'Visa',
  last4: '4242',
  expiryMonth: 1,
  expiryYear: 2030,
  name: 'Ann Lee',
  saveCardDetails: false,
};
