import type {SavedAddressFields} from './customerDeliveryAddress';

interface AddressParts {
  addressLine1?: string | null;
  addressLine2?: string | null;
  addressLine3?: string | null;
  addressPostTown?: string | null;
  addressPostCode?: string | null;
  addressLatitude?: number | null;
  addressLongitude?: number | null;
  /** Leaves the coordinates out. */
  displayOnly?: boolean;
}

/** The address on one line: "1 High Street, LEEDS, LS1 1AA". */
export const getAddressTextFromAddress = (address: AddressParts): string =>
  [
    address.addressLine1,
    address.addressLine2,
    address.addressLine3,
    address.addressPostTown?.toUpperCase(),
    address.addressPostCode?.toUpperCase(),
    ...(address.displayOnly ? [] : [address.addressLatitude, address.addressLongitude]),
  ]
    .filter(Boolean)
    .join(', ');

export const getAddressTextFromDeliveryAddress = (saved: SavedAddressFields): string =>
  getAddressTextFromAddress({
    addressLine1: saved.addressLine1,
    addressLine2: saved.addressLine2,
    addressLine3: saved.addressLine3,
    addressPostTown: saved.addressPostTown,
    addressPostCode: saved.addressPostcode,
    displayOnly: true,
  });
