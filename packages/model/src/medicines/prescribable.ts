import {bool, enumValue, model, modelValidator, opaqueText, optional, text, type Validated} from '@kelvo/validation';
import {optionalOrNull} from '../validation/validators';
import {AvailabilityRestrictionCode} from './catalogueCodes';
import {CDType} from './controlledDrug';

export const PrescribableType = {
  Unknown: 'Unknown',
  Generic: 'Generic',
  Brand: 'Brand',
} as const;
export type PrescribableType = (typeof PrescribableType)[keyof typeof PrescribableType];

/** A product of the medicines catalogue, which follows the NHS dictionary of medicines and devices (dm+d). */
export const prescribableModel = model({
  id: opaqueText(),
  /** The catalogue import that it came with. */
  import: opaqueText(),
  name: text(),
  supplierId: optional(opaqueText()),
  supplierName: optional(text()),
  genericProductId: opaqueText(),
  brandedProductId: optionalOrNull(opaqueText()),
  formUnitId: optional(opaqueText()),
  unitOfMeasureId: optional(opaqueText()),
  unitOfMeasureName: optional(opaqueText()),
  previousGenericProductId: optional(opaqueText()),
  availabilityRestrictionCode: optionalOrNull(enumValue(AvailabilityRestrictionCode)),
  /** dm+d's category; `cdType` is the group that it falls into. */
  controlDrugCategory: optional(text()),
  cdType: optionalOrNull(enumValue(CDType)),
  isControlled: optional(bool()),
  isRefrigerated: optional(bool()),
});
export type Prescribable = Validated<typeof prescribableModel>;
export const validatePrescribable = modelValidator(prescribableModel);

type ProductIds = Partial<Pick<Prescribable, 'genericProductId' | 'brandedProductId'>>;

export const isGenericPrescribable = ({genericProductId, brandedProductId}: ProductIds): boolean =>
  Boolean(genericProductId) && !brandedProductId;

export const isBrandedPrescribable = ({brandedProductId}: ProductIds): boolean => Boolean(brandedProductId);

/** The name of a branded product has its supplier in brackets, which says nothing to patients. */
export function patientDisplayNameForPrescribable(
  product: ProductIds & Pick<Prescribable, 'name' | 'supplierName'>,
): string {
  const {name, supplierName} = product;
  if (isGenericPrescribable(product)) return name;
  return (supplierName ? name.replace(`(${supplierName})`, '') : name).trim();
}

export const pharmacyDisplayNameForPrescribable = ({name}: Pick<Prescribable, 'name'>): string => name;
