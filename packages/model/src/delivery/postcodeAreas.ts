import {extractOutcode} from '@kelvo/utilities';
import {model, modelValidator, optional, postcode, real, text, type Validated} from '@kelvo/validation';
import type {Address} from '../addresses/address';
import {capitalise, optionalOrNull} from '../validation/validators';

const londonAreas = 'E EC N NW SE SW W WC BR CR DA EN HA IG SL TN KT RM SM TW UB WD'.split(' ');
const birminghamAreas = 'B CV DY WS WV'.split(' ');

/** The letters before the first digit. Postcodes are in capitals here. */
const getArea = (postcode: string) => postcode.split(/\d/)[0].trim();

export const isLondonPostcode = (postcode: string) => londonAreas.includes(getArea(postcode));

export const isBirminghamPostcode = (postcode: string) => birminghamAreas.includes(getArea(postcode));

/** Northern Ireland, the Highlands and islands of Scotland, the Isle of Man and the Channel Islands. */
const outcodesExcludedFromDPD = [
  /BT/i,
  /AB(5[5-6]|3[6-8]$)/,
  /FK(2[0-1]|1[7-9]$)/,
  /IV(5[0-6]|4[0-9]|3[0-9]|2[0-9]|1[0-9]|[1-9]$)/,
  /GY[1-9]|GY10/,
  /KW(1[0-7]|[1-9]$)/,
  /PA(7[0-8]|6[0-9]|4[0-9]|3[0-9]|2[0-9]$)/,
  /PH(50|49|4[0-4]|3[0-9]|2[0-6]|19$)/,
  /HS[1-9]$/,
  /KA2[7-8]$/,
  /ZE[1-3]$/,
  /JE[0-9]$/,
  /IM[0-9]$/,
];

export function isAddressExcludedFromDPD({postcode}: Pick<Address, 'postcode'>): boolean {
  const outcode = extractOutcode(postcode);
  return outcodesExcludedFromDPD.some(pattern => pattern.test(outcode));
}

/** Whether a courier delivers to a postcode on the same day. */
export interface RealtimeInfo {
  isSameDayZone: boolean;
  isEnglandAndNotSameDayZone: boolean;
}

/** Does a courier reach this address? The postcode alone will do. */
export const isAddressServiceableLookupModel = model({
  line1: optionalOrNull(text()),
  line2: optionalOrNull(text()),
  line3: optionalOrNull(text()),
  postTown: optionalOrNull(capitalise(text())),
  postcode: capitalise(postcode()),
  latitude: optional(real()),
  longitude: optional(real()),
  organisationName: optional(text()),
  buildingName: optional(text()),
  subBuildingName: optional(text()),
  streetNumber: optional(text()),
  streetName: optional(text()),
});
export type IsAddressServiceableLookup = Validated<typeof isAddressServiceableLookupModel>;
export const validateIsAddressServiceableLookup = modelValidator(isAddressServiceableLookupModel);
