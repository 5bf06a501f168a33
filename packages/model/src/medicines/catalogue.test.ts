/*
 * Checks how medicines are compared, allowed and named, and how units are put in the plural. The
 * comparison cases cover replaced medicines and brands, which the check of allowed medicines then
 * relies on.
 */
import {patientDisplayNameForPrescribable, pharmacyDisplayNameForPrescribable} from './prescribable';
import {arePrescribablesEqual, isRequestedPrescribablesAllowed, type PrescribableId} from './prescribableId';
import {pluralise} from './unitsOfMeasure';

// Each row gives a title, two ids and whether they count as equal. Two medicines that both lack a
// predecessor must not match on that shared null.
test.each<[string, PrescribableId, PrescribableId, boolean]>([
  ['the same medicine', {genericProductId: '1'}, {genericProductId: '1', brandedProductId: null}, true],
  ['another medicine', {genericProductId: '1'}, {genericProductId: '2'}, false],
  ['its successor', {genericProductId: '2', previousGenericProductId: '1'}, {genericProductId: '1'}, true],
  [
    'two successors of one',
    {genericProductId: '2', previousGenericProductId: '1'},
    {genericProductId: '3', previousGenericProductId: '1'},
    true,
  ],
  [
    'two medicines that replaced none',
    {genericProductId: '2', previousGenericProductId: null},
    {genericProductId: '3', previousGenericProductId: null},
    false,
  ],
  ['a brand and any brand', {genericProductId: '1', brandedProductId: 'X'}, {genericProductId: '1'}, false],
  ['two brands', {genericProductId: '1', brandedProductId: 'X'}, {genericProductId: '1', brandedProductId: 'Y'}, false],
  [
    'one brand, its medicine replaced',
    {genericProductId: '2', previousGenericProductId: '1', brandedProductId: 'X'},
    {genericProductId: '1', brandedProductId: 'X'},
    true,
  ],
])('%s: a medicine is compared both ways', (_what, a, b, areEqual) => {
  // Compared in both orders, because often only one of the two ids knows about the replacement.
  expect([arePrescribablesEqual(a, b), arePrescribablesEqual(b, a)]).toEqual([areEqual, areEqual]);
});

test('every requested medicine must be allowed', () => {
  const [one, two] = [{genericProductId: '1'}, {genericProductId: '2'}];
  expect(isRequestedPrescribablesAllowed([one, two], [two, one])).toBe(true);
  // One allowed match is not enough: the second requested medicine has none.
  expect(isRequestedPrescribablesAllowed([one, two], [one])).toBe(false);
  expect(isRequestedPrescribablesAllowed([one], [])).toBe(false);
  // Requesting nothing is allowed, even where nothing is on the list.
  expect(isRequestedPrescribablesAllowed([], [])).toBe(true);
});

test('patients read a brand without its supplier', () => {
  const brand = {
    name: 'Hayfever 10mg tablets (Example Pharma)',
    supplierName: 'Example Pharma',
    genericProductId: '1',
    brandedProductId: 'X',
  };
  // Removing the brackets leaves a space at the end, which must go too.
  expect(patientDisplayNameForPrescribable(brand)).toBe('Hayfever 10mg tablets');
  expect(patientDisplayNameForPrescribable({...brand, supplierName: undefined})).toBe(brand.name);
  // Without a brand id the product counts as generic and keeps its name whole, even though a
  // supplier is given.
  expect(patientDisplayNameForPrescribable({...brand, brandedProductId: null})).toBe(brand.name);
  expect(pharmacyDisplayNameForPrescribable(brand)).toBe(brand.name);
});

// Zero takes the plural, while 'MBq' and 'month supply' stay as they are for any count tested
// here.
test.each([
  ['tablet', 1, 'tablet'],
  ['tablet', 0, 'tablets'],
  ['patch', 2, 'patches'],
  ['pessary', 2, 'pessaries'],
  ['MBq', 2, 'MBq'],
  ['month supply', 2, 'month supply'],
  ['', 2, ''],
])('the unit "%s" of %s is "%s"', (unit, count, word) => {
  expect(pluralise(unit, count)).toBe(word);
});
