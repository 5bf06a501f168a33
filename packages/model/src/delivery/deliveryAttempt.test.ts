/*
 * Pins down how delivery attempts are put into words, ordered by time and turned into addresses.
 * One shared attempt serves as the sample, and single fields are overridden by spreading it where
 * a case needs a gap. Its lower-case postcode, empty second line and latitude of 0 are there to
 * show capitalising, skipping and dropping at work.
 */
import {
  type DeliveryAttempt,
  formatDeliveryAddress,
  formatDeliveryOption,
  getAddressFromCustomer,
  getAddressFromDeliveryAttempt,
  getEarliestDeliveryAttempt,
  getLatestDeliveryAttempt,
  isDeliveryAttemptWithSpecifiedOption,
} from './deliveryAttempt';

const attempt: DeliveryAttempt = {
  createdAt: '2024-03-05T09:00:00Z',
  deliveryOptionId: 'option',
  deliveryOptionName: 'Tracked 24',
  deliveryProvider: 'Royal Mail',
  deliveryCategory: 'Postal',
  deliveryLine1: '1 The Mall',
  deliveryLine2: '',
  deliveryPostTown: 'London',
  deliveryPostcode: 'sw1a 1aa',
  deliveryBuildingName: 'Rose House',
  deliveryLatitude: 0,
  deliveryLongitude: -0.1,
};

test('an attempt is named by its option and its address', () => {
  expect(formatDeliveryOption(attempt)).toBe('Royal Mail - Tracked 24');
  expect(formatDeliveryAddress(attempt)).toBe('1 The Mall, LONDON, SW1A 1AA');
  expect(formatDeliveryAddress(attempt, false)).toBe('1 The Mall, London, sw1a 1aa');
  expect(isDeliveryAttemptWithSpecifiedOption(attempt)).toBe(true);
  expect(isDeliveryAttemptWithSpecifiedOption({...attempt, deliveryOptionName: ''})).toBe(false);
});

// Read as text, 09:30+01:00 would look the newest, but it is 08:30 UTC, before 09:00 and 09:15.
test('attempts are ordered by their moment, whatever their time zone', () => {
  const earliest = {createdAt: '2024-03-05T09:30:00+01:00'};
  const latest = {createdAt: '2024-03-05T09:15:00Z'};
  const attempts = [earliest, latest, attempt];
  expect(getLatestDeliveryAttempt(attempts)).toBe(latest);
  // The caller's own array has been reordered by the call above, which is part of the contract.
  expect(attempts).toEqual([latest, attempt, earliest]);
  expect(getEarliestDeliveryAttempt(attempts)).toBe(earliest);
  expect(getLatestDeliveryAttempt([])).toBeUndefined();
  expect(getEarliestDeliveryAttempt([])).toBeUndefined();
});

test('an address needs its first line, town and postcode; no place lies at latitude 0', () => {
  // toEqual ignores keys whose value is undefined, so the dropped latitude and the absent fields
  // need no mention here.
  expect(getAddressFromDeliveryAttempt(attempt)).toEqual({
    buildingName: 'Rose House',
    line1: '1 The Mall',
    line2: '',
    postTown: 'London',
    postcode: 'sw1a 1aa',
    longitude: -0.1,
    setDefaultAddress: false,
  });
  expect(getAddressFromDeliveryAttempt({...attempt, deliveryPostcode: ''})).toBeUndefined();
  expect(getAddressFromDeliveryAttempt(undefined)).toBeUndefined();
  expect(getAddressFromCustomer({addressLine1: '1 The Mall', addressLatitude: 0})).toEqual({line1: '1 The Mall'});
  expect(getAddressFromCustomer(undefined)).toBeUndefined();
});
