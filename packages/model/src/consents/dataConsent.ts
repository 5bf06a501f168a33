import {bool, modelValidator, optional} from '@kelvo/validation';
import {DataConsentType} from './dataConsentType';

export type DataConsent = Record<DataConsentType, boolean>;

const consent = optional(bool());

/** A change names the kinds of consent that it changes, and no others. */
export const validateDataConsent = modelValidator({
  [DataConsentType.MarketingEmails]: consent,
  [DataConsentType.PersonalisedProfile]: consent,
  [DataConsentType.AutomatedDecisionMaking]: consent,
  [DataConsentType.ShareWithNHS]: consent,
  [DataConsentType.ShareWithGovernmentAgencies]: consent,
  [DataConsentType.ShareWithCommercialPartners]: consent,
  [DataConsentType.PatientResearchGroup]: consent,
} satisfies Record<DataConsentType, typeof consent>);
