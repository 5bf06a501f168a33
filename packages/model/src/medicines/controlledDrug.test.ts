/*
 * Checks the schedule group of each category, and that '0000', an unlisted code, an empty text and
 * undefined have none.
 */
import {getCDTypeFromCategory} from './controlledDrug';

test.each([
  ['0001', '1'],
  ['0002', '2'],
  ['0003', '2'],
  ['0004', '3'],
  ['0005', '3'],
  ['0006', '3'],
  ['0007', '3'],
  ['0008', '4-5'],
  ['0009', '4-5'],
  ['0010', '4-5'],
  ['0000', undefined],
  ['0011', undefined],
  ['', undefined],
  [undefined, undefined],
])('the dm+d category %s counts as schedule %s', (category, type) => {
  expect(getCDTypeFromCategory(category)).toBe(type);
});
