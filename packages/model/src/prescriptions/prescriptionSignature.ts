/*
 * Validates the record of a signature: who signed, when, from which address and browser, and what
 * document. The prescriber's details are held as texts in the record itself, beside the document
 * and its hash. Only the file's URI may be missing.
 */
import {isoDateTime, model, modelValidator, opaqueText, optional, text, type Validated} from '@kelvo/validation';

/** Holds the prescriber's details as they were on the day of signing. */
export const PrescriptionSignatureModel = model({
  id: opaqueText(),
  prescriptionId: text(),
  ipAddress: text(),
  prescriberName: text(),
  prescriberGmcNumber: text(),
  prescriberPhone: text(),
  prescriberEmail: text(),
  prescriberHealthcareProviderId: text(),
  userAgent: text(),
  signingDate: isoDateTime(),
  document: text(),
  hashedDocument: text(),
  fileUri: optional(text()),
});
export type PrescriptionSignature = Validated<typeof PrescriptionSignatureModel>;
export const validatePrescriptionSignatureModel = modelValidator(PrescriptionSignatureModel);
