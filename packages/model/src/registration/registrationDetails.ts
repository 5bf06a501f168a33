import type {ExemptionCode} from '../exemptions/exemptionCode';

/** What a patient has answered so far, before there is a customer. */
export interface RegistrationDetails {
  id: string;
  /** "NHS_LOGIN" after a sign-up through NHS login. */
  delegationProvider?: string | null;
  familyNames?: string;
  givenNames?: string;
  agreedTermsAndConditions?: boolean;
  mobile?: string | null;
  landline?: string | null;
  gp?: number | null;
  gpOdsCode?: string | null;
  nhsNumber?: string | null;
  agreedNomination?: boolean;
  dateOfBirth?: string;
  addressLine1?: string;
  addressLine2?: string | null;
  addressLine3?: string | null;
  addressPostTown?: string;
  addressPostcode?: string;
  addressLatitude?: number | null;
  addressLongitude?: number | null;
  proofOfIdentityFileId?: string | null;
  exemptionCode?: ExemptionCode | null;
  /** Set once the patient has said whether they pay for prescriptions. */
  exemptionUpdated?: string | null;
}
