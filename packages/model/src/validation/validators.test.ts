import {and, integer, text, type ValidationOptions, type Validator} from '@kelvo/validation';
import {capitalise, inRange, optionalOrNull, required} from './validators';

const parse = {parse: true};
const supply = and(integer(), inRange({minExclusive: -1, maxExclusive: 401, message: 'Expected 0 to 400 days'}));

const cases: [name: string, Validator, value: unknown, expected: unknown[], options?: ValidationOptions][] = [
  ['capitalise, parsing', capitalise(text()), ' sw1a 1aa', ['SW1A 1AA'], parse],
  ['capitalise a failure, parsing', capitalise(text(2)), 'abc', ['ABC', 'Must be 2 characters or less'], parse],
  ['capitalise', capitalise(text()), 'sw1a 1aa', ['sw1a 1aa']],

  ['optional or null, null', optionalOrNull(text()), null, [null]],
  ['optional or null, empty', optionalOrNull(text()), '', ['']],
  ['optional or null, given', optionalOrNull(text()), 5, [5, 'Must be text']],
  ['optional or null around nothing', optionalOrNull(), 5, [5]],

  ['required, ticked', required('Agree first'), 'on', [true]],
  ['required, not ticked', required('Agree first'), undefined, [false, 'Agree first']],
  ['required, as it is', required('Choose a month', false), 'May', ['May']],
  ['required, as it is, missing', required('Choose a month', false), '', ['', 'Choose a month']],

  ['in range', inRange(1, 5), 1, [1]],
  ['at the upper end', inRange(1, 5), 5, [5, 'must be less than 5']],
  ['below', inRange(1), 0, [0, 'must be at least 1']],
  ['above', inRange({maxInclusive: 5}), 6, [6, 'must be at most 5']],
  ['both lower bounds', inRange({minInclusive: 1, minExclusive: 1}), 1, [1, 'must be more than 1']],
  ['outside both bounds', inRange(5, 2), 3, [3, 'must be at least 5', 'must be less than 2']],
  ['days of supply', supply, '400', [400], parse],
  ['too many days of supply', supply, '401', [401, 'Expected 0 to 400 days'], parse],
  ['no days of supply', supply, 'x', [Number.NaN, 'Expected number'], parse],
];

for (const [name, validator, value, expected, options] of cases) {
  test(name, () => {
    const result = validator({value, options});
    expect([result.value, ...result.errors.map(error => error.text)]).toEqual(expected);
  });
}
