/*
 * Checks a set of data consents, where a field is either a boolean or left out.
 */
import {bool, model, modelValidator, optional} from '@kelvo/validation';
import {DataConsentType} from './dataConsentType';

export type DataConsent = Record<DataConsentType, boolean>;

const consent = optional(bool());

/**
 * The satisfies clause makes the compiler refuse this model when a kind of consent lacks its
 * field, so a new kind must be added here too.
 */
export const dataConsentFields = model({
  [DataConsentType.MarketingEmails]: consent,
  [DataConsentType.PersonalisedProfile]: consent,
  [DataConsentType.AutomatedDecisionMaking]: consent,
  [DataConsentType.ShareWithNHS]: consent,
  [DataConsentType.ShareWithGovernmentAgencies]: consent,
  [DataConsentType.ShareWithCommercialPartners]: consent,
  [DataConsentType.PatientResearchGroup]: consent,
} satisfies Record<DataConsentType, typeof consent>);

/** A change names the kinds of consent that it changes, and no others. */
export const validateDataConsent = modelValidator(dataConsentFields);
