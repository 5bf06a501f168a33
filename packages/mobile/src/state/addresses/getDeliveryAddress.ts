import type {Customer, CustomerAddressType} from '@kelvo/model';
import {formatSavedAddress} from './addressMappers';

/** The customer's saved address of this kind on one line. */
export function getDeliveryAddress(
  customer: Pick<Customer, 'deliveryAddresses'> | undefined,
  addressType: CustomerAddressType,
): string | undefined {
  const saved = customer?.deliveryAddresses?.find(address => address.addressType === addressType);
  return saved && formatSavedAddress(saved);
}
