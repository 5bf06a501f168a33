/*
 * Checks a customer's contact details, on entry and on later updates. Both phone validators also
 * run needsContactNumber, which adds nothing when one number is given and otherwise demands both
 * fields. The e-mail address is updated through a model of its own.
 */
import {
  email,
  mobilePhoneNumber,
  model,
  modelValidator,
  optional,
  ukPhoneNumber,
  type Validated,
} from '@kelvo/validation';
import {termsAgreed} from '../consents/agreements';
import {contactNumberFields, needsContactNumber} from './contactNumbers';

export const validateContactDetails = modelValidator(
  {...contactNumberFields, agreedTermsAndConditions: termsAgreed},
  needsContactNumber,
);

export const validateUpdateContactDetails = modelValidator(
  {mobile: optional(mobilePhoneNumber()), landline: optional(ukPhoneNumber())},
  needsContactNumber,
);

export const updateCustomerEmailModel = model({email: email()});
export type UpdateCustomerEmail = Validated<typeof updateCustomerEmailModel>;
export const validateUpdateCustomerEmail = modelValidator(updateCustomerEmailModel);
