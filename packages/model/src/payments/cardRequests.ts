import {bool, integer, model, modelValidator, optional, text, type Validated} from '@kelvo/validation';
import {required} from '../validation/validators';

export const addPaymentCardModel = model({
  /** Good for one use, from the card processor. */
  token: text(),
  setAsDefault: optional(bool()),
  /** The cardholder's. */
  name: text(),
});
export type AddPaymentCard = Validated<typeof addPaymentCardModel>;
export const validateAddPaymentCard = modelValidator(addPaymentCardModel);

export const defaultCardUpdateRequestModel = model({
  email: text(),
  /** The card's id. */
  default: text(),
});
export type DefaultCardUpdateRequest = Validated<typeof defaultCardUpdateRequestModel>;
export const validateDefaultCardUpdateRequestModel = modelValidator(defaultCardUpdateRequestModel);

export const expiryDateUpdateRequestModel = model({
  expiryMonth: integer(),
  expiryYear: integer(),
});
export type ExpiryDateUpdateRequest = Validated<typeof expiryDateUpdateRequestModel>;
export const validateExpiryDateUpdateRequestModel = modelValidator(expiryDateUpdateRequestModel);

/** The form: that both are chosen. */
export const validateUpdateExpiryDate = modelValidator({
  expiryMonth: required('You must enter a valid expiry month'),
  expiryYear: required('You must enter a valid expiry year'),
});
