import type {Address} from '@kelvo/model';
import {
  formatFullAddress,
  getAddressString,
  mapAutocompleteAddressSubmission,
  mapServiceableAddress,
} from './addressMappers';

const address: Address = {
  udprn: 1,
  organisationName: 'Ltd',
  latitude: 51.5,
  longitude: -0.1,
  line1: '1 High Street',
  postTown: 'London',
  postcode: 'n1 1aa',
};

test('a looked-up address is saved without what only places it on a map', () => {
  const saved = Object.entries(mapAutocompleteAddressSubmission(address)).filter(([, value]) => value !== undefined);
  expect(Object.fromEntries(saved)).toEqual({
    addressUdprn: 1,
    addressLine1: '1 High Street',
    addressPostTown: 'London',
    addressPostcode: 'n1 1aa',
  });
  expect(Object.keys(mapServiceableAddress(address))).toEqual(['line1', 'line2', 'line3', 'postTown', 'postcode']);
});

test('an address is written without its empty parts, a saved one in capitals', () => {
  expect(formatFullAddress({...address, line2: '', line3: null})).toBe('1 High Street, London, n1 1aa');
  expect(formatFullAddress({})).toBe('');
  const saved = {addressLine1: '1 High Street', addressLine2: '', addressPostTown: 'London', addressPostcode: 'n1 1aa'};
  expect(getAddressString(saved)).toBe('1 High Street, LONDON, N1 1AA');
});
