import {enumValue, model, modelValidator, optional, real, text, type Validated} from '@kelvo/validation';
import {DeliveryCategory} from '../delivery/deliveryCategory';
import {capitalise} from '../validation/validators';

const postalLines = {
  addressLine1: text(),
  addressLine2: optional(text()),
  addressLine3: optional(text()),
  addressPostTown: optional(capitalise(text())),
  addressPostcode: capitalise(text()),
};

export const prescriptionAddressModel = model({
  ...postalLines,
  addressLatitude: optional(real()),
  addressLongitude: optional(real()),
});
export type PrescriptionAddress = Validated<typeof prescriptionAddressModel>;
export const validatePrescriptionAddress = modelValidator(prescriptionAddressModel);

export const prescriptionDeliveryAddressModel = model({
  ...postalLines,
  deliveryPreference: optional(enumValue(DeliveryCategory)),
  deliveryLatitude: optional(real()),
  deliveryLongitude: optional(real()),
});
export type PrescriptionDeliveryAddress = Validated<typeof prescriptionDeliveryAddressModel>;
export const validatePrescriptionDeliveryAddress = modelValidator(prescriptionDeliveryAddressModel);
