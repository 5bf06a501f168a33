/*
 * Checks the number and price validators against tables of input and outcome. An expected list
 * with one entry stands for a pass with that value; a second entry is the error text, and the
 * first is then the value as far as it was read.
 */
import {integer, price, real} from './numbers';
import {parse, testOutcomes} from './testing';

const strict = {strict: true};

// Blanks read as 0 and pass, while empty text fails as a whole number but counts as 0 for a real
// one.
testOutcomes([
  ['a whole number', integer(), '12', [12]],
  ['a whole number with an exponent', integer(), '1e3', [1000]],
  ['a whole number of blanks', integer(), '  ', [0]],
  ['a whole number, empty', integer(), '', ['', 'Expected number']],
  ['a whole number with a fraction', integer(), 1.5, [1.5, 'Expected number']],
  ['a whole number, strictly', integer(), '12', ['12', 'Expected number'], strict],
  ['a whole number, strictly but parsing', integer(), '12', [12], {...strict, ...parse}],
  ['a number', real(), '-1.5', [-1.5]],
  ['a number, empty', real(), '', [0]],
  ['a number, null', real(), null, [null]],
  ['a number, text', real(), 'abc', [Number.NaN, 'Expected real number']],
  ['a number, infinite', real(), '1e400', [Number.POSITIVE_INFINITY, 'Expected real number']],
  ['a number, missing', real(), undefined, [undefined, 'Expected real number']],
  ['a number, a list', real(), [], [[], 'Expected real number']],
  ['a number, strictly', real(), '12', ['12'], strict],
]);

test.each([
  [['0.5', '.5', '5', '99999.99'], ['0', '0.00', '100000', '1.234', '1,000', '-1', '', 5], price()],
  [['0', '0.00', '12.5'], ['', '.', '1.'], price(true)],
])('prices such as %p pass, %p fail', (good, bad, validator) => {
  // Collecting the offenders, not just asserting a boolean, makes a failing test show which values
  // broke the rule.
  expect(good.filter(value => validator({value}).errors.length > 0)).toEqual([]);
  expect(bad.filter(value => validator({value}).errors.length === 0)).toEqual([]);
});
