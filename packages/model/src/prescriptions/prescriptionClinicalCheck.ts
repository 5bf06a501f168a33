/*
 * Describes a clinical check in three models, each spreading the one before it. The smallest holds
 * the result of the check, the next adds the prescription it belongs to, and the last adds an id
 * of its own. A field added to the smallest model thus appears in the others as well.
 */
import {bool, isoDateTime, model, modelValidator, opaqueText, type Validated} from '@kelvo/validation';
import {optionalOrNull} from '../validation/validators';

export const updatePrescriptionClinicalCheckModel = model({
  checkedBy: opaqueText(),
  /** The system checked, not a person. */
  isAutomatedCheck: bool(),
  checkedAt: isoDateTime(),
});
export type UpdatePrescriptionClinicalCheck = Validated<typeof updatePrescriptionClinicalCheckModel>;
export const validateUpdatePrescriptionClinicalCheckModel = modelValidator(updatePrescriptionClinicalCheckModel);

export const createPrescriptionClinicalCheckModel = model({
  prescriptionId: opaqueText(),
  ...updatePrescriptionClinicalCheckModel,
});
export type CreatePrescriptionClinicalCheck = Validated<typeof createPrescriptionClinicalCheckModel>;
export const validateCreatePrescriptionClinicalCheckModel = modelValidator(createPrescriptionClinicalCheckModel);

/**
 * The two fields after the spread replace required ones of the same name. A check can therefore be
 * read without who made it and when, though creating or updating one demands both.
 */
export const prescriptionClinicalCheckModel = model({
  id: opaqueText(),
  ...createPrescriptionClinicalCheckModel,
  checkedBy: optionalOrNull(opaqueText()),
  checkedAt: optionalOrNull(isoDateTime()),
});
export type PrescriptionClinicalCheck = Validated<typeof prescriptionClinicalCheckModel>;
export const validatePrescriptionClinicalCheckModel = modelValidator(prescriptionClinicalCheckModel);
