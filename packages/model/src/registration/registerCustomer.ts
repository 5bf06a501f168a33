/*
 * Validates a customer's full registration, the step that asks for the GP, and the command that
 * completes a guest's registration. The registration model is put together from field groups that
 * other models share, so a change to a group reaches beyond this model. The order of its fields is
 * also the order in which faults are reported.
 */
import {
  bool,
  enumValue,
  integer,
  isoDateOfBirth,
  legalName,
  model,
  modelValidator,
  nhsNumber,
  opaqueText,
  optional,
  text,
  type Validated,
  type Validator,
} from '@kelvo/validation';
import {customerAddressFields} from '../addresses/customerDeliveryAddress';
import {termsAgreed} from '../consents/agreements';
import {contactNumberFields} from '../customers/contactNumbers';
import {optionalOrNull} from '../validation/validators';
import {CrowdCubeStatus} from './crowdCube';
import {proofFields} from './proofFields';

/** The registration screens send exactly those of the collected values whose names stand here. */
export const registerCustomerRequestModel = model({
  ...contactNumberFields,
  gp: integer(),
  nhsNumber: optionalOrNull(text()),
  dateOfBirth: isoDateOfBirth(),
  ...customerAddressFields,
  givenNames: legalName(),
  familyNames: legalName(),
  agreedTermsAndConditions: bool(),
  ...proofFields,
  agreedAlphaTermsAndConditions: optional(bool()),
  referralCode: optional(text()),
  isNhsVerified: optionalOrNull(bool()),
  crowdCubeStatus: optional(enumValue(CrowdCubeStatus)),
});
/**
 * The type describes the values after validation, so `gp` is a number even where a screen sent
 * text.
 */
export type RegisterCustomerRequest = Validated<typeof registerCustomerRequestModel>;
/**
 * Unknown members are faults here, unlike in the update of a registration. The NHS number is taken
 * as any text, and `agreedTermsAndConditions` may be false.
 */
export const validateRegisterCustomerRequest = modelValidator(registerCustomerRequestModel);

/**
 * Stricter than the registration: an NHS number may be left out, but one that is given must have a
 * correct check digit.
 */
export const validateRegisterGp = modelValidator({
  gp: integer(),
  gpOdsCode: optional(opaqueText()),
  nhsNumber: optional(nhsNumber()),
});

/** A guest becomes a full user with a password and the terms. Who asks brings the rule for passwords. */
export const completeGuestCustomerRegistrationCmdValidationModel = <Password>(password: Validator<Password>) =>
  model({
    password,
    agreedTermsAndConditions: termsAgreed,
  });

/**
 * Returns a new validator for each password rule, so build it once per rule and keep it.
 */
export const validateCompleteGuestCustomerRegistrationCmd = <Password>(password: Validator<Password>) =>
  modelValidator(completeGuestCustomerRegistrationCmdValidationModel(password));
