/*
 * Defines the shapes that describe a patient's IM1 link to their practice, each with its
 * validator. One record holds the link itself, two hold settings for the patient's and the
 * practice's side, and the last takes details typed in by hand. Each static type is derived from
 * its model, so an edit to the model changes the type and the check together.
 */
import {
  bool,
  enumValue,
  integer,
  isoDateTime,
  model,
  modelValidator,
  opaqueText,
  optional,
  type Validated,
} from '@kelvo/validation';

// IM1 is the NHS's interface through which a patient's account reads and writes in the system of their GP practice.

export const CustomerLinkageDataSource = {
  NHS_LOGIN: 'NHS_LOGIN',
  MANUAL: 'MANUAL',
} as const;
export type CustomerLinkageDataSource = (typeof CustomerLinkageDataSource)[keyof typeof CustomerLinkageDataSource];

/**
 * Spread into other models, so both times sit beside their fields and not in a nested object.
 */
const times = model({
  createdAt: isoDateTime(),
  updatedAt: isoDateTime(),
});

/**
 * The im1 fields are optional one by one, so a record can hold some or none of them: check each
 * before use.
 */
export const customerLinkageDataModel = model({
  id: opaqueText(),
  userId: opaqueText(),
  im1AccountId: optional(opaqueText()),
  im1OdsCode: optional(opaqueText()),
  im1LinkageKey: optional(opaqueText()),
  im1LinkActive: optional(bool()),
  im1PatientId: optional(opaqueText()),
  ...times,
  isStale: bool(),
  source: enumValue(CustomerLinkageDataSource),
});
export type CustomerLinkageData = Validated<typeof customerLinkageDataModel>;
export const validateCustomerLinkageData = modelValidator(customerLinkageDataModel);

export const customerLinkageSettingsModel = model({
  id: opaqueText(),
  im1PatientId: opaqueText(),
  repeatPrescriptionsEnabled: bool(),
  /** Somebody else uses the link for the patient. */
  isProxied: bool(),
});
export type CustomerLinkageSettings = Validated<typeof customerLinkageSettingsModel>;
export const validateCustomerLinkageSettings = modelValidator(customerLinkageSettingsModel);

/**
 * A practice may have no gpId here, so odsCode is the reference that is sure to be present.
 */
export const practiceLinkageSettingsModel = model({
  id: opaqueText(),
  gpId: optional(integer()),
  odsCode: opaqueText(),
  repeatPrescriptionsSupported: bool(),
  medicalRecordSupported: bool(),
  inputRequiresPrescribingComment: bool(),
  ...times,
});
export type PracticeLinkageSettings = Validated<typeof practiceLinkageSettingsModel>;
export const validatePracticeLinkageSettings = modelValidator(practiceLinkageSettingsModel);

/** Entered by hand, from what the practice gave the patient. */
export const manualIm1DataModel = model({
  linkageKey: opaqueText(),
  odsCode: opaqueText(),
  accountId: opaqueText(),
});
export type ManualIm1Data = Validated<typeof manualIm1DataModel>;
export const validateManualIm1DataModel = modelValidator(manualIm1DataModel);
