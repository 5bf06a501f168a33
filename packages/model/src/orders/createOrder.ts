import {
  and,
  array,
  integer,
  model,
  modelValidator,
  opaqueText,
  optional,
  text,
  type Validated,
} from '@kelvo/validation';
import {validatePricingEngineOrderModel} from '../pricing/orderPricing';
import {inRange} from '../validation/validators';
import {validateCreateOrderItem} from './orderItem';
import {orderTermsModel} from './orderTerms';

export const createOrderModel = model({
  customerId: opaqueText(),
  healthcareProviderId: opaqueText(),
  items: array(validateCreateOrderItem),
  ...orderTermsModel,
  chargeableItems: optional(and(integer(), inRange({minExclusive: -1}))),
  prescriptionReferenceNumber: optional(text()),
  prescriptionId: optional(text()),
  prescriptionBasketId: optional(text()),
  callbackUrl: optional(text()),
  externalId: optional(opaqueText()),
  prescribingPortalOrderId: optional(opaqueText()),
  prescriptionDispenseId: optional(text()),
});
export type CreateOrder = Validated<typeof createOrderModel>;
export const validateCreateOrder = modelValidator(createOrderModel, ({orderPricingDetails}) =>
  orderPricingDetails === undefined ? {} : {orderPricingDetails: validatePricingEngineOrderModel},
);
