/*
 * Validates a registration that is saved bit by bit. By itself nearly every field may be missing,
 * so an empty update is valid; two functions then look at the values and tighten the rules once an
 * address or a name has been started. Members that the model doesn't know are let through.
 */
import {
  bool,
  enumValue,
  integer,
  is,
  isoDateOfBirth,
  legalName,
  model,
  modelValidatorAllowExtraFields,
  nhsNumber,
  opaqueText,
  optional,
  text,
  type Validated,
} from '@kelvo/validation';
import {customerAddressFields, optionalAddressFields} from '../addresses/customerDeliveryAddress';
import {nominationAgreed, termsAgreed} from '../consents/agreements';
import {contactNumberFields, needsContactNumber} from '../customers/contactNumbers';
import {optionalOrNull} from '../validation/validators';
import {CrowdCubeStatus} from './crowdCube';
import {proofFields} from './proofFields';

/** What a patient has answered so far. */
export const updateCustomerRegistrationModel = model({
  familyNames: optional(text()),
  givenNames: optional(text()),
  agreedTermsAndConditions: optional(termsAgreed),
  ...contactNumberFields,
  gp: optional(integer()),
  gpOdsCode: optional(opaqueText()),
  nhsNumber: optionalOrNull(nhsNumber()),
  agreedNomination: optional(nominationAgreed),
  dateOfBirth: optional(isoDateOfBirth()),
  ...optionalAddressFields,
  addressPostTown: optionalOrNull(customerAddressFields.addressPostTown),
  ...proofFields,
  isNhsVerified: optionalOrNull(bool()),
  crowdCubeStatus: optional(enumValue(CrowdCubeStatus)),
  source: optional(text()),
});
/**
 * Taken from the model alone, so the type doesn't show the fields that the functions below may
 * demand.
 */
export type UpdateCustomerRegistration = Validated<typeof updateCustomerRegistrationModel>;

/** An address comes whole, and with a number that the courier can call. */
function needsWholeAddress(registration: Partial<UpdateCustomerRegistration>) {
  // Latitude and longitude aren't looked at, so coordinates alone don't call for an address.
  const {addressLine1, addressLine2, addressLine3, addressPostTown, addressPostcode} = registration;
  if (!(addressLine1 || addressLine2 || addressLine3 || addressPostTown || addressPostcode)) return {};
  // These are the strict rules of a complete address. For example, {addressPostcode: 'LS1 1AA'} is
  // faulted for the missing first line and town, and for both contact numbers.
  return {
    addressLine1: customerAddressFields.addressLine1,
    addressPostTown: customerAddressFields.addressPostTown,
    addressPostcode: customerAddressFields.addressPostcode,
    ...needsContactNumber(registration),
  };
}

/** Both names and the terms are given together. */
const needsNamesAndTerms = ({
  familyNames,
  givenNames,
  agreedTermsAndConditions,
}: Partial<UpdateCustomerRegistration>) =>
  familyNames || givenNames || agreedTermsAndConditions
    ? {agreedTermsAndConditions: is(true), familyNames: legalName(), givenNames: legalName()}
    : {};

/**
 * Both functions see the same registration and their rules add up. With {givenNames: 'Ann'} the
 * address function returns no rules, while the other demands the family name and the terms.
 */
export const validateUpdateCustomerRegistration = modelValidatorAllowExtraFields(
  updateCustomerRegistrationModel,
  needsWholeAddress,
  needsNamesAndTerms,
);
