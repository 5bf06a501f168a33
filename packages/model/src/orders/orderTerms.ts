import {any, integer, model, opaqueText, optional, real} from '@kelvo/validation';
import {validateAddress} from '../addresses/address';
import {validateOrderDiscountDetails} from '../pricing/orderDiscount';

/** What staff set for a whole order, when they create it and when they edit it. */
export const orderTermsModel = model({
  packageSize: opaqueText(),
  chargeableItems: optional(integer()),
  repeatRequest: optional(opaqueText()),
  deliveryOptionId: optional(opaqueText()),
  deliveryAddress: optional(validateAddress),
  /** Pence. */
  totalCostToCustomer: optional(real()),
  orderPricingDetails: optional(any()),
  orderDiscountDetails: optional(validateOrderDiscountDetails),
});
