import {bool, is, model, modelValidator, optional, text, type Validated} from '@kelvo/validation';
import {validPrescriptionStates} from './prescriptionState';

export const UpdatePrescriptionModel = model({
  orderId: optional(text()),
  rejectionReasonId: optional(text()),
  rejectionReasonOther: optional(text()),
  state: optional(is(...validPrescriptionStates)),
  onHold: optional(bool()),
});
export type UpdatePrescription = Validated<typeof UpdatePrescriptionModel>;
export const validateUpdatePrescriptionModel = modelValidator(UpdatePrescriptionModel);

export const prescriptionFilterModel = model({
  /** The id that the prescription is looked up by is the provider's own. */
  isProviderReferenceId: optional(bool()),
});
export const validatePrescriptionFilter = modelValidator(prescriptionFilterModel);
