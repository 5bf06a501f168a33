/*
 * Checks the text validators with tables of input and outcome, mostly through the shared row
 * runner. Rows that end in `parse` show what trimming changes; the same kind of input without it
 * keeps its blanks, or fails because of them.
 */
import {array} from './combinators';
import {integer} from './numbers';
import {parse, testOutcomes} from './testing';
import {email, isUuid, json, legalName, opaqueRegExp, opaqueText, postcode, text} from './text';

// The maximum comes before the minimum in the arguments, so `opaqueText(4, 3)` takes three or four
// characters and '12' is too short. Two blanks are trimmed to nothing under `parse` and then fail
// as 'Required', and the value that comes back is the trimmed one. A token keeps its blanks even
// under `parse`. The JSON row shows the decoded list, not the text, as the result.
testOutcomes([
  ['text', text(), ' Ann ', [' Ann ']],
  ['text, parsing', text(), ' Ann ', ['Ann'], parse],
  ['text, only blanks', text(), '  ', ['', 'Required'], parse],
  ['text, a number', text(), 5, [5, 'Must be text']],
  ['text, too short', text(undefined, 10), 'ninechars', ['ninechars', 'Must be at least 10 characters']],
  ['text, too long', text(3), 'four', ['four', 'Must be 3 characters or less']],
  ['text, may be empty', text(undefined, 0), '', ['']],
  ['a token', opaqueText(), ' t ', [' t '], parse],
  ['a token of three or four', opaqueText(4, 3), '12', ['12', 'Must be at least 3 characters']],

  ['a name', legalName(), " José O'Neil-Smith Jr. 3 ", ["José O'Neil-Smith Jr. 3"], parse],
  ['a name with a mark', legalName(), 'Ann!', ['Ann!', 'Special characters not allowed']],
  ['a name in two lines', legalName(), 'Ann\nSmith', ['Ann\nSmith', 'Special characters not allowed']],
  ['a name, empty', legalName(), '', ['', 'Required']],

  ['an email', email(), ' Ann@Kelvo.test ', ['Ann@Kelvo.test'], parse],
  ['an email with blanks', email(), ' a@b.co ', [' a@b.co ', 'Enter a valid email address']],
  ['a quoted email', email(), '"a b"@kelvo.test', ['"a b"@kelvo.test']],
  ['an email of one last letter', email(), 'a@b.c', ['a@b.c', 'Enter a valid email address']],

  ['a postcode', postcode(), 'SW1A 1AA', ['SW1A 1AA']],
  ['a postcode in lower case', postcode(), ' m11ae ', ['m11ae'], parse],
  ['half a postcode', postcode(), 'SW1A', ['SW1A', 'Enter a valid postcode']],

  ['a UUID', isUuid(), '6BA7B810-9dad-11d1-80b4-00c04fd430c8', ['6BA7B810-9dad-11d1-80b4-00c04fd430c8']],
  ['no UUID', isUuid(), '6ba7b8109dad11d180b400c04fd430c8', ['6ba7b8109dad11d180b400c04fd430c8', 'Expected a UUID']],

  ['JSON', json(array(integer())), '[1, 2]', [[1, 2]]],
  ['JSON, a number', json(integer()), 5, [5, 'Expected string containing JSON']],
  ['a pattern', opaqueRegExp(), 'a+b', [/a+b/]],
  ['a broken pattern', opaqueRegExp(), '(', ['(', 'Expected RegExp']],
  ['a pattern, a number', opaqueRegExp(), 5, [5, 'Expected RegExp']],
]);

// The message comes from the JavaScript engine and can differ between versions, so only the id,
// the field and the untouched value are compared.
test('JSON that can’t be read fails as such', () => {
  expect(json(integer())({value: '{', field: 'items'})).toMatchObject({
    value: '{',
    errors: [{id: 'EXPECTED_JSON', field: 'items'}],
  });
});
