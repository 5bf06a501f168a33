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

export const validateEnterNames = modelValidator({familyNames: legalName(), givenNames: legalName()});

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
