import {
  bool,
  integer,
  model,
  modelValidator,
  opaqueText,
  optional,
  real,
  text,
  type Validated,
} from '@kelvo/validation';

/** A GP practice, built from the NHS's service directory. */
export const generalPracticeModel = model({
  id: integer(),
  odsCode: opaqueText(),
  type: opaqueText(),
  subType: opaqueText(),
  status: opaqueText(),
  isPimsManaged: bool(),
  /** Sends prescriptions electronically. A patient can't choose a practice that doesn't. */
  isEpsEnabled: bool(),
  name: text(),
  address1: optional(text()),
  address2: optional(text()),
  address3: optional(text()),
  city: optional(text()),
  county: optional(text()),
  postcode: optional(text()),
  latitude: real(),
  longitude: real(),
  parentOdsCode: optional(opaqueText()),
  parentName: optional(text()),
  phone: optional(text()),
  email: optional(text()),
  website: optional(text()),
  fax: optional(text()),
  /** The practice's other name. */
  gpPracticeName: optional(text()),
  emailOverride: optional(text()),
  phoneNumberOverride: optional(text()),
  /** Accepts no requests from third parties such as the pharmacy: patients are warned. */
  noThirdPartyRequests: optional(bool()),
});
export type GeneralPractice = Validated<typeof generalPracticeModel>;
export const validateGeneralPractice = modelValidator(generalPracticeModel);
