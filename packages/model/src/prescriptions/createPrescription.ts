/*
 * Declares what a sender gives to create a prescription, in one model for partners and one for the
 * NHS. The NHS model is built from the private one: it takes over the fields, leaves out five and
 * replaces four with stricter ones. A field added to the private model therefore reaches the NHS
 * model too, unless the call of `omit` names it. Each model yields both a static type and a
 * validator, so the two can't drift apart.
 */
import {omit} from '@kelvo/utilities';
import {
  array,
  email,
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
} from '@kelvo/validation';
import {validatePrescriptionAddress, validatePrescriptionDeliveryAddress} from '../addresses/prescriptionAddress';
import {KnownHealthcareProviderId} from '../healthcareProviders/knownHealthcareProviderId';
import {optionalOrNull} from '../validation/validators';
import {validateCreatePrescriptionItemModel} from './prescriptionItem';
import {PrescriptionTreatmentType, PrescriptionType} from './prescriptionType';

/**
 * Both details are optional, so a prescriber may be given with a name alone or a number alone.
 */
const prescriptionPrescriberModel = model({
  name: optional(text()),
  gmcNumber: optional(text()),
});

/** From a partner, such as a clinic. */
export const CreatePrivatePrescriptionModel = model({
  /** The sender's own id. */
  externalPrescriptionId: optional(opaqueText()),
  givenNames: text(),
  familyNames: text(),
  dateOfBirth: isoDateOfBirth(),
  email: email(),
  mobile: optionalOrNull(mobilePhoneNumber()),
  landline: optionalOrNull(ukPhoneNumber()),
  healthcareProviderId: opaqueText(),
  items: optional(array(validateCreatePrescriptionItemModel)),
  address: optional(validatePrescriptionAddress),
  prescriptionReferenceNumber: text(19, 19),
  prescriber: optional(modelValidator(prescriptionPrescriberModel)),
  callbackUrl: optional(text()),
  issuedAt: optional(isoDateTime()),
  nhsNumber: optional(nhsNumber()),
  prescriptionType: optional(enumValue(PrescriptionType)),
  prescriptionTreatmentType: optional(enumValue(PrescriptionTreatmentType)),
  prescriptionBasketId: optional(text()),
  deliveryAddress: optional(validatePrescriptionDeliveryAddress),
  maxDispenses: optional(integer()),
  expiresAt: optional(isoDateTime()),
});
export type CreatePrivatePrescription = Validated<typeof CreatePrivatePrescriptionModel>;
export const validateCreatePrivatePrescriptionModel = modelValidator(CreatePrivatePrescriptionModel);

/**
 * The replacements must follow the spread, since the later of two equal keys wins: placed before
 * it, they would be undone by the private fields. Here the sender's own id is required and the
 * provider can only be the NHS. A field left out is not just optional but unknown, so an NHS
 * prescription that carries an email is faulted for it.
 */
export const CreateNHSPrescription = model({
  ...omit(CreatePrivatePrescriptionModel, 'email', 'callbackUrl', 'deliveryAddress', 'maxDispenses', 'expiresAt'),
  externalPrescriptionId: opaqueText(),
  givenNames: legalName(),
  familyNames: legalName(),
  healthcareProviderId: is(KnownHealthcareProviderId.NHS),
});
export type CreateNHSPrescription = Validated<typeof CreateNHSPrescription>;
export const validateCreateNHSPrescriptionModel = modelValidator(CreateNHSPrescription);
