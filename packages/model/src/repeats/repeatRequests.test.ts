/*
 * Checks the limits on an edited repeat and the state derived from a request's dates. The same
 * kind of repeat goes through the strict check for a single edit and the looser one for a list,
 * which shows where the two differ.
 */
import type {Validator} from '@kelvo/validation';
import {faults} from '../testing';
import {getRepeatRequestState} from './repeatRequest';
import {validateCustomerRepeatUpdate, validateUpdateCustomerRepeats} from './updateCustomerRepeats';

const repeat = {prescribableId: {genericProductId: 'generic'}, quantity: 28, unit: 'tablet'};
/**
 * The strict check requires lastSupplied, so the cases about days start from this record and can
 * fail on the days alone.
 */
const supplied = {...repeat, lastSupplied: new Date('2024-03-01')};

// Both ends, 0 and 400, pass, while their neighbours -1 and 401 fail. A missing supply date is
// reported as a wrong date format. In the list, neither a missing date nor 1000 days is an error.
test.each<[string, Validator, unknown, string[]]>([
  ['for no day', validateCustomerRepeatUpdate, {...supplied, expectedSupplyInDays: 0}, []],
  ['for 400 days', validateCustomerRepeatUpdate, {...supplied, expectedSupplyInDays: 400}, []],
  [
    'for 401',
    validateCustomerRepeatUpdate,
    {...supplied, expectedSupplyInDays: 401},
    ['expectedSupplyInDays IN_RANGE'],
  ],
  ['for -1', validateCustomerRepeatUpdate, {...supplied, expectedSupplyInDays: -1}, ['expectedSupplyInDays IN_RANGE']],
  ['never', validateCustomerRepeatUpdate, repeat, ['lastSupplied EXPECTED_DATE_FORMAT']],
  [
    'never, or for any time, among several',
    validateUpdateCustomerRepeats,
    {customerId: 'customer', updatedRepeats: [repeat, {...supplied, expectedSupplyInDays: 1000}]},
    [],
  ],
])('a repeat supplied %s is checked', (_what, validate, value, expected) => {
  expect(faults(validate, value)).toEqual(expected);
});

test('a request is completed, processed or pending', () => {
  const [processed, completed] = ['2024-03-01T09:00:00Z', '2024-03-02T09:00:00Z'];
  // The second record has no processed date and is still completed; in the third, a null completed
  // date counts as none.
  expect([{processed, completed}, {completed}, {processed, completed: null}, {}].map(getRepeatRequestState)).toEqual([
    'completed',
    'completed',
    'processed',
    'pending',
  ]);
});
