import {ExemptionCode, validExemptions} from '../exemptions/exemptionCode';
import {KnownHealthcareProviderId} from '../healthcareProviders/knownHealthcareProviderId';
import type {Customer} from './customer';
import {CustomerAnnotation} from './customerAnnotation';
import {externalIdentityVerificationStatusToNullOrBoolean} from './identityVerification';

// The rules take any part of the record: what is absent counts as false or empty.
type CustomerFields = Partial<Customer>;

/** An HRT prepayment certificate covers HRT medicines only, so its holder pays for all others. */
export const isCustomerExempt = ({exemptionCode}: CustomerFields): boolean =>
  !!exemptionCode &&
  validExemptions.includes(exemptionCode) &&
  exemptionCode !== ExemptionCode.HRTPrePaymentCertification;

const isNhs = (provider: {id: string}) => provider.id === KnownHealthcareProviderId.NHS;

export const isCustomerNhsPatient = ({healthcareProviders}: CustomerFields): boolean =>
  !!healthcareProviders?.some(isNhs);

export const isCustomerPrivatePatientOnly = (customer: CustomerFields): boolean => !isCustomerNhsPatient(customer);

export const isCustomerNhsPatientOnlyWithoutNhsLogin = (
  healthcareProviders: {id: string}[],
  isNhsLoginVerified?: boolean,
): boolean => healthcareProviders.length === 1 && healthcareProviders.every(isNhs) && !isNhsLoginVerified;

export const isCustomerEnrolled = ({isEnroled}: CustomerFields): boolean => isEnroled === true;

export const isCustomerNominated = ({nomination}: CustomerFields): boolean => !!nomination;

export const isCustomerNominationConsentGiven = ({nominationConsent}: CustomerFields): boolean =>
  nominationConsent === true;

export const customerHasProofOfIdentity = ({proofOfIdentityFileId}: CustomerFields): boolean => !!proofOfIdentityFileId;

/** True, or null: a failed check says no more than one that was never made. */
export const getCustomerIdentityVerification = (customer: CustomerFields): true | null =>
  externalIdentityVerificationStatusToNullOrBoolean(customer.externalIdentityVerificationStatus) ||
  customer.isTruliooVerified ||
  customer.isNhsLoginVerified ||
  null;

export const isIdentificationUploadRequired = (customer: CustomerFields): boolean =>
  !getCustomerIdentityVerification(customer) && !customerHasProofOfIdentity(customer);

/** The patient has shown who they are, and the NHS has yet to confirm it. */
export const isCustomerAwaitingNhsVerification = (customer: CustomerFields): boolean =>
  !customer.isNhsVerified && !isIdentificationUploadRequired(customer);

export const isCustomerNotificationsPermitted = ({tags}: CustomerFields): boolean =>
  !tags?.some(tag => tag === CustomerAnnotation.Dosette || tag === CustomerAnnotation.HovastaLegacy);

export const getCustomerFullName = ({givenNames, familyNames}: CustomerFields): string | undefined =>
  givenNames && familyNames ? `${givenNames} ${familyNames}` : undefined;
