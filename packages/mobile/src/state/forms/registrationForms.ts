import {customerAddressFields, optionalOrNull, required} from '@kelvo/model';
import {
  email,
  is,
  isoDateOfBirth,
  legalName,
  model,
  modelValidator,
  nhsNumber,
  optional,
  text,
  ukmobile,
  ukPhoneNumber,
  type Validator,
} from '@kelvo/validation';

export const registerUserRequestModel = model({
  email: email(),
  givenNames: optional(text()),
  familyNames: optional(text()),
  referralCode: optional(text()),
  referralTransactionId: optional(text()),
  agreedTermsAndConditions: is(true),
  agreedSurgery: is(true),
});
export const validateRegisterUserRequest = modelValidator(registerUserRequestModel);
export const validateRegisterForm = validateRegisterUserRequest;

/** Phones write ’ where the pharmacy's records have an apostrophe. */
const typedName: Validator<string> = ({value, ...input}) =>
  legalName()({...input, value: typeof value === 'string' ? value.replace(/[‘’]/g, "'") : value});

export const validateEnterNames = modelValidator({familyNames: typedName, givenNames: typedName});

export const validateDob = modelValidator({dateOfBirth: isoDateOfBirth()});

/** Either number will do, and so does none: the screens ask for one. */
export const validateContactNumber = modelValidator({
  mobile: optionalOrNull(ukmobile()),
  landline: optionalOrNull(ukPhoneNumber()),
  agreedMarketingComms: optional(),
});

export const validateNhsNumber = modelValidator({nhsNumber: optionalOrNull(nhsNumber())});

export const validateNhsNumberRequired = modelValidator({nhsNumber: nhsNumber()});

export const validateRegisterAddress = modelValidator(customerAddressFields);

export const validateRegisterNomination = modelValidator({
  agreedNomination: required('You must nominate Kelvo - Digital Pharmacy to benefit from Kelvo.'),
  agreedMarketingComms: optionalOrNull(),
});
