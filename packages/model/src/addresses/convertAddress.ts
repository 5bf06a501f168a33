import type {Address} from './address';
import type {CustomerAddressType} from './customerAddressType';
import type {CustomerDeliveryAddress, SavedAddressFields} from './customerDeliveryAddress';

// An empty value (null, "", 0) becomes an absent one, except in the lines, the town and the postcode.

export const customerDeliveryAddressToAddress = (saved: SavedAddressFields): Address => ({
  udprn: saved.addressUdprn || undefined,
  umprn: saved.addressUmprn || undefined,
  buildingNumber: saved.addressBuildingNumber || undefined,
  buildingName: saved.addressBuildingName || undefined,
  subBuildingName: saved.addressSubBuildingName || undefined,
  streetNumber: saved.addressStreetNumber || undefined,
  streetName: saved.addressStreetName || undefined,
  postTown: saved.addressPostTown,
  county: saved.addressCounty || undefined,
  postcode: saved.addressPostcode,
  country: saved.addressCountry || undefined,
  latitude: saved.addressLatitude || undefined,
  longitude: saved.addressLongitude || undefined,
  line1: saved.addressLine1,
  line2: saved.addressLine2,
  line3: saved.addressLine3,
});

const toSavedFields = (address: Address): SavedAddressFields => ({
  addressUdprn: address.udprn || undefined,
  addressUmprn: address.umprn || undefined,
  addressBuildingNumber: address.buildingNumber || undefined,
  addressBuildingName: address.buildingName || undefined,
  addressSubBuildingName: address.subBuildingName || undefined,
  addressStreetNumber: address.streetNumber || undefined,
  addressStreetName: address.streetName || undefined,
  addressPostTown: address.postTown,
  addressCounty: address.county || undefined,
  addressPostcode: address.postcode,
  addressCountry: address.country || undefined,
  addressLatitude: address.latitude || undefined,
  addressLongitude: address.longitude || undefined,
  addressLine1: address.line1,
  addressLine2: address.line2,
  addressLine3: address.line3,
});

export const addressToDeliveryAddress = (address: Address, addressType: CustomerAddressType) => ({
  ...toSavedFields(address),
  addressType,
});

export const addressToCustomerDeliveryAddress = (address: Address): CustomerDeliveryAddress => ({
  id: '',
  customerId: '',
  ...toSavedFields(address),
});
