import {
  type Address,
  type CustomerDeliveryAddress,
  customerAddressFields,
  getAddressTextFromAddress,
} from '@kelvo/model';
import type {ServiceableAddress} from '../../api/orderStore';

/** A looked-up address under the names of the registration's and the customer's record. */
export const mapAutocompleteAddressSubmission = (address?: Address) => ({
  addressUdprn: address?.udprn,
  addressUmprn: address?.umprn,
  addressBuildingNumber: address?.buildingNumber,
  addressBuildingName: address?.buildingName,
  addressSubBuildingName: address?.subBuildingName,
  addressStreetNumber: address?.streetNumber,
  addressStreetName: address?.streetName,
  addressPostTown: address?.postTown,
  addressCounty: address?.county,
  addressPostcode: address?.postcode,
  addressCountry: address?.country,
  addressLine1: address?.line1,
  addressLine2: address?.line2,
  addressLine3: address?.line3,
});
export type RegistrationAddressFields = ReturnType<typeof mapAutocompleteAddressSubmission>;

/** What the pharmacy needs to tell how it delivers there. */
export const mapServiceableAddress = ({line1, line2, line3, postTown, postcode}: ServiceableAddress) => ({
  line1,
  line2,
  line3,
  postTown,
  postcode,
});

/** How an address is written on one line, throughout the app. */
export const formatFullAddress = ({line1, line2, line3, postTown, postcode}: Partial<ServiceableAddress>): string =>
  [line1, line2, line3, postTown, postcode].filter(Boolean).join(', ');

type SavedLines = Pick<
  CustomerDeliveryAddress,
  'addressLine1' | 'addressLine2' | 'addressLine3' | 'addressPostTown' | 'addressPostcode'
>;

/** The same for an address under the names of the customer's record. */
export const formatSavedAddress = (saved: Partial<SavedLines>): string =>
  formatFullAddress({
    line1: saved.addressLine1,
    line2: saved.addressLine2,
    line3: saved.addressLine3,
    postTown: saved.addressPostTown,
    postcode: saved.addressPostcode,
  });

/** Two saved addresses with the same text are the same address. */
export const getAddressString = (saved: SavedLines): string =>
  getAddressTextFromAddress({
    addressLine1: saved.addressLine1,
    addressLine2: saved.addressLine2,
    addressLine3: saved.addressLine3,
    addressPostTown: saved.addressPostTown,
    addressPostCode: saved.addressPostcode,
  });

/** An address as it takes another one's place: what it lacks is emptied, or the old flat's number would stay in it. */
export const replacingAddress = (fields: Partial<RegistrationAddressFields>): Partial<RegistrationAddressFields> =>
  Object.fromEntries(
    Object.keys(customerAddressFields).map(name => [name, fields[name as keyof RegistrationAddressFields] ?? null]),
  );
