import {ExemptionCode} from './exemptionCode';

/** Universal Credit stands here, not among the benefits: the patient shows evidence and names no claimant. */
export const certificateExemptions: readonly ExemptionCode[] = [
  ExemptionCode.Maternity,
  ExemptionCode.Medical,
  ExemptionCode.Prepayment,
  ExemptionCode.ModCertificate,
  ExemptionCode.HC2,
  ExemptionCode.UniversalCredit,
  ExemptionCode.HRTPrePaymentCertification,
];

export const benefitRelatedExemptions: readonly ExemptionCode[] = [
  ExemptionCode.IncomeSupport,
  ExemptionCode.Jobseeker,
  ExemptionCode.TaxCredit,
  ExemptionCode.PensionCredit,
];

export const ageRelatedExemptions: readonly ExemptionCode[] = [
  ExemptionCode.ChildOrElderly,
  ExemptionCode.FullTimeEducation,
];

export const prepaymentExemptions: readonly ExemptionCode[] = [
  ExemptionCode.Prepayment,
  ExemptionCode.HRTPrePaymentCertification,
];

const isIn = (group: readonly string[]) => (code?: string | null) => group.includes(code ?? '');

export const isCertificateExemption = isIn(certificateExemptions);
export const isBenefitExemption = isIn(benefitRelatedExemptions);
export const isAgeExemption = isIn(ageRelatedExemptions);
export const isPrepaymentExemption = isIn(prepaymentExemptions);

export const getPrepaymentExemptionCode = () => ExemptionCode.Prepayment;
