import {
  bool,
  model,
  modelValidator,
  notProvided,
  opaqueText,
  optional,
  type Validated,
  type Validator,
} from '@kelvo/validation';
import {validateAddress} from '../addresses/address';

export const addressOptionsModel = model({
  shouldSetAsDefaultAddress: optional(bool()),
});
export type AddressOptions = Validated<typeof addressOptionsModel>;
export const validateAddressOptions = modelValidator(addressOptionsModel);

const setDeliveryAddressRequestModel = model({
  deliveryAddressId: optional(opaqueText()),
  newAddress: optional(validateAddress),
  options: optional(validateAddressOptions),
});
export type SetDeliveryAddressRequest = Validated<typeof setDeliveryAddressRequestModel>;

const eitherAddress = modelValidator(setDeliveryAddressRequestModel);
const notBothAddresses = modelValidator({
  deliveryAddressId: notProvided(),
  newAddress: notProvided(),
  options: optional(),
});

/** A saved address or a new one, never both. */
export const validateSetDeliveryAddressRequest: Validator<SetDeliveryAddressRequest> = input => {
  const {deliveryAddressId, newAddress} = Object(input.value);
  return deliveryAddressId && newAddress ? notBothAddresses(input) : eitherAddress(input);
};
