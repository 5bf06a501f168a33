import type {CustomerDeliveryAddress} from '../addresses/customerDeliveryAddress';
import type {ExemptionCode} from '../exemptions/exemptionCode';
import type {CustomerAnnotation} from './customerAnnotation';
import type {CustomerType} from './customerType';
import type {ExternalIdentityVerificationStatus} from './identityVerification';

export interface CustomerHealthcareProvider {
  id: string;
  name?: string;
  isPrivateProvider?: boolean;
}

/**
 * The patient's record as the server sends it, with the fields that the app and the shared rules read. While a
 * registration is under way it may hold nothing but the id. Dates are ISO 8601 texts.
 */
export interface Customer {
  id: string;
  customerType?: CustomerType;
  tags?: CustomerAnnotation[];
  registered?: string;

  email?: string;
  /** A new e-mail address that the patient has yet to confirm. */
  updatedEmailAddress?: string | null;
  mobile?: string | null;
  landline?: string | null;
  givenNames?: string;
  familyNames?: string;
  fullName?: string;
  combinedNames?: string;
  dateOfBirth?: string;

  addressLine1?: string;
  addressLine2?: string | null;
  addressLine3?: string | null;
  addressPostTown?: string;
  addressPostcode?: string;
  addressBuildingName?: string;
  addressSubBuildingName?: string;
  addressStreetNumber?: string;
  addressStreetName?: string;
  addressLatitude?: number;
  addressLongitude?: number;
  deliveryAddresses?: CustomerDeliveryAddress[] | null;

  nhsNumber?: string | null;
  /** The pharmacy couldn't confirm the NHS number: the patient has to give it again. */
  toProvideNhsNumber?: boolean;
  gp?: number | null;
  gpUpdatedAt?: string | null;
  gpUpdatedMessagingSeen?: boolean;
  updatedGpNotEpsEnabled?: boolean;
  /** The pharmacy reads the repeats from the GP's own system. */
  im1LinkActive?: boolean;

  isEnroled?: boolean;
  isNhsVerified?: boolean;
  isNhsLoginVerified?: boolean;
  isTruliooVerified?: boolean;
  externalIdentityVerificationStatus?: ExternalIdentityVerificationStatus | null;
  proofOfIdentityFileId?: string | null;

  healthcareProviders?: CustomerHealthcareProvider[];
  nomination?: object | null;
  /** Absent for a patient who was never asked. */
  nominationConsent?: boolean;
  nominationTime?: string;

  /** Absent when the patient pays for prescriptions. */
  exemptionCode?: ExemptionCode | null;
  exemptionUpdated?: string | null;
  exemptionEvidenceFileId?: string | null;

  /** Orders are made and delivered by themselves. */
  autoOrderingStatus?: boolean;
  notificationModalSeen?: boolean;
  feedbackModalLastSeen?: string | null;
}
