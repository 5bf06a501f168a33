/** Of a payment through Worldpay. */
export const AuthorizationState = {
  Success: 'SUCCESS',
  Failed: 'FAILED',
  SentForRefund: 'SENT_FOR_REFUND',
  Refunded: 'REFUNDED',
  PartiallyRefunded: 'PARTIALLY_REFUNDED',
  Authorized: 'AUTHORIZED',
  Cancelled: 'CANCELLED',
  Expired: 'EXPIRED',
  Settled: 'SETTLED',
  ChargedBack: 'CHARGED_BACK',
  InformationRequested: 'INFORMATION_REQUESTED',
  InformationSupplied: 'INFORMATION_SUPPLIED',
} as const;
export type AuthorizationState = (typeof AuthorizationState)[keyof typeof AuthorizationState];

export const CheckoutDotComPaymentStatus = {
  Pending: 'PENDING',
  Authorized: 'AUTHORIZED',
  CardVerified: 'CARD_VERIFIED',
  Voided: 'VOIDED',
  PartiallyCaptured: 'PARTIALLY_CAPTURED',
  Captured: 'CAPTURED',
  PartiallyRefunded: 'PARTIALLY_REFUNDED',
  Refunded: 'REFUNDED',
  Declined: 'DECLINED',
  Cancelled: 'CANCELLED',
  ChargedBack: 'CHARGED_BACK',
  Expired: 'EXPIRED',
  Paid: 'PAID',
  Unknown: 'STATUS_UNKNOWN',
} as const;
export type CheckoutDotComPaymentStatus =
  (typeof CheckoutDotComPaymentStatus)[keyof typeof CheckoutDotComPaymentStatus];
