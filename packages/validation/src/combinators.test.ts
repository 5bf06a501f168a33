/*
 * Runs the combinators through a table of outcomes, with simple validators such as `text()` and
 * `integer()` as their parts. A row gives a name, the validator, the input and the expected
 * outcome: the returned value followed by the texts of the errors. Rows ending in `parse` switch
 * on the conversion of text. The last test checks the whole error instead, since the table leaves
 * out ids and paths.
 */
import {and, any, array, notProvided, nullable, optional, or, orArray} from './combinators';
import {integer} from './numbers';
import {parse, testOutcomes} from './testing';
import {text} from './text';
import {bool, enumValue, is} from './values';

// The order of the texts matters: `or` reports its second validator first, `orArray` keeps the
// order tried. In the `and` chain "5" must become the number 5 before `is(5)` sees it. `is(1,
// true, null)` ends its text with a bare comma because a joined null prints as nothing.
testOutcomes([
  ['any value', any(), null, [null]],

  ['bool', bool(), false, [false]],
  ['bool of text', bool(), 'true', ['true', 'Expected boolean']],
  ['bool of text, parsing', bool(), 'true', [true], parse],
  ['bool of other text, parsing', bool(), 'yes', ['yes', 'Expected boolean'], parse],

  ['is', is('a', 'b'), 'b', ['b']],
  ['is, of another type', is(1, true, null), '1', ['1', 'Expected one of 1,true,']],
  ['an enumeration', enumValue({One: 'one', Two: 'two'}), 'One', ['One', 'Expected one of one,two']],

  ['optional, missing', optional(text()), null, [undefined]],
  ['optional, empty', optional(text()), '', [undefined]],
  ['optional, given', optional(text()), 5, [5, 'Must be text']],
  ['optional around nothing', optional(), 'dropped', [undefined]],
  ['nullable, missing', nullable(text()), undefined, [null]],
  ['nullable, empty', nullable(text()), '', ['', 'Required']],
  ['nullable around nothing', nullable(), 'dropped', [null]],

  ['not provided', notProvided(), null, [undefined]],
  ['not provided, but null', notProvided({strict: true}), null, [null, 'Unexpected value']],
  ['not provided, but zero', notProvided(), 0, [0, 'Unexpected value']],

  ['and, each on the value before', and(text(), integer(), is(5)), '5', [5]],
  ['and, ended by the first failure', and(integer(), is(5), text()), 6, [6, 'Expected one of 5']],
  ['or, the second', or(is('a'), is('b')), 'b', ['b']],
  ['or, neither', or(is('a'), is('b')), 'c', ['c', 'Expected one of b', 'Expected one of a']],
  ['one of many', orArray(is('a'), is('b'), is('c')), 'c', ['c']],
  ['none of many', orArray(is('a'), is('b')), 'c', ['c', 'Expected one of a', 'Expected one of b']],
  ['none at all', orArray(), 'c', ['c']],

  ['a list', array(integer()), [1, 2], [[1, 2]]],
  ['a list, missing', array(integer()), undefined, [[]]],
  ['a list, too short', array(integer(), 2), [1], [[1], 'Expected at least 2 entries']],
  ['a list, but a number', array(integer()), 5, [5, 'Expected list']],
  ['a list, but text', array(text(), 0, ';'), 'a;b', ['a;b', "Expected list seperated by ';'"]],
  ['a list of text, parsing', array(text()), 'a, b ,c', [['a', 'b', 'c']], parse],
  ['a list of text with a separator, parsing', array(text(), 0, ';'), 'a,b;c', [['a,b', 'c']], parse],
]);

test('an element fails under the path of its list', () => {
  // The empty entry is at index 0 of `items`, so its error belongs to `items[0]` and not to the
  // list.
  const {errors} = array(text())({value: '', field: 'items', options: parse});
  expect(errors).toEqual([{id: 'STRING_TOO_SHORT', text: 'Required', field: 'items[0]'}]);
});
