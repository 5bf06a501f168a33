/**
 * Names the pricing engines, grouped by whether they price an order as a whole or its items one by
 * one. The groups are constant arrays, from which both the types and the checks below are derived,
 * so a new engine is added in one place.
 */
export const pricingEnginePrescribableCharges = [
  'prescribable_charges',
  'prescribable_charges_v2',
  'prescribable_charges_v3',
  'prescribable_charges_v4',
  'prescribable_charges_v5',
] as const;
export type PricingEnginePrescribableCharges = (typeof pricingEnginePrescribableCharges)[number];

/**
 * Includes the engines for prescribable charges, so a name can belong to both groups.
 */
export const pricingEngineOrder = [
  ...pricingEnginePrescribableCharges,
  'medication_bundle_cost_plus_delivery',
  'medication_bundle_cost_plus_delivery_v2',
] as const;
export type PricingEngineOrder = (typeof pricingEngineOrder)[number];

export const pricingEngineOrderItem = ['medication_plus_markup', 'medication_plus_markup_v2'] as const;
export type PricingEngineOrderItem = (typeof pricingEngineOrderItem)[number];

export const PricingEngineOutputOrderType = {
  Bundled: 'bundled',
  Itemised: 'itemised',
  PrescribableCharges: 'prescribable_charges',
} as const;
export type PricingEngineOutputOrderType =
  (typeof PricingEngineOutputOrderType)[keyof typeof PricingEngineOutputOrderType];

interface PricingEngineConfiguration {
  pricingEngine?: string;
}

/**
 * Takes a bare name, unlike the two checks below, and is false for undefined. Comparing with
 * `some` allows any string, where `includes` would accept only the listed names.
 */
export const isPricingEnginePrescribableCharges = (name: string | undefined) =>
  pricingEnginePrescribableCharges.some(engine => engine === name);

export const isOrderPricingEngine = (configuration: PricingEngineConfiguration) =>
  pricingEngineOrder.some(engine => engine === configuration.pricingEngine);

/**
 * Shares no name with the order engines, so a configuration passes at most one of these two
 * checks.
 */
export const isOrderItemPricingEngine = (configuration: PricingEngineConfiguration) =>
  pricingEngineOrderItem.some(engine => engine === configuration.pricingEngine);
