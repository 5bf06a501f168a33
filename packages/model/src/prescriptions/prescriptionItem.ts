import {model, modelValidator, opaqueText, optional, real, type Validated} from '@kelvo/validation';

/** As the sender of a prescription gives it, in ids of the NHS dictionary of medicines and devices (dm+d). */
export const createPrescriptionItemModel = model({
  /** The virtual product: a medicine of any brand. */
  dmdVpId: opaqueText(),
  /** The actual product, when one brand is prescribed. */
  dmdApId: optional(opaqueText()),
  /** The unit of measure in which the quantity counts. */
  dmdUomcd: opaqueText(),
  quantity: real(),
  patientInstructions: optional(opaqueText()),
  pharmacyInstructions: optional(opaqueText()),
});
export type CreatePrescriptionItem = Validated<typeof createPrescriptionItemModel>;
export const validateCreatePrescriptionItemModel = modelValidator(createPrescriptionItemModel);

export const prescriptionItemModel = model({
  id: opaqueText(),
  prescriptionId: opaqueText(),
  ...createPrescriptionItemModel,
  titanItemId: optional(opaqueText()),
});
export type PrescriptionItem = Validated<typeof prescriptionItemModel>;
export const validatePrescriptionItemModel = modelValidator(prescriptionItemModel);

type ProductIds = Partial<Pick<PrescriptionItem, 'dmdVpId' | 'dmdApId'>>;

export const isGenericPrescriptionItem = ({dmdVpId, dmdApId}: ProductIds): boolean => Boolean(dmdVpId) && !dmdApId;

export const isBrandedPrescriptionItem = ({dmdVpId, dmdApId}: ProductIds): boolean =>
  Boolean(dmdVpId) && Boolean(dmdApId);
