import {array, integer, model, modelValidator, opaqueText, optional, text, type Validated} from '@kelvo/validation';

// Medicines are named by their ids in the NHS dictionary of medicines and devices (dm+d).

const prescribingPortalPrescriptionItemModel = model({
  /** Of an item that exists already. */
  id: optional(opaqueText()),
  name: opaqueText(),
  dmdVpId: opaqueText(),
  dmdApId: optional(opaqueText()),
  dmdUomcd: opaqueText(),
  units: opaqueText(),
  quantity: integer(),
  patientInstructions: opaqueText(),
  pharmacyInstructions: optional(opaqueText()),
});
export const validateSetPrescriptionItems = modelValidator({
  items: array(modelValidator(prescribingPortalPrescriptionItemModel)),
});
export type SetPrescriptionItems = Validated<typeof validateSetPrescriptionItems>;

const calculateItemCostItemModel = model({
  dmdVpId: optional(text()),
  dmdApId: optional(text()),
  dmdUomcd: text(),
  quantity: integer(),
});
export const CalculateItemCostModel = model({
  items: array(modelValidator(calculateItemCostItemModel)),
});
export const validateCalculateItemCost = modelValidator(CalculateItemCostModel);
export type CalculateItemCost = Validated<typeof validateCalculateItemCost>;
