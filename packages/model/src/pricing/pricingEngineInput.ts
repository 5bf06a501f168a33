/*
 * Describes two requests for a price: one for a whole order with its delivery, one for a single
 * order item of a healthcare provider. Each model gives both the static type and the validator, so
 * the two can't drift apart.
 */
import {array, enumValue, model, modelValidator, opaqueText, optional, text, type Validated} from '@kelvo/validation';
import {validateAddress} from '../addresses/address';
import {OrderState} from '../orders/orderState';
import {validateOrderItemPricingModel} from './orderItemPricing';

/**
 * The delivery option and the address are required, while `orderItemIds` and `orderState` may be
 * left out. A state that is given must be one of `OrderState`.
 */
export const pricingEngineInputPublicModel = model({
  orderId: opaqueText(),
  orderItemIds: optional(array(opaqueText())),
  orderState: optional(enumValue(OrderState)),
  deliveryOptionId: opaqueText(),
  address: validateAddress,
});
export type PricingEngineInputPublic = Validated<typeof pricingEngineInputPublicModel>;
export const validatePricingEngineInputPublicModel = modelValidator(pricingEngineInputPublicModel);

/**
 * The item is checked by the same validator that other pricing records use.
 */
export const calculateOrderItemPriceWithOrderPricingEngineInputModel = model({
  healthcareProviderId: text(),
  orderItem: validateOrderItemPricingModel,
});
export type CalculateOrderItemPriceWithOrderPricingEngineInput = Validated<
  typeof calculateOrderItemPriceWithOrderPricingEngineInputModel
>;
export const validatecalculateOrderItemPriceWithOrderPricingEngineInputModel = modelValidator(
  calculateOrderItemPriceWithOrderPricingEngineInputModel,
);
