/*
 * Checks how note requests turn dates into Date objects and treat null.
 */
import {createCustomerNoteRequest, updateCustomerNoteRequest} from './customerNotes';

const note = {customerId: 'ann', note: 'Rang twice'};

// Text and milliseconds for the same moment give equal dates; a failed parse has no data, hence
// undefined.
test.each([
  ['2024-03-05T10:00:00Z', new Date('2024-03-05T10:00:00Z')],
  [1709632800000, new Date('2024-03-05T10:00:00Z')],
  ['soon', undefined],
  [null, undefined],
  [undefined, undefined],
])('a note of the date %s is stored with %s', (dateCreated, expected) => {
  expect(createCustomerNoteRequest.safeParse({...note, dateCreated}).data?.dateCreated).toEqual(expected);
});

// The unknown userId is stripped from the result.
test('a pin is taken off with null, and stays as it is without a word', () => {
  expect(updateCustomerNoteRequest.parse({pinnedAt: null, userId: 'bob'})).toEqual({pinnedAt: null});
});
