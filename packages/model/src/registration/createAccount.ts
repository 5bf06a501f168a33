/*
 * Validates the creation of an account, once as a request and once as a form. Both start from the
 * same fields; the form swaps in rules whose messages a person can act on. Each has a variant that
 * also asks for confirmation of a GP in England.
 */
import {email, is, model, modelValidator, optional, text, type Validated} from '@kelvo/validation';
import {termsAgreed} from '../consents/agreements';
import {required} from '../validation/validators';
import {referralFields} from './referralFields';

/**
 * The agreement must be exactly true; a missing one is a fault, as is false.
 */
export const registerUserRequestModel = model({
  email: email(),
  givenNames: optional(text()),
  familyNames: optional(text()),
  referralCode: optional(text()),
  ...referralFields,
  agreedTermsAndConditions: is(true),
  delegationNonce: optional(text()),
});
export type RegisterUserRequest = Validated<typeof registerUserRequestModel>;
export const validateRegisterUserRequest = modelValidator(registerUserRequestModel);

// A form says what is missing, where a request must be exactly right.
const registerFormModel = model({
  ...registerUserRequestModel,
  agreedTermsAndConditions: termsAgreed,
});
/**
 * The later `agreedTermsAndConditions` replaces the spread one, so the order of the two matters in
 * the model above.
 */
export const validateRegisterForm = modelValidator(registerFormModel);

/**
 * The request counterpart of the form below: here too `agreedSurgery` must be exactly true.
 */
export const validateRegisterUserWithGpInEnglandConfirmation = modelValidator({
  ...registerUserRequestModel,
  agreedSurgery: is(true),
});

export const validateRegisterFormWithGpInEnglandField = modelValidator({
  ...registerFormModel,
  agreedSurgery: required('You must confirm that your GP is registered in England'),
});
