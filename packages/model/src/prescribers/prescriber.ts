import {
  array,
  bool,
  email,
  mobilePhoneNumber,
  modelValidator,
  optional,
  prescriberRegistrationNumber,
  text,
  type Validated,
} from '@kelvo/validation';

export const validatePrescriber = modelValidator({
  name: text(),
  /** With any regulator, not only the GMC. */
  gmcNumber: prescriberRegistrationNumber(),
  healthcareProviderIds: array(text()),
  phone: mobilePhoneNumber(),
  email: email(),
  /** Once stored. */
  id: optional(text()),
  canPrescribe: optional(bool()),
  showTreatmentRequests: bool(),
});
export type Prescriber = Validated<typeof validatePrescriber>;
