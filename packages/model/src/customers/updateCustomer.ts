import {
  array,
  bool,
  email,
  enumValue,
  integer,
  isoDateOfBirth,
  legalName,
  model,
  modelValidator,
  nhsNumber,
  nullable,
  opaqueText,
  optional,
  text,
  type Validated,
} from '@kelvo/validation';
import {
  customerAddressFields,
  optionalAddressFields,
  validateUpdateCustomerDeliveryAddressModel,
} from '../addresses/customerDeliveryAddress';
import {ExemptionCode} from '../exemptions/exemptionCode';
import {optionalOrNull} from '../validation/validators';
import {contactNumberFields, needsContactNumber} from './contactNumbers';
import {CustomerAnnotation} from './customerAnnotation';

const nhsPatientFields = model({
  nhsNumber: optionalOrNull(nhsNumber()),
  gp: optional(integer()),
  ...contactNumberFields,
  isNhsVerified: optionalOrNull(bool()),
});

/** A private patient joins the NHS service, step by step. */
export const updateCustomerTelemedicinePatientModel = model({
  ...nhsPatientFields,
  ...optionalAddressFields,
  completedOnboarding: optional(bool()),
});
export type UpdateCustomerTelemedicinePatient = Validated<typeof updateCustomerTelemedicinePatientModel>;
export const validateUpdateTelemedicineNhsOnboardingRequest = modelValidator(updateCustomerTelemedicinePatientModel);

/** A partner's change of an account that stands on its own. */
export const updateMainCustomerExternalRequestModel = model({
  givenNames: legalName(),
  familyNames: legalName(),
  dateOfBirth: optional(isoDateOfBirth()),
  ...nhsPatientFields,
  email: email(),
  ...customerAddressFields,
  addressPostTown: optionalOrNull(customerAddressFields.addressPostTown),
  addressPostcode: optionalOrNull(customerAddressFields.addressPostcode),
  addressLine1: optionalOrNull(customerAddressFields.addressLine1),
  nomination: optional(bool()),
  healthcareProviderIds: array(opaqueText(), 1),
  toProvideNhsNumber: optionalOrNull(bool()),
  source: optional(text()),
  exemptionCode: optionalOrNull(enumValue(ExemptionCode)),
  mainKelvoAccountId: nullable(),
});
export type UpdateMainCustomerExternalRequest = Validated<typeof updateMainCustomerExternalRequestModel>;

/** An additional account has no e-mail address of its own. */
export const updateAdditionalCustomerExternalRequestModel = model({
  ...updateMainCustomerExternalRequestModel,
  email: nullable(),
  mainKelvoAccountId: text(),
});
export type UpdateAdditionalCustomerExternalRequest = Validated<typeof updateAdditionalCustomerExternalRequestModel>;

export const updateCustomerStaffRequestModel = model({
  ...updateMainCustomerExternalRequestModel,
  dateOfBirth: isoDateOfBirth(),
  ...optionalAddressFields,
  defaultAddress: optional(validateUpdateCustomerDeliveryAddressModel),
  autoOrderingStatus: bool(),
  tags: optional(array(enumValue(CustomerAnnotation))),
});
export type UpdateCustomerStaffRequest = Validated<typeof updateCustomerStaffRequestModel>;
export const validateUpdateCustomerStaffRequest = modelValidator(updateCustomerStaffRequestModel, needsContactNumber);
