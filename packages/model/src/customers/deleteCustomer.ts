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

export const CustomerDeletionReasonDisplayNames: Record<CustomerDeletionReason, string> = {
  [CustomerDeletionReason.DuplicateAccount]: 'Duplicate account',
  [CustomerDeletionReason.NoResponseFromParentOrGuardian]: 'No response from parent or guardian',
  [CustomerDeletionReason.CantBeEnrolled]: "Patient can't be enrolled",
  [CustomerDeletionReason.PatientHasNoRepeats]: 'Patient has no repeats',
  [CustomerDeletionReason.PatientIsDeceased]: 'Patient is deceased',
  [CustomerDeletionReason.RightToBeForgotten]: 'Patient requested deletion of their account',
  [CustomerDeletionReason.PatientUnnominated]: 'Patient unnominated',
  [CustomerDeletionReason.PrefersToCollectLocally]: 'Prefers to collect locally',
  [CustomerDeletionReason.ServiceNoLongerRequired]: 'Service no longer required',
  [CustomerDeletionReason.UnableToContactPatient]: 'Unable to contact patient',
  [CustomerDeletionReason.Other]: 'Other',
};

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
