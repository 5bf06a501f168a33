/*
 * Shows how a list query is turned from text into typed options, and that sorting is limited to
 * the keys named when the validator is built.
 */
import {modelValidator, optional, text} from '@kelvo/validation';
import {validateQueryOptions} from './queryOptions';

const validate = validateQueryOptions(modelValidator({state: optional(text())}), 'created', 'ordered');
const parse = {parse: true};

test('a list query is read from its text', () => {
  // The sort text is split at the comma, the space before "ordered" is dropped, and the page
  // number becomes a number.
  const value = {filter: {state: 'packed'}, sort: '-created, ordered', page: {number: '2'}};
  expect(validate({value, options: parse})).toEqual({
    value: {
      filter: {state: 'packed'},
      sort: [
        {key: 'created', descending: true},
        {key: 'ordered', descending: false},
      ],
      page: {number: 2},
    },
    errors: [],
  });
  // Parts left out stay out of the result: no default sort or page is filled in.
  expect(validate({value: {}})).toEqual({value: {}, errors: []});
});

// In the text form the minus is taken off before the key is compared, so both forms give the same
// error at the second entry.
test.each([
  ['text', '-created,-id; drop table orders', parse],
  ['a record', [{key: 'created'}, {key: 'id; drop table orders', descending: true}], undefined],
])('a list can’t be sorted by another key, given as %s', (_form, sort, options) => {
  expect(validate({value: {sort}, options}).errors).toEqual([
    {id: 'EXPECTED_VALUE', text: 'Expected one of created,ordered', field: 'sort[1].key'},
  ]);
});
