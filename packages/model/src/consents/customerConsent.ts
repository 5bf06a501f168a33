/*
 * Checks consent changes, sent singly or as a list. The validator of one change serves as the
 * field validator of both forms, so the two accept the same shape. Neither form is required, and
 * the model accepts both together.
 */
import {array, bool, enumValue, model, modelValidator, optional, type Validated} from '@kelvo/validation';
import {CustomerConsentType} from './customerConsentType';

export const customerConsentUpdateModel = model({
  consentType: enumValue(CustomerConsentType),
  consentState: bool(),
});
export type CustomerConsentUpdate = Validated<typeof customerConsentUpdateModel>;
export const validateCustomerConsentUpdate = modelValidator(customerConsentUpdateModel);

export const customerConsentUpdateRequestModel = model({
  update: optional(validateCustomerConsentUpdate),
  updates: optional(array(validateCustomerConsentUpdate)),
});
export type CustomerConsentUpdateRequest = Validated<typeof customerConsentUpdateRequestModel>;
export const validateCustomerConsentUpdateRequest = modelValidator(customerConsentUpdateRequestModel);
