import {model, modelValidator, opaqueText, optional, type Validated} from '@kelvo/validation';

// What a wallet hands over; the server turns it into a card token.

export const applePayPaymentDataModel = model({
  version: opaqueText(),
  data: opaqueText(),
  header: modelValidator({
    ephemeralPublicKey: opaqueText(),
    publicKeyHash: opaqueText(),
    transactionId: opaqueText(),
  }),
  signature: opaqueText(),
});
export type ApplePayPaymentData = Validated<typeof applePayPaymentDataModel>;
export const validateApplePayPaymentDataModel = modelValidator(applePayPaymentDataModel);

/** Either the three fields of the token, or its text as the wallet gave it. */
export const googlePayPaymentDataModel = model({
  signature: optional(opaqueText()),
  protocolVersion: optional(opaqueText()),
  signedMessage: optional(opaqueText()),
  rawToken: optional(opaqueText()),
});
export type GooglePayPaymentData = Validated<typeof googlePayPaymentDataModel>;
export const validateGooglePayPaymentDataModel = modelValidator(googlePayPaymentDataModel);
