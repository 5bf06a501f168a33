import {
  bool,
  enumValue,
  integer,
  is,
  isoDateOfBirth,
  isoDateTime,
  legalName,
  mobilePhoneNumber,
  model,
  modelValidator,
  nhsNumber,
  opaqueText,
  optional,
  text,
  ukPhoneNumber,
  type Validated,
  type Validator,
} from '@kelvo/validation';
import {customerAddressFields} from '../addresses/customerDeliveryAddress';
import {termsAgreed} from '../consents/agreements';
import {ExemptionCode} from '../exemptions/exemptionCode';
import {optionalOrNull} from '../validation/validators';
import {validCrowdCubeStatus} from './crowdCube';

/** The registration screens send exactly those of the collected values whose names stand here. */
export const registerCustomerRequestModel = model({
  mobile: optionalOrNull(mobilePhoneNumber()),
  landline: optionalOrNull(ukPhoneNumber()),
  gp: integer(),
  nhsNumber: optionalOrNull(text()),
  dateOfBirth: isoDateOfBirth(),
  ...customerAddressFields,
  givenNames: legalName(),
  familyNames: legalName(),
  agreedTermsAndConditions: bool(),
  proofOfIdentityFileId: optionalOrNull(opaqueText()),
  exemptionCode: optionalOrNull(enumValue(ExemptionCode)),
  exemptionUpdated: optional(isoDateTime()),
  benefitClaimant: optional(text()),
  claimantDateOfBirth: optional(isoDateOfBirth()),
  claimantNiNumber: optional(text()),
  exemptionEvidenceFileId: optionalOrNull(opaqueText()),
  agreedAlphaTermsAndConditions: optional(bool()),
  referralCode: optional(text()),
  isNhsVerified: optionalOrNull(bool()),
  crowdCubeStatus: optional(is(...validCrowdCubeStatus)),
});
export type RegisterCustomerRequest = Validated<typeof registerCustomerRequestModel>;
export const validateRegisterCustomerRequest = modelValidator(registerCustomerRequestModel);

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

export const validateCompleteGuestCustomerRegistrationCmd = <Password>(password: Validator<Password>) =>
  modelValidator(completeGuestCustomerRegistrationCmdValidationModel(password));
