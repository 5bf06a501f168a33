/*
 * Checks the query for a customer's repeats and the edits made to them. A single edit must have a
 * supply date and keeps its days within a range; edits sent as a list go through a looser model
 * built from the same fields. That model spreads the strict one first and then redefines two
 * fields, an order that matters because the later definition wins.
 */
import {
  and,
  array,
  bool,
  integer,
  isoDateTime,
  model,
  modelValidator,
  opaqueText,
  optional,
  real,
  type Validated,
} from '@kelvo/validation';
import {validatePrescribableId} from '../medicines/prescribableId';
import {validateQueryOptions} from '../rest/queryOptions';
import {inRange} from '../validation/validators';

export const customerRepeatFilterModel = model({
  customerId: optional(opaqueText()),
});
/**
 * No sort keys are passed, so this list offers none to sort by.
 */
export const validateCustomerRepeatQuery = validateQueryOptions(modelValidator(customerRepeatFilterModel));

/**
 * Both bounds are exclusive and the field is also checked as an integer, so the accepted values
 * run from 0 to 400. Moving a bound means changing the message too.
 */
const supplyDays = inRange({
  minExclusive: -1,
  maxExclusive: 401,
  message: 'Expected supply in days must be between 0 and 400',
});

/** One repeat as staff edit it. */
export const customerRepeatUpdateValidationModel = model({
  prescribableId: validatePrescribableId,
  lastSupplied: isoDateTime(),
  expectedSupplyInDays: optional(and(integer(), supplyDays)),
  quantity: real(),
  unit: opaqueText(),
  /** In place of what the GP's record (IM1) says. */
  im1QuantityOverride: optional(integer()),
  im1UnitOverride: optional(opaqueText()),
});
export type CustomerRepeatUpdate = Validated<typeof customerRepeatUpdateValidationModel>;
/**
 * For one repeat on its own; the entries of updatedRepeats don't pass through it.
 */
export const validateCustomerRepeatUpdate = modelValidator(customerRepeatUpdateValidationModel);

/** One repeat of several: it may never have been supplied, and any number of days passes. */
export const customerRepeatApiUpdateValidationModel = model({
  ...customerRepeatUpdateValidationModel,
  lastSupplied: optional(isoDateTime()),
  expectedSupplyInDays: optional(integer()),
});

/**
 * Each entry is checked by the looser model, so 1000 days, which validateCustomerRepeatUpdate
 * rejects, passes here.
 */
export const updateCustomerRepeatsValidationModel = model({
  customerId: opaqueText(),
  updatedRepeats: optional(array(modelValidator(customerRepeatApiUpdateValidationModel))),
  sendNotification: optional(bool()),
  refetchIm1Repeats: optional(bool()),
});
export type UpdateCustomerRepeats = Validated<typeof updateCustomerRepeatsValidationModel>;
export const validateUpdateCustomerRepeats = modelValidator(updateCustomerRepeatsValidationModel);
