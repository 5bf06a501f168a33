import {bool, model, modelValidator, opaqueText, optional, type Validated} from '@kelvo/validation';
import {optionalOrNull} from '../validation/validators';

const prescribableIdModel = model({
  genericProductId: opaqueText(),
  /** Of the product that this one replaced in the NHS dictionary of medicines and devices (dm+d). */
  previousGenericProductId: optionalOrNull(opaqueText()),
  /** Of one maker's product; without it any will do. */
  brandedProductId: optionalOrNull(opaqueText()),
});
export type PrescribableId = Validated<typeof prescribableIdModel>;
export const validatePrescribableId = modelValidator(prescribableIdModel);

export const validatePrescribableIdsIncDiscontinued = modelValidator({
  ...prescribableIdModel,
  includeDiscontinued: optional(bool()),
});

/** The same medicine of the same brand, also when one replaced the other in the dictionary or both replaced a third. */
export const arePrescribablesEqual = (a: PrescribableId, b: PrescribableId): boolean =>
  areGenericsEqual(a, b) && (a.brandedProductId || null) === (b.brandedProductId || null);

export const isRequestedPrescribablesAllowed = (requested: PrescribableId[], allowed: PrescribableId[]): boolean =>
  requested.every(product => allowed.some(other => arePrescribablesEqual(product, other)));

const areGenericsEqual = (a: PrescribableId, b: PrescribableId): boolean =>
  a.genericProductId === b.genericProductId ||
  a.previousGenericProductId === b.genericProductId ||
  b.previousGenericProductId === a.genericProductId ||
  (Boolean(a.previousGenericProductId) && a.previousGenericProductId === b.previousGenericProductId);
