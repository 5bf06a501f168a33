import {
  type Address,
  addressToDeliveryAddress,
  CustomerAddressType,
  getAddressTextFromDeliveryAddress,
} from '@kelvo/model';

/** However somebody types it: "m13he" finds "M1 3HE". */
export const plain = (text: unknown): string => String(text).toLowerCase().replace(/[\s,]/g, '');

export const addressText = (address: Address): string =>
  getAddressTextFromDeliveryAddress(addressToDeliveryAddress(address, CustomerAddressType.Checkout));
