import {array, bool, is, model, modelValidator, optional, type Validated} from '@kelvo/validation';
import {validConsentTypes} from './customerConsentType';

export const customerConsentUpdateModel = model({
  consentType: is(...validConsentTypes),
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
