import {
  array,
  enumValue,
  integer,
  is,
  isoDateTime,
  model,
  modelValidator,
  opaqueText,
  optional,
  type Validated,
  type Validator,
} from '@kelvo/validation';
import {AuthorizationState, CheckoutDotComPaymentStatus} from './authorizationStates';
import {validatePaymentAction, validatePaymentFee, validatePaymentState} from './paymentHistory';
import {PaymentProcessor, PaymentWalletType} from './paymentProcessor';
import {validateResponse3ds} from './response3ds';

// What the two card processors tell of a payment.

/** Pence. */
const amounts = model({
  amount: integer(),
  amountRefunded: integer(),
  walletType: optional(enumValue(PaymentWalletType)),
});

const dates = model({
  createdAt: optional(isoDateTime()),
  updatedAt: optional(isoDateTime()),
});

const card = model({
  paymentToken: optional(opaqueText()),
  type: opaqueText(),
  expiryMonth: optional(integer()),
  expiryYear: optional(integer()),
  maskedCardNumber: optional(opaqueText()),
  attemptId: optional(opaqueText()),
});

const fees = optional(array(validatePaymentFee));

export const worldpayAuthorizationModel = model({
  id: opaqueText(),
  processor: is(PaymentProcessor.Worldpay),
  state: enumValue(AuthorizationState),
  ...amounts,
  ...dates,
  name: opaqueText(),
  cardSchemeName: opaqueText(),
  cardType: opaqueText(),
  ...card,
});
export type WorldpayAuthorization = Validated<typeof worldpayAuthorizationModel>;
export const validateWorldpayAuthorization = modelValidator(worldpayAuthorizationModel);

export const checkoutDotComAuthorizationModel = model({
  id: opaqueText(),
  processor: is(PaymentProcessor.CheckoutDotCom),
  state: enumValue(CheckoutDotComPaymentStatus),
  stateHistory: array(validatePaymentState),
  channelName: optional(opaqueText()),
  reference: opaqueText(),
  ...amounts,
  actions: optional(array(validatePaymentAction)),
  ...dates,
  name: optional(opaqueText()),
  cardSchemeName: optional(opaqueText()),
  cardType: optional(opaqueText()),
  payoutId: optional(opaqueText()),
  responseCode: optional(opaqueText()),
  responseSummary: optional(opaqueText()),
  ...card,
  authorizationFees: fees,
  voidFees: fees,
  captureFees: fees,
  refundFees: fees,
  retrievalFees: fees,
  chargebackFees: fees,
  payoutToCardFees: fees,
  expiryFees: fees,
  issuingCountry: optional(opaqueText()),
  issuingBank: optional(opaqueText()),
  cvvCheck: optional(opaqueText()),
  avsCheck: optional(opaqueText()),
  responseThreeDs: optional(validateResponse3ds),
});
export type CheckoutDotComAuthorization = Validated<typeof checkoutDotComAuthorizationModel>;
export const validateCheckoutDotComAuthorization = modelValidator(checkoutDotComAuthorizationModel);

/** A record that names neither processor is reported as a faulty one of Worldpay. */
export const validateAuthorization: Validator<WorldpayAuthorization | CheckoutDotComAuthorization> = input =>
  Object(input.value).processor === PaymentProcessor.CheckoutDotCom
    ? validateCheckoutDotComAuthorization(input)
    : validateWorldpayAuthorization(input);
