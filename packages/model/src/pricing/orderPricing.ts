/*
 * Validates what is handed to a pricing engine, for whole orders and for single items. The base
 * model checks the engine's name and the items; a function then picks the configuration model that
 * belongs to that engine. Extra fields are allowed, as the configuration's fields aren't part of
 * the base model.
 */
import {any, array, is, model, modelValidatorAllowExtraFields} from '@kelvo/validation';
import {validateOrderItemPricingModel} from './orderItemPricing';
import {
  isOrderPricingEngine,
  isPricingEnginePrescribableCharges,
  pricingEngineOrder,
  pricingEngineOrderItem,
} from './pricingEngine';
import {
  medicationBundleCostPlusDeliveryPricingEngineConfigurationModel,
  medicationPlusMarkupPricingEngineConfigurationModel,
  medicationPlusMarkupPricingEngineConfigurationModelV2,
  prescribableChargesPricingEngineConfigurationModel,
} from './pricingEngineConfiguration';

// A record to price holds its engine's configuration beside the items.

export const pricingEngineOrderModel = model({
  pricingEngine: is(...pricingEngineOrder),
  orderItems: array(validateOrderItemPricingModel),
  deliveryOptionWithAvailability: any(),
});
export const validatePricingEngineOrderModel = modelValidatorAllowExtraFields(pricingEngineOrderModel, order => {
  // Has to come first: these engines are order engines too, so the check below would also accept
  // them and choose the wrong configuration.
  if (isPricingEnginePrescribableCharges(order.pricingEngine)) {
    return prescribableChargesPricingEngineConfigurationModel;
  }
  // What is left are the two bundle engines, which share one configuration.
  return isOrderPricingEngine(order) ? medicationBundleCostPlusDeliveryPricingEngineConfigurationModel : undefined;
});

export const pricingEngineOrderItemModel = model({
  pricingEngine: is(...pricingEngineOrderItem),
  orderItem: validateOrderItemPricingModel,
});
export const validatePricingEngineOrderItemModel = modelValidatorAllowExtraFields(
  pricingEngineOrderItemModel,
  ({pricingEngine}) => {
    // Covers both engines for items, so a third one needs a case here to have its configuration
    // checked.
    switch (pricingEngine) {
      case 'medication_plus_markup':
        return medicationPlusMarkupPricingEngineConfigurationModel;
      case 'medication_plus_markup_v2':
        return medicationPlusMarkupPricingEngineConfigurationModelV2;
    }
  },
);
