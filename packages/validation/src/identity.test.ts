/*
 * Checks the validators for NHS, National Insurance and prescriber numbers with one table each.
 * Valid and invalid samples sit side by side, often a single character apart, so that a loosened
 * pattern or a wrong check digit shows up. `outcome` gives the returned value followed by the
 * error texts.
 */
import {nhsNumber, niNumber, prescriberRegistrationNumber} from './identity';
import {outcome} from './testing';

// "000000001" has the sum 1 × 2 = 2, so its check digit is 11 - 2 = 9. "123456789" sums to 210,
// which leaves 1 and would need the digit 10, so no ending is valid.
test.each([
  ['0000000000', true],
  ['0000000019', true],
  ['0000000018', false],
  ['943 476 5919', true],
  ['9434765918', false],
  ['9434765191', false],
  ['1234567890', false],
  ['1234567891', false],
  ['943476591', false],
  ['94347659190', false],
  ['943476591A', false],
  ['943-476-5919', false],
  [9434765919, false],
  ['', false],
  [undefined, false],
])('NHS number %p: %p', (value, isValid) => {
  // The value comes back with its spaces.
  expect(outcome(nhsNumber(), value)).toEqual(isValid ? [value] : [value, 'Expected valid NHS number']);
});

test.each([
  ['ab 12 34 56 c', 'ab123456c', true],
  ['AB123456D', 'AB123456D', true],
  ['DB123456C', 'DB123456C', false],
  ['AO123456C', 'AO123456C', false],
  ['AB123456E', 'AB123456E', false],
  ['AB12345C', 'AB12345C', false],
  [5, 5, false],
])('National Insurance number %p', (value, given, isValid) => {
  // Here the spaces are gone even when the check fails, but the case is kept.
  const expected = isValid ? [given] : [given, 'Enter a valid national insurance number'];
  expect(outcome(niNumber(), value)).toEqual(expected);
});

test.each([
  ['gmc__1234567'],
  ['gphc__1234567'],
  ['nmc__12A3456B'],
  ['editor__0123456'],
  ['gmc__1234567__ignored'],
  ['gmc__123456', 'Expected valid GMC number'],
  ['gphc__12345678', 'Expected valid GPhC number'],
  ['nmc__12a3456b', 'Expected valid NMC number'],
  ['editor__1123456', 'Expected valid Editor number'],
  ['GMC__1234567', 'Expected valid prescriber registration number'],
  ['constructor__1234567', 'Expected valid prescriber registration number'],
  ['gmc', 'Expected valid prescriber registration number'],
  ['gmc__', 'Expected valid prescriber registration number'],
  ['', 'Expected valid prescriber registration number'],
])('prescriber %p %p', (value, ...errors) => {
  expect(outcome(prescriberRegistrationNumber(), value)).toEqual([value, ...errors]);
});
