/*
 * Defines a healthcare provider in three shapes: the full record, the request that creates one and
 * the request that changes one. The full record has an id and a creation date, which neither
 * request declares. Providers form a tree through parentId.
 */
import {
  bool,
  integer,
  isoDateTime,
  model,
  modelValidator,
  opaqueText,
  optional,
  text,
  type Validated,
} from '@kelvo/validation';
import {optionalOrNull} from '../validation/validators';
import {validateHealthcareProviderConfiguration} from './healthcareProviderConfiguration';

export const healthcareProviderValidationModel = model({
  id: opaqueText(),
  name: text(),
  shortName: optionalOrNull(text()),
  patientFacingName: optionalOrNull(text()),
  isPrivateProvider: bool(),
  /** Without one the nearest configured ancestor's applies. */
  configuration: optionalOrNull(validateHealthcareProviderConfiguration),
  /** Following the parents from any provider ends at a root, which has none. */
  parentId: optionalOrNull(opaqueText()),
  isPartner: bool(),
  dateCreated: isoDateTime(),
  prescriptionExpiresInMonths: optional(integer()),
  prescriptionMaxDispensesAllowed: optional(integer()),
});
export type HealthcareProvider = Validated<typeof healthcareProviderValidationModel>;
export const validateHealthcareProvider = modelValidator(healthcareProviderValidationModel);

/**
 * Declares no configuration, so a provider made from these fields alone relies on an ancestor's
 * until an update brings its own.
 */
export const createGenericHealthcareProviderValidationModel = model({
  name: text(),
  shortName: optional(text()),
  parentId: optional(opaqueText()),
  isPrivateProvider: bool(),
  isPartner: bool(),
});
export type CreateGenericHealthcareProvider = Validated<typeof createGenericHealthcareProviderValidationModel>;
export const validateCreateGenericHealthcareProvider = modelValidator(createGenericHealthcareProviderValidationModel);

/**
 * Each field can be left out, but a configuration that is sent is checked as a whole: it needs its
 * orders, support, notifications and accessScope even when just one setting changes. The two
 * prescription limits of the full record aren't among these fields.
 */
export const updateHealthcareProviderValidationModel = model({
  name: optional(text()),
  shortName: optional(text()),
  patientFacingName: optional(text()),
  isPrivateProvider: optional(bool()),
  configuration: optional(validateHealthcareProviderConfiguration),
  parentId: optional(opaqueText()),
  isPartner: optional(bool()),
});
export type UpdateHealthcareProvider = Validated<typeof updateHealthcareProviderValidationModel>;
export const validateUpdateHealthcareProvider = modelValidator(updateHealthcareProviderValidationModel);
