import {bool, enumValue, model, modelValidator, opaqueText, optional, type Validated} from '@kelvo/validation';
import {PaymentProcessor, PaymentWalletType} from './paymentProcessor';

export const paymentInfoModel = model({
  /** Of a new card or a wallet; for a saved card its id. */
  token: opaqueText(),
  cvv: optional(opaqueText(4, 3)),
  processor: enumValue(PaymentProcessor),
  walletType: optional(enumValue(PaymentWalletType)),
  saveCardDetails: optional(bool()),
});
export type CheckoutPaymentInfo = Validated<typeof paymentInfoModel>;
export const validatePaymentInfo = modelValidator(paymentInfoModel);
