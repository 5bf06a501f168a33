import {
  type Address,
  addressToDeliveryAddress,
  CustomerAddressType,
  getAddressTextFromDeliveryAddress,
} from '@kelvo/model';

export const addressText = (address: Address): string =>
  getAddressTextFromDeliveryAddress(addressToDeliveryAddress(address, CustomerAddressType.Checkout));
