/*
 * Validates the details of a paper prescription. None of them may be missing, and the date is a
 * day without a time.
 */
import {isoDate, model, modelValidator, opaqueText, type Validated} from '@kelvo/validation';

/** The paper arrived at the pharmacy. */
export const prescriptionReceivedModel = model({
  prescriptionNo: opaqueText(),
  prescriptionDate: isoDate(),
  prescriptionImage: opaqueText(),
});
export type PrescriptionReceived = Validated<typeof prescriptionReceivedModel>;
export const validatePrescriptionReceived = modelValidator(prescriptionReceivedModel);
