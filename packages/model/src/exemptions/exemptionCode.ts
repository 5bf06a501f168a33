/** The letters under which the NHS exempts a patient from prescription charges, in the order in which screens list them. */
export const ExemptionCode = {
  ChildOrElderly: 'A',
  FullTimeEducation: 'B',
  Maternity: 'D',
  Medical: 'E',
  Prepayment: 'F',
  ModCertificate: 'G',
  IncomeSupport: 'H',
  Jobseeker: 'K',
  HC2: 'L',
  TaxCredit: 'M',
  PensionCredit: 'S',
  UniversalCredit: 'U',
  HRTPrePaymentCertification: 'W',
} as const;
export type ExemptionCode = (typeof ExemptionCode)[keyof typeof ExemptionCode];
export const validExemptions = Object.values(ExemptionCode);

export const getValidExemptionCodes = () => validExemptions;
