/*
 * Covers the removal of customers: the reasons for a deletion with their display texts, the checks
 * on requests to delete or archive, and an error for a deletion that failed elsewhere. A deletion
 * must give one of the listed reasons and may add a note. Archiving is a separate request with a
 * single boolean, so the same model serves both directions.
 */
import {bool, enumValue, model, modelValidator, optional, text, type Validated} from '@kelvo/validation';

/** Why staff delete a customer. */
export const CustomerDeletionReason = {
  DuplicateAccount: 'DUPLICATE_ACCOUNT',
  NoResponseFromParentOrGuardian: 'NO_RESPONSE_FROM_PARENT_OR_GUARDIAN',
  CantBeEnrolled: 'CANT_BE_ENROLLED',
  PatientHasNoRepeats: 'PATIENT_HAS_NO_REPEATS',
  PatientIsDeceased: 'PATIENT_IS_DECEASED',
  RightToBeForgotten: 'RIGHT_TO_BE_FORGOTTEN',
  PatientUnnominated: 'PATIENT_UNNOMINATED',
  PrefersToCollectLocally: 'PREFERS_TO_COLLECT_LOCALLY',
  ServiceNoLongerRequired: 'SERVICE_NO_LONGER_REQUIRED',
  UnableToContactPatient: 'UNABLE_TO_CONTACT_PATIENT',
  Other: 'OTHER',
} as const;
export type CustomerDeletionReason = (typeof CustomerDeletionReason)[keyof typeof CustomerDeletionReason];

/**
 * Keyed by the values, such as DUPLICATE_ACCOUNT, not by the constant's own keys. The Record type
 * makes the compiler demand a text for each reason, so a new reason can't be added without one.
 */
export const CustomerDeletionReasonDisplayNames: Readonly<Record<CustomerDeletionReason, string>> = {
  DUPLICATE_ACCOUNT: 'Duplicate account',
  NO_RESPONSE_FROM_PARENT_OR_GUARDIAN: 'No response from parent or guardian',
  CANT_BE_ENROLLED: "Patient can't be enrolled",
  PATIENT_HAS_NO_REPEATS: 'Patient has no repeats',
  PATIENT_IS_DECEASED: 'Patient is deceased',
  RIGHT_TO_BE_FORGOTTEN: 'Patient requested deletion of their account',
  PATIENT_UNNOMINATED: 'Patient unnominated',
  PREFERS_TO_COLLECT_LOCALLY: 'Prefers to collect locally',
  SERVICE_NO_LONGER_REQUIRED: 'Service no longer required',
  UNABLE_TO_CONTACT_PATIENT: 'Unable to contact patient',
  OTHER: 'Other',
};

/**
 * The model doesn't tie the note to the reason: even OTHER is accepted without one.
 */
export const deleteCustomerValidationModel = model({
  reason: enumValue(CustomerDeletionReason),
  note: optional(text()),
});
export type DeleteCustomerRequest = Validated<typeof deleteCustomerValidationModel>;
export const validateDeleteCustomerRequest = modelValidator(deleteCustomerValidationModel);

/** An archived customer can be brought back. */
export const archiveCustomerModel = model({isArchived: bool()});
export type ArchiveCustomer = Validated<typeof archiveCustomerModel>;
export const validateArchiveCustomer = modelValidator(archiveCustomerModel);

/** The live chat couldn't delete what it knows of a customer. */
export class IntercomDeleteError extends Error {
  /**
   * The inherited name stays 'Error', so this literal is what tells the error apart when its class
   * can't be tested.
   */
  readonly type = 'IntercomDeleteError';
}
