/*
 * Validates the changes to a prescription and the options for looking one up. Each field of an
 * update is optional and checked on its own, so a caller sends just what changes, and a rejection
 * reason passes without a state.
 */
import {bool, enumValue, model, modelValidator, optional, text, type Validated} from '@kelvo/validation';
import {PrescriptionState} from './prescriptionState';

export const UpdatePrescriptionModel = model({
  orderId: optional(text()),
  rejectionReasonId: optional(text()),
  rejectionReasonOther: optional(text()),
  state: optional(enumValue(PrescriptionState)),
  onHold: optional(bool()),
});
export type UpdatePrescription = Validated<typeof UpdatePrescriptionModel>;
export const validateUpdatePrescriptionModel = modelValidator(UpdatePrescriptionModel);

export const prescriptionFilterModel = model({
  /** The id that the prescription is looked up by is the provider's own. */
  isProviderReferenceId: optional(bool()),
});
export const validatePrescriptionFilter = modelValidator(prescriptionFilterModel);
