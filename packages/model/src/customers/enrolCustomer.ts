/*
 * Checks the requests by which a customer is enrolled or marked as unable to enrol, and lists the
 * reasons for the latter. Each model yields both a type and a validator. Enrolment needs an NHS
 * number, and withholding the nomination is an optional flag.
 */
import {bool, enumValue, model, modelValidator, optional, text, type Validated} from '@kelvo/validation';
import {RejectPhotoIdReason} from './proofOfIdentity';

export const enrolCustomerModel = model({
  nhsNumber: text(),
  isNominationWithheld: optional(bool()),
});
export type EnrolCustomer = Validated<typeof enrolCustomerModel>;
export const validateEnrolCustomer = modelValidator(enrolCustomerModel);

export const CustomerUnableToEnrolReasonValue = {
  CantFindNHSNumber: "Can't find NHS number",
  RejectPhotoID: 'Reject photo ID',
  NoIDProvided: 'No ID provided',
  NHSRecordNotFound: 'NHS record not found',
  DuplicateNHSNumber: 'Duplicate NHS number',
  AddressFarFromGP: 'Address far from GP',
  Other: 'Other',
} as const;
export type CustomerUnableToEnrolReasonValue =
  (typeof CustomerUnableToEnrolReasonValue)[keyof typeof CustomerUnableToEnrolReasonValue];

/**
 * The model checks reasonId as text, not against the reasons above, whereas rejectIdReason must be
 * one of RejectPhotoIdReason.
 */
export const unableToEnrolCustomerValidationModel = model({
  reasonId: text(),
  reasonNote: optional(text()),
  rejectIdReason: optional(enumValue(RejectPhotoIdReason)),
});
export type UnableToEnrolCustomerRequest = Validated<typeof unableToEnrolCustomerValidationModel>;
export const validateUnableToEnrolCustomerRequest = modelValidator(unableToEnrolCustomerValidationModel);
