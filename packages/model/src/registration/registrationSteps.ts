/*
 * Validates the registration screens one at a time, each with its own small set of required
 * fields. Agreements use shared rules.
 */
import {
  bool,
  email,
  isoDateOfBirth,
  legalName,
  mobilePhoneNumber,
  modelValidator,
  optional,
  text,
} from '@kelvo/validation';
import {customerAddressFields} from '../addresses/customerDeliveryAddress';
import {nominationAgreed, termsAgreed} from '../consents/agreements';
import {contactNumberFields, needsContactNumber} from '../customers/contactNumbers';
import {capitalise} from '../validation/validators';

/**
 * Marketing consent may be left out or refused, while the terms must be agreed to.
 */
export const validateRegisterName = modelValidator({
  familyNames: legalName(),
  givenNames: legalName(),
  dateOfBirth: isoDateOfBirth(),
  agreedTermsAndConditions: termsAgreed,
  marketingConsent: optional(bool()),
});

export const validateRegisterDateOfBirth = modelValidator({dateOfBirth: isoDateOfBirth()});

/**
 * Here the mobile number is required by itself, and a landline can't stand in for it.
 */
export const validateRegisterMobile = modelValidator({mobile: mobilePhoneNumber()});

/**
 * The second argument adds rules that depend on the values entered: at least one contact number
 * has to be there, which rules for single fields can't express.
 */
export const validateRegisterAddress = modelValidator(
  {
    ...customerAddressFields,
    ...contactNumberFields,
    agreedTermsAndConditions: termsAgreed,
  },
  needsContactNumber,
);

export const validateRegisterNomination = modelValidator({agreedNomination: nominationAgreed});

/** For somebody whom the pharmacy can't serve yet. */
export const validateRegisterInterest = modelValidator({
  email: email(),
  fullName: text(),
  postCode: capitalise(text()),
});
