/*
 * Describes the packs dispensed for an order item and validates them, singly or as a list. The
 * number of packs must be whole, while the quantities may be fractions.
 */
import {array, bool, integer, model, modelValidator, opaqueText, real, type Validated} from '@kelvo/validation';
import {optionalOrNull} from '../validation/validators';

/** How much of one pack was dispensed for an order item. */
export const modelDispensedPack = model({
  prescribablePackId: opaqueText(),
  quantityPerPack: real(),
  quantityInPackDispensed: real(),
  numberOfPacksDispensed: integer(),
  isSplit: bool(),
  unitOfMeasureName: optionalOrNull(opaqueText()),
});
export type DispensedPack = Validated<typeof modelDispensedPack>;
export const validateDispensedPack = modelValidator(modelDispensedPack);

/**
 * Each entry goes through the validator for a single pack, so both requests follow the same rules.
 */
export const modelAddPrescribablePacksToOrderItem = model({
  packs: array(validateDispensedPack),
});
export type AddPrescribablePacksToOrderItem = Validated<typeof modelAddPrescribablePacksToOrderItem>;
export const validateAddPrescribablePacksToOrderItem = modelValidator(modelAddPrescribablePacksToOrderItem);
