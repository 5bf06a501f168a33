import {bool, model, modelValidator, optional, postcode, real, text, type Validated} from '@kelvo/validation';
import {capitalise, optionalOrNull} from '../validation/validators';

/** A postal address as the address search gives it, named by its references in Royal Mail's address file. */
export const addressModel = model({
  udprn: optional(real()),
  /** One dwelling of several at the same delivery point. */
  umprn: optional(real()),
  organisationName: optional(text()),
  buildingNumber: optional(text()),
  buildingName: optional(text()),
  subBuildingName: optional(text()),
  streetNumber: optional(text()),
  streetName: optional(text()),
  county: optional(text()),
  postTown: capitalise(text()),
  postcode: capitalise(postcode()),
  country: optional(text()),
  latitude: optional(real()),
  longitude: optional(real()),
  line1: text(),
  line2: optionalOrNull(text()),
  line3: optionalOrNull(text()),
  distance: optional(real()),
  setDefaultAddress: optional(bool()),
});
export type Address = Validated<typeof addressModel>;
export const validateAddress = modelValidator(addressModel);

/** What the address search offers while the patient types. */
export interface AddressSuggestion {
  suggestion: string;
  udprn: number;
  umprn?: number;
}

/** Laid over an address it blanks what the search had filled in, and keeps the first line, town and postcode. */
export const clearAddress: Partial<Address> = {
  udprn: undefined,
  umprn: undefined,
  organisationName: undefined,
  buildingNumber: undefined,
  buildingName: undefined,
  subBuildingName: undefined,
  streetNumber: undefined,
  streetName: undefined,
  county: undefined,
  country: undefined,
  latitude: undefined,
  longitude: undefined,
  distance: undefined,
  line2: '',
  line3: '',
  setDefaultAddress: false,
};
