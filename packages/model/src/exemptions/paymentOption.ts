/** The patient's answer to whether they pay for prescriptions. */
export const PaymentOption = {
  Exemption: 'EXEMPTION',
  PrePay: 'PRE_PAY',
  Pay: 'PAY',
} as const;
export type PaymentOption = (typeof PaymentOption)[keyof typeof PaymentOption];

export const exemptionOptions: Readonly<Record<PaymentOption, string>> = {
  EXEMPTION: 'Yes, I have an exemption',
  PRE_PAY: 'No, but I have a pre-payment certificate',
  PAY: 'No, I pay for my prescriptions',
};
