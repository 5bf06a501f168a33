// The NHS's Personal Demographics Service (PDS), which speaks FHIR.

export const NhsPsdPatientExtensionUrl = {
  NominatedPharmacy: 'https://fhir.hl7.org.uk/StructureDefinition/Extension-UKCore-NominatedPharmacy',
} as const;

export const NhsPdsResourceType = {
  Patient: 'Patient',
  Search: 'Search',
  Bundle: 'Bundle',
  OperationOutcome: 'OperationOutcome',
} as const;
/**
 * Derived from the values above, so a new entry there widens the type without a second edit. The
 * type and the const share a name, and one import brings both.
 */
export type NhsPdsResourceType = (typeof NhsPdsResourceType)[keyof typeof NhsPdsResourceType];

export const NhsPdsPatientSearchErrorCode = {
  MultipleMatches: 'multiple-matches',
  UnknownError: 'unknown-error-code',
} as const;
export type NhsPdsPatientSearchErrorCode =
  (typeof NhsPdsPatientSearchErrorCode)[keyof typeof NhsPdsPatientSearchErrorCode];
