import type {SelectOption} from '../selectOption';
import {ExemptionCode} from './exemptionCode';

/** What the patient declares, in the first person. */
export const exemptionDescription: Readonly<Record<ExemptionCode, string>> = {
  [ExemptionCode.ChildOrElderly]: 'I am 60 years of age or over OR I am under 16 years of age.',
  [ExemptionCode.FullTimeEducation]: 'I am 16, 17, 18 AND in full-time education',
  [ExemptionCode.Maternity]: 'I have a valid maternity exemption certificate',
  [ExemptionCode.Medical]: 'I have a valid medical exemption certificate',
  [ExemptionCode.Prepayment]: 'I have a valid prescription prepayment certificate',
  [ExemptionCode.ModCertificate]: 'I have a valid prescription exemption certficiate issued by the M.O.D',
  [ExemptionCode.IncomeSupport]: 'I get Income Support OR  Income-related Employment and Support Allowance',
  [ExemptionCode.Jobseeker]: "I get income-based Jobseeker's Allowance",
  [ExemptionCode.HC2]: 'I am named on a current HC2 charges certificate',
  [ExemptionCode.TaxCredit]: 'I am entitled to or named on a valid NHS Tax Credit Exemption Certificate',
  [ExemptionCode.PensionCredit]: 'I get Pension Credit Guarantee Credit (or have a partner who does)',
  [ExemptionCode.UniversalCredit]: 'I get Universal Credit AND  meet the exemption criteria',
  [ExemptionCode.HRTPrePaymentCertification]: 'I have a valid HRT prescription prepayment certificate',
};

/** The same declarations as the pharmacy words them, lettered as on a prescription form. */
export const getExemptionStatusPharmacyDescription = (): SelectOption[] => [
  {value: 'A', display: 'A – I am 60 years of age or over OR under 16 years of age'},
  {value: 'B', display: 'B – I am 16, 17, or 18 AND in full-time education'},
  {value: 'D', display: 'D – I have a valid maternity exemption certificate'},
  {value: 'E', display: 'E – I have a valid medical exemption certificate'},
  {value: 'F', display: 'F – I have a valid prescription prepayment certificate'},
  {
    value: 'G',
    display: 'G – I have a valid prescription exemption certificate issued by the Ministry of Defence',
  },
  {value: 'L', display: 'L – I am named on a current HC2 charges certificate'},
  {value: 'H', display: 'H – I get income Support OR Income-related Employment and Support Allowance'},
  {value: 'K', display: 'K – I get income-based Jobseeker`s Allowance'},
  {value: 'M', display: 'M – I am entitled to or named on a valid NHS Tax Credit Exemption Certificate'},
  {value: 'S', display: 'S – I get pension Credit Guarantee Credit (or have a partner who does)'},
  {value: 'U', display: 'U - I get universal Credit AND meets the exemption criteria'},
  {value: 'W', display: 'W - I have a valid HRT prescription prepayment certificate'},
];
