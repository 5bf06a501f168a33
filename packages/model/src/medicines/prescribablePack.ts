/*
 * Models the packs of the medicines catalogue and their prices, each with its validator. Both
 * models include the same pair of ids, one generic and one branded, by which a price is matched to
 * its pack. Whether a pack or a price is generic or branded is read from that pair alone.
 */
import {
  enumValue,
  integer,
  isoDate,
  model,
  modelValidator,
  opaqueText,
  optional,
  text,
  type Validated,
} from '@kelvo/validation';
import {optionalOrNull} from '../validation/validators';
import {PrescribablePackLegalCategory} from './catalogueCodes';

/**
 * Spread into the pack and price models below, so a change to these ids applies to all three. The
 * generic id is required even for a branded pack.
 */
const prescribablePackIdModel = model({
  genericProductPackId: opaqueText(),
  brandedProductPackId: optionalOrNull(opaqueText()),
});
export type PrescribablePackId = Validated<typeof prescribablePackIdModel>;
export const validatePrescribablePackId = modelValidator(prescribablePackIdModel);
/** A price is known by the ids of its pack. */
export const validatePrescribablePackPricingId = validatePrescribablePackId;

/**
 * The size may be missing, and a reader has to allow for that: the price estimate skips such
 * packs.
 */
export const prescribablePackModel = model({
  id: opaqueText(),
  import: opaqueText(),
  name: text(),
  shortName: optionalOrNull(opaqueText()),
  genericProductId: optionalOrNull(opaqueText()),
  brandedProductId: optionalOrNull(opaqueText()),
  ...prescribablePackIdModel,
  /** In the unit of measure: tablets, millilitres. */
  quantityInPack: optional(integer()),
  unitOfMeasureId: optionalOrNull(opaqueText()),
  unitOfMeasureName: optionalOrNull(opaqueText()),
  legalCategoryCode: optionalOrNull(enumValue(PrescribablePackLegalCategory)),
});
export type PrescribablePack = Validated<typeof prescribablePackModel>;
export const validatePrescribablePack = modelValidator(prescribablePackModel);

/** Prices are in pence. */
export const prescribablePackPricingModel = model({
  id: opaqueText(),
  import: opaqueText(),
  ...prescribablePackIdModel,
  price: optionalOrNull(integer()),
  priceBasisFlag: optionalOrNull(opaqueText()),
  paymentCategoryCode: optionalOrNull(opaqueText()),
  priceValidFrom: optionalOrNull(isoDate()),
  previousPrice: optionalOrNull(integer()),
});
/**
 * The price can be null or missing although the record exists, so finding a record does not mean
 * having a price.
 */
export type PrescribablePackPricing = Validated<typeof prescribablePackPricingModel>;
export const validatePrescribablePackPricing = modelValidator(prescribablePackPricingModel);

/**
 * A branded pack has a generic id too, so the brand id has to be ruled out. With neither id, a
 * pack is neither generic nor branded.
 */
export const isGenericPrescribablePack = (pack: Partial<PrescribablePackId>): boolean =>
  Boolean(pack.genericProductPackId) && !pack.brandedProductPackId;

/**
 * A null or empty brand id counts as none.
 */
export const isBrandedPrescribablePack = (pack: Partial<PrescribablePackId>): boolean =>
  Boolean(pack.brandedProductPackId);

/**
 * Price records carry the same two ids as packs, so the same tests serve for both.
 */
export const isGenericPrescribablePackPricing = isGenericPrescribablePack;
export const isBrandedPrescribablePackPricing = isBrandedPrescribablePack;
