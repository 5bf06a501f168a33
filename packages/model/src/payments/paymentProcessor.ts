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
