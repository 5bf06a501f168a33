import type {CustomerDeliveryAddress} from '@kelvo/model';

/** As much of an address as tells it from the others. */
export const shortAddress = ({addressLine1, addressPostTown, addressPostcode}: CustomerDeliveryAddress) =>
  [addressLine1, addressPostTown, addressPostcode].join(', ');
