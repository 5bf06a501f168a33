import type {Customer, CustomerAddressType} from '@kelvo/model';
import {formatFullAddress} from './addressMappers';

/** The customer's saved address of this kind on one line. */
export function getDeliveryAddress(
  customer: Pick<Customer, 'deliveryAddresses'> | undefined,
  addressType: CustomerAddressType,
): string | undefined {
  const saved = customer?.deliveryAddresses?.find(address => address.addressType === addressType);
  return (
    saved &&
    formatFullAddress({
      line1: saved.addressLine1,
      line2: saved.addressLine2,
      line3: saved.addressLine3,
      postTown: saved.addressPostTown,
      postcode: saved.addressPostcode,
    })
  );
}
