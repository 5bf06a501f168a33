/*
 * Draws 500 random numbers and collects those that fail, so a failing run shows the numbers
 * themselves.
 */
import {isValidNhsNumber} from '@kelvo/validation';
import {generateNhsNumber} from './generateNhsNumber';

test('every generated NHS number passes the check and is written in three groups', () => {
  const numbers = Array.from({length: 500}, generateNhsNumber);
  expect(numbers.filter(number => !isValidNhsNumber(number) || !/^\d{3} \d{3} \d{4}$/.test(number))).toEqual([]);
});
