/*
 * Describes and checks the request that pays for an order: which items, where and how to deliver
 * them, and how to pay. The model is the single source, from which both the static type and the
 * runtime validator are derived, so a field changed here changes both. Payment details are checked
 * by their own validator, nested as a field.
 */
import {
  array,
  enumValue,
  model,
  modelValidator,
  opaqueText,
  optional,
  real,
  text,
  type Validated,
} from '@kelvo/validation';
import {OrderState} from '../orders/orderState';
import {validatePaymentInfo} from '../payments/paymentInfo';
import {capitalise} from '../validation/validators';

/**
 * Latitude and longitude are optional separately, so the model accepts one without the other.
 */
export const payForOrderModel = model({
  id: opaqueText(),
  orderItemIds: array(opaqueText()),
  orderState: enumValue(OrderState),
  deliveryLine1: text(),
  deliveryLine2: text(undefined, 0),
  deliveryLine3: text(undefined, 0),
  deliveryPostTown: capitalise(text()),
  deliveryPostcode: capitalise(text()),
  deliveryLatitude: optional(real()),
  deliveryLongitude: optional(real()),
  deliveryOrganisationName: optional(text()),
  deliveryBuildingName: optional(text()),
  deliverySubBuildingName: optional(text()),
  deliveryStreetNumber: optional(text()),
  deliveryStreetName: optional(text()),
  payment: optional(validatePaymentInfo),
  attemptId: optional(opaqueText()),
  deliveryOptionId: opaqueText(),
  timeslotId: optional(opaqueText()),
  deliveryInstructions: optional(text()),
  distance: optional(real()),
});
export type PayForOrder = Validated<typeof payForOrderModel>;
export const validatePayForOrder = modelValidator(payForOrderModel);
