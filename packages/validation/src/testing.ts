/*
 * Lets tests state a validator's outcome as a short list, so that one row of a table becomes one
 * named test.
 */
import type {ValidationOptions, Validator} from './validator';

type Case = [name: string, validator: Validator, value: unknown, expected: unknown[], options?: ValidationOptions];

export const parse = {parse: true};

/** The value that comes back, followed by the text of each error. */
export function outcome(validator: Validator, value: unknown, options?: ValidationOptions): unknown[] {
  const result = validator({value, options});
  // A pass gives a list of one entry, since it has no errors to add.
  return [result.value, ...result.errors.map(error => error.text)];
}

export function testOutcomes(cases: Case[]) {
  for (const [name, validator, value, expected, options] of cases) {
    test(name, () => expect(outcome(validator, value, options)).toEqual(expected));
  }
}
