/*
 * Checks the requests by which tests create customers and prescriptions, register, change consents
 * and delete. The fields for names, contact numbers and consents come from shared validators, so
 * test data follows the same rules as the other code that uses them. Requests about an existing
 * customer name that person by email, not by id.
 */
import {
  array,
  email,
  enumValue,
  isoDateOfBirth,
  legalName,
  model,
  modelValidator,
  nullable,
  optional,
  text,
  type Validated,
} from '@kelvo/validation';
import {validateCustomerConsentUpdate} from '../consents/customerConsent';
import {dataConsentFields} from '../consents/dataConsent';
import {contactNumberFields} from '../customers/contactNumbers';
import {KnownHealthcareProviderId} from '../healthcareProviders/knownHealthcareProviderId';
import {validatePrescribableId} from '../medicines/prescribableId';
import {optionalOrNull} from '../validation/validators';

/**
 * The healthcare providers must be among the known ids, whereas
 * createTestPrescriptionValidationModel takes any text for its single provider. The contact number
 * fields are spread in whole here; the prescription uses only the mobile.
 */
export const createEnrolledCustomer = model({
  email: email(),
  password: optional(text()),
  givenNames: legalName(),
  familyNames: legalName(),
  ...contactNumberFields,
  dateOfBirth: isoDateOfBirth(),
  gpName: optionalOrNull(text()),
  nhsNumber: nullable(text()),
  healthcareProviderIds: array(enumValue(KnownHealthcareProviderId)),
  /** The medicines that the customer takes. */
  prescriptionIds: optionalOrNull(array(validatePrescribableId)),
  addressLine1: text(),
  addressLine2: optionalOrNull(text()),
  addressLine3: optionalOrNull(text()),
  addressPostTown: text(),
  addressPostcode: text(),
  source: optionalOrNull(text()),
});
export type CreateEnrolledCustomer = Validated<typeof createEnrolledCustomer>;
/**
 * Checks the whole record at once, nested medicines included.
 */
export const validateCreateEnrolledCustomer = modelValidator(createEnrolledCustomer);

/** For a patient who is new with it. */
export const createTestPrescriptionValidationModel = model({
  email: email(),
  givenNames: legalName(),
  familyNames: legalName(),
  mobile: contactNumberFields.mobile,
  dateOfBirth: isoDateOfBirth(),
  healthcareProviderId: optionalOrNull(text()),
});
export type CreateTestPrescription = Validated<typeof createTestPrescriptionValidationModel>;
export const validateCreateTestPrescription = modelValidator(createTestPrescriptionValidationModel);

/**
 * The date of birth is plain text here, not checked as a date as in the two models above.
 */
export const validateTestRegistration = modelValidator({
  email: email(),
  dateOfBirth: optional(text()),
});

/**
 * The change sits under `update`, checked by the consent validator as a unit.
 */
export const validateTestCustomerConsentUpdateRequest = modelValidator({
  customerEmail: email(),
  update: validateCustomerConsentUpdate,
});

/**
 * Unlike the request above, the consent fields stand beside the email, not nested. The email comes
 * after the spread, so it would win over a field of the same name.
 */
export const validateTestDataConsent = modelValidator({
  ...dataConsentFields,
  customerEmail: email(),
});

export const validateTestDeleteCustomer = modelValidator({email: email()});
