import {
  array,
  enumValue,
  isoDateTime,
  model,
  modelValidator,
  opaqueText,
  real,
  type Validated,
} from '@kelvo/validation';
import {CheckoutDotComPaymentStatus} from './authorizationStates';

export const paymentStateModel = model({
  state: enumValue(CheckoutDotComPaymentStatus),
  updatedAt: isoDateTime(),
});
export type PaymentState = Validated<typeof paymentStateModel>;
export const validatePaymentState = modelValidator(paymentStateModel);

export const paymentFeeModel = model({
  type: opaqueText(),
  date: isoDateTime(),
  processingCurrencyAmount: real(),
  payoutCurrencyAmount: real(),
});
export type PaymentFee = Validated<typeof paymentFeeModel>;
export const validatePaymentFee = modelValidator(paymentFeeModel);

/** What the processor did with the payment, and what it charged for that. */
export const paymentActionModel = model({
  type: opaqueText(),
  id: opaqueText(),
  processedOn: isoDateTime(),
  responseCode: opaqueText(),
  responseDescription: opaqueText(),
  breakdown: array(validatePaymentFee),
});
export type PaymentAction = Validated<typeof paymentActionModel>;
export const validatePaymentAction = modelValidator(paymentActionModel);
