/** The patient's answer to whether they pay for prescriptions. */
export const PaymentOption = {
  Exemption: 'EXEMPTION',
  PrePay: 'PRE_PAY',
  Pay: 'PAY',
} as const;
export type PaymentOption = (typeof PaymentOption)[keyof typeof PaymentOption];

export const exemptionOptions: Record<PaymentOption, string> = {
  [PaymentOption.Exemption]: 'Yes, I have an exemption',
  [PaymentOption.PrePay]: 'No, but I have a pre-payment certificate',
  [PaymentOption.Pay]: 'No, I pay for my prescriptions',
};
