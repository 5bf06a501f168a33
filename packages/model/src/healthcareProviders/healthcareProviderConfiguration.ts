/*
 * Defines what a provider can configure and checks it section by section. Most sections have a
 * fixed shape with a validator of its own. Pricing has a shape that depends on its engine, so the
 * model admits anything there and a second step picks the validator by the engine's name. The
 * orders section has a rule across two of its fields, added in the same way through the second
 * argument of modelValidator.
 */
import {
  any,
  array,
  bool,
  enumValue,
  is,
  model,
  modelValidator,
  optional,
  text,
  ukPhoneNumber,
  type Validated,
  type Validator,
} from '@kelvo/validation';
import {validateAddress} from '../addresses/address';
import {DeliveryProvider} from '../delivery/deliveryProvider';
import {validateOrderDiscountDetails} from '../pricing/orderDiscount';
import {
  validateMedicationBundleCostPlusDeliveryPricingEngineConfigurationModel,
  validateMedicationPlusMarkupPricingEngineConfigurationModel,
  validateMedicationPlusMarkupPricingEngineV2ConfigurationModel,
} from '../pricing/pricingEngineConfiguration';
import {validateBrandingConfiguration} from './healthcareProviderBranding';
import {KnownPharmacyBranchIds} from './pharmacyBranch';

export const OrderCostCalculationMethod = {
  prescribableCharges: 'prescribableCharges',
  overallCost: 'overallCost',
  dynamicDuringOrder: 'dynamicDuringOrder',
} as const;
export type OrderCostCalculationMethod = (typeof OrderCostCalculationMethod)[keyof typeof OrderCostCalculationMethod];

/**
 * The branch must be one of KnownPharmacyBranchIds, so a new branch has to be added there before a
 * configuration can name it.
 */
export const ordersConfigurationValidationModel = model({
  isAutoDeliveryEnabled: bool(),
  isRepeatMedicationsAvailable: bool(),
  isDeliveryAddressEnteredOnOrderCreation: bool(),
  isDeliveryOptionEnteredOnOrderCreation: bool(),
  orderCostCalculationMethod: enumValue(OrderCostCalculationMethod),
  discountDetails: optional(validateOrderDiscountDetails),
  pharmacyBranchId: optional(enumValue(KnownPharmacyBranchIds)),
  isPrescriptionProvidedExternally: bool(),
  isReleaseRequired: optional(bool()),
});
export type OrdersConfiguration = Validated<typeof ordersConfigurationValidationModel>;
/** Who chooses the delivery option when the order is created enters its address then, too. */
export const validateOrdersConfiguration = modelValidator(ordersConfigurationValidationModel, orders =>
  orders.isDeliveryOptionEnteredOnOrderCreation ? {isDeliveryAddressEnteredOnOrderCreation: is(true)} : undefined,
);

export const SupportConfigurationValidationModel = model({
  termsAndConditionsLink: text(),
  pharmacyTel: ukPhoneNumber(),
});
export type SupportConfiguration = Validated<typeof SupportConfigurationValidationModel>;
export const validateSupportConfiguration = modelValidator(SupportConfigurationValidationModel);

export const NotificationsConfigurationValidationModel = model({
  sendOrderOnHoldNotification: optional(bool()),
  suppressAllCommsToCustomer: bool(),
  canOnlyOrderApprovedMedications: optional(bool()),
});
export type NotificationsConfiguration = Validated<typeof NotificationsConfigurationValidationModel>;

/** The ways in which a provider sends prescriptions. */
export const HealthcareProviderAccessScope = {
  Api: 'api',
  Portal: 'portal',
  TreatmentRequests: 'treatment-requests',
} as const;
export type HealthcareProviderAccessScope =
  (typeof HealthcareProviderAccessScope)[keyof typeof HealthcareProviderAccessScope];

/**
 * Orders, support, notifications and accessScope are required, the rest is optional. The optional
 * pricing is declared with any(), so this model alone tells nothing about its contents: code that
 * reads it must look at pricingEngine first.
 */
export const healthcareProviderConfigurationValidationModel = model({
  orders: validateOrdersConfiguration,
  support: validateSupportConfiguration,
  pricing: optional(any()),
  branding: optional(validateBrandingConfiguration),
  address: optional(validateAddress),
  notifications: modelValidator(NotificationsConfigurationValidationModel),
  accessScope: array(enumValue(HealthcareProviderAccessScope)),
  canOnlyOrderApprovedMedications: optional(bool()),
  deliveryOptionPrecedence: optional(array(enumValue(DeliveryProvider))),
});
export type HealthcareProviderConfiguration = Validated<typeof healthcareProviderConfigurationValidationModel>;

/**
 * Keyed by the pricingEngine text. The unknown key type allows a lookup with whatever the input
 * holds, without a cast. Both versions of the bundle engine share one validator, while the two
 * markup engines have one each. A new engine needs an entry here to have its settings checked.
 */
const pricingValidators = new Map<unknown, Validator>([
  ['medication_plus_markup', validateMedicationPlusMarkupPricingEngineConfigurationModel],
  ['medication_plus_markup_v2', validateMedicationPlusMarkupPricingEngineV2ConfigurationModel],
  ['medication_bundle_cost_plus_delivery', validateMedicationBundleCostPlusDeliveryPricingEngineConfigurationModel],
  ['medication_bundle_cost_plus_delivery_v2', validateMedicationBundleCostPlusDeliveryPricingEngineConfigurationModel],
]);

export const validateHealthcareProviderConfiguration = modelValidator(
  healthcareProviderConfigurationValidationModel,
  ({pricing}) => {
    // Object() turns a missing or null pricing into an empty object, so reading pricingEngine
    // gives undefined where it would otherwise throw.
    const validatePricing = pricingValidators.get(Object(pricing).pricingEngine);
    // With 'medication_plus_markup' this adds that engine's validator for pricing. With no
    // pricing, or an engine outside the map such as 'prescribable_charges', it returns undefined
    // and adds no rule.
    return validatePricing && {pricing: validatePricing};
  },
);
