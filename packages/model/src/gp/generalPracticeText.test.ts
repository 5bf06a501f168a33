/*
 * Checks how a practice's name and address are put together for display, with the town in capitals
 * at the front.
 */
import {formatAddress, getPrimaryName} from './generalPracticeText';

test.each([
  ['The Surgery', 'Surgery', 'The Surgery'],
  ['Riverside', 'The Riverside Practice', 'Riverside (The Riverside Practice)'],
  ['Northern Medical Centre', 'Northern Medical Centre', 'Northern Medical Centre'],
  ['Riverside', undefined, 'Riverside'],
])('the practice %s, also known as %s, shows as %s', (name, gpPracticeName, expected) => {
  expect(getPrimaryName({name, gpPracticeName})).toBe(expected);
});

test('a practice’s address begins with its town', () => {
  // There is no address3 here, and the expected text has no stray comma in its place.
  const address = {city: 'Leeds', address1: '1 High Street', address2: '', postcode: 'LS1 1AA'};
  expect(formatAddress(address)).toBe('LEEDS, 1 High Street, LS1 1AA');
});
