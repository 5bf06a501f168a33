import {model, optional} from '@kelvo/validation';
import {customerAddressFields} from './customerDeliveryAddress';

/** A customer's home address in a change that may leave it out. */
export const optionalAddressFields = model({
  ...customerAddressFields,
  addressPostTown: optional(customerAddressFields.addressPostTown),
  addressPostcode: optional(customerAddressFields.addressPostcode),
  addressLine1: optional(customerAddressFields.addressLine1),
});
