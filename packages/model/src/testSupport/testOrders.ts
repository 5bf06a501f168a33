/*
 * Checks the requests by which tests create orders, delivery attempts and repeat requests. An
 * order may carry a delivery attempt and a secondary account, each checked by its own validator
 * from this file. Most fields are optional, so a test states only what matters to it.
 */
import {
  bool,
  email,
  enumValue,
  integer,
  isoDateTime,
  model,
  modelValidator,
  opaqueText,
  optional,
  text,
  type Validated,
} from '@kelvo/validation';
import {DeliveryCategory} from '../delivery/deliveryCategory';
import {DeliveryProvider} from '../delivery/deliveryProvider';
import {OrderState} from '../orders/orderState';

/**
 * All three address lines are required here, unlike the second and third lines of a test customer.
 */
export const testCreateDeliveryAttempt = model({
  /** In pence. */
  paymentTotal: integer(),
  deliveryLine1: text(),
  deliveryLine2: text(),
  deliveryLine3: text(),
  deliveryPostTown: text(),
  deliveryPostcode: text(),
  deliveryCategory: enumValue(DeliveryCategory),
  deliveryProvider: enumValue(DeliveryProvider),
});
export type TestCreateDeliveryAttempt = Validated<typeof testCreateDeliveryAttempt>;
export const validateCreateDeliveryAttempt = modelValidator(testCreateDeliveryAttempt);

export const validateSecondaryAccount = modelValidator({
  givenName: opaqueText(),
  familyName: opaqueText(),
});

/**
 * deliveryOptionCategory is any text, while the category within the delivery attempt must be a
 * DeliveryCategory.
 */
export const validateTestCreateOrder = modelValidator({
  deliveryAttempt: optional(validateCreateDeliveryAttempt),
  deliveryOptionCategory: optional(text()),
  /** How many. */
  chargeableItems: optional(integer()),
  customerEmail: email(),
  healthcareProviderId: opaqueText(),
  secondaryAccount: optional(validateSecondaryAccount),
});

/**
 * Takes the order state directly, so a test can ask for an order in a given state.
 */
export const validateTestCreateOrderWithMagicLink = modelValidator({
  customerEmail: email(),
  chargeableItems: optional(integer()),
  orderHealthcareProviderId: optional(text()),
  orderState: optional(enumValue(OrderState)),
  deliveryCategory: optional(enumValue(DeliveryCategory)),
  addTestCard: optional(bool()),
});

/**
 * The dates are checked one by one, not against each other: a completed date without a processed
 * one passes, and getRepeatRequestState reads such a request as completed.
 */
export const validateTestCreateRepeatRequest = modelValidator({
  customerEmail: email(),
  created: optional(isoDateTime()),
  processed: optional(isoDateTime()),
  completed: optional(isoDateTime()),
  note: optional(text()),
});
