import {bool, enumValue, model, modelValidator, opaqueText, optional, type Validated} from '@kelvo/validation';

export const PaymentProcessor = {
  Worldpay: 'Worldpay',
  CheckoutDotCom: 'CheckoutDotCom',
} as const;
export type PaymentProcessor = (typeof PaymentProcessor)[keyof typeof PaymentProcessor];

export const PaymentWalletType = {
  ApplePay: 'ApplePay',
  GooglePay: 'GooglePay',
} as const;
export type PaymentWalletType = (typeof PaymentWalletType)[keyof typeof PaymentWalletType];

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
