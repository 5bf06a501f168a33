import type {ExemptionCode} from './exemptionCode';

/** What the patient sends to declare an exemption, or "none" to pay for prescriptions. */
export interface ExemptionUpdate {
  exemptionCode: ExemptionCode | 'none';
  /** These three belong to the exemptions by benefit, and to those only. */
  benefitClaimant?: string;
  claimantDateOfBirth?: string;
  claimantNiNumber?: string;
}
