import {enumValue, model, modelValidator, optional, real, text, type Validated} from '@kelvo/validation';
import {capitalise, optionalOrNull} from '../validation/validators';
import {CustomerAddressType} from './customerAddressType';

/** A postal address under the names that a customer's records use. */
export const customerAddressFields = model({
  addressUdprn: optionalOrNull(real()),
  addressUmprn: optionalOrNull(real()),
  addressBuildingNumber: optionalOrNull(text()),
  addressBuildingName: optionalOrNull(text()),
  addressSubBuildingName: optionalOrNull(text()),
  addressStreetNumber: optionalOrNull(text()),
  addressStreetName: optionalOrNull(text()),
  addressCounty: optionalOrNull(text()),
  addressPostTown: capitalise(text()),
  addressPostcode: capitalise(text()),
  addressCountry: optionalOrNull(text()),
  addressLine1: text(),
  addressLine2: optionalOrNull(text()),
  addressLine3: optionalOrNull(text()),
  addressLongitude: optionalOrNull(real()),
  addressLatitude: optionalOrNull(real()),
});

/** A customer's home address in a change that may leave it out. */
export const optionalAddressFields = model({
  ...customerAddressFields,
  addressPostTown: optional(customerAddressFields.addressPostTown),
  addressPostcode: optional(customerAddressFields.addressPostcode),
  addressLine1: optional(customerAddressFields.addressLine1),
});

const savedAddressFields = model({
  ...customerAddressFields,
  /** The customer's own name for the address. */
  nickname: optionalOrNull(text()),
});
export type SavedAddressFields = Validated<typeof savedAddressFields>;

export const updateCustomerDeliveryAddressModel = model({
  addressType: enumValue(CustomerAddressType),
  ...savedAddressFields,
});
export const validateUpdateCustomerDeliveryAddressModel = modelValidator(updateCustomerDeliveryAddressModel);

export const addCustomerAdditionalDeliveryAddressModel = model({
  ...savedAddressFields,
  addressType: optional(enumValue(CustomerAddressType)),
});
export const validateAddCustomerAdditionalDeliveryAddressModel = modelValidator(
  addCustomerAdditionalDeliveryAddressModel,
);

const customerDeliveryAddressModel = model({
  id: text(),
  customerId: text(),
  addressType: optional(enumValue(CustomerAddressType)),
  ...savedAddressFields,
});
/** An address that the customer saved, as the server stores it. */
export type CustomerDeliveryAddress = Validated<typeof customerDeliveryAddressModel>;
export const validateCustomerEditAddress = modelValidator(customerDeliveryAddressModel);

/** Chooses one of the saved addresses. */
export const setDefaultAddressModel = model({addressId: text()});
export type SetDefaultAddress = Validated<typeof setDefaultAddressModel>;
export const validateSetDefaultAddress = modelValidator(setDefaultAddressModel);
