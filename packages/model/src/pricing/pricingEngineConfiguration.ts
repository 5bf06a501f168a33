/*
 * Defines which members the stored settings of each pricing engine must have. Each model names its
 * engine or engines in `pricingEngine`, so a configuration meant for another engine fails on that
 * member. The bundle and delivery cost rules are built once and shared between the models. Members
 * beyond those listed pass through, so a misspelt optional member goes unnoticed.
 */
import {
  array,
  is,
  model,
  modelValidator,
  modelValidatorAllowExtraFields,
  nullable,
  optional,
  orArray,
  real,
  type Validated,
} from '@kelvo/validation';
import {validateDeliveryCostMatrixModel} from './deliveryCostMatrix';
import {pricingEnginePrescribableCharges} from './pricingEngine';

/** Without an upper limit `upperLimit` is null. */
export const pricingBundleModel = model({
  lowerLimit: real(),
  upperLimit: nullable(real()),
  cost: nullable(real()),
  markup: optional(nullable(real())),
});
/**
 * `cost` and `upperLimit` must be present even when null, whereas `markup` may be left out
 * altogether.
 */
export type PricingBundle = Validated<typeof pricingBundleModel>;
export const validatePricingBundleModel = modelValidator(pricingBundleModel);

/**
 * A configuration without a delivery cost matrix is valid, so readers must cope with its absence.
 */
const deliveryCostMatrix = optional(array(validateDeliveryCostMatrixModel));
const bundles = array(validatePricingBundleModel);

// A configuration may carry further members, such as a fee, which nothing checks here.

export const medicationPlusMarkupPricingEngineConfigurationModel = modelValidatorAllowExtraFields({
  pricingEngine: is('medication_plus_markup'),
  basePrice: real(),
  basePriceBreakpoint: real(),
  markupPercentage: real(),
  deliveryCostMatrix,
});
export const validateMedicationPlusMarkupPricingEngineConfigurationModel = modelValidator(
  medicationPlusMarkupPricingEngineConfigurationModel,
);

/**
 * Unlike the first version, the prices come from bundles here, so no base price, breakpoint or
 * percentage is asked for.
 */
export const medicationPlusMarkupPricingEngineConfigurationModelV2 = modelValidatorAllowExtraFields({
  pricingEngine: is('medication_plus_markup_v2'),
  bundles,
  deliveryCostMatrix,
});
export const validateMedicationPlusMarkupPricingEngineV2ConfigurationModel = modelValidator(
  medicationPlusMarkupPricingEngineConfigurationModelV2,
);

/**
 * Both versions of this engine share one shape, so a change here affects the two of them.
 */
export const medicationBundleCostPlusDeliveryPricingEngineConfigurationModel = modelValidatorAllowExtraFields({
  pricingEngine: is('medication_bundle_cost_plus_delivery', 'medication_bundle_cost_plus_delivery_v2'),
  bundles,
  deliveryCostMatrix,
});
export const validateMedicationBundleCostPlusDeliveryPricingEngineConfigurationModel = modelValidator(
  medicationBundleCostPlusDeliveryPricingEngineConfigurationModel,
);

/**
 * One rule is made for each name in `pricingEnginePrescribableCharges`, so a name added to that
 * list is accepted here without further change.
 */
export const prescribableChargesPricingEngineConfigurationModel = modelValidatorAllowExtraFields({
  pricingEngine: orArray(...pricingEnginePrescribableCharges.map(engine => is(engine))),
  prescriptionCharge: real(),
  deliveryCostMatrix,
});
export const validatePrescribableChargesPricingEngineConfigurationModel = modelValidator(
  prescribableChargesPricingEngineConfigurationModel,
);
