/*
 * Makes validators for values from a fixed set: the booleans, a list of constants, or the values
 * of an enumeration, which are checked as such a list.
 */
import {enumValues} from '@kelvo/utilities';
import {fail, pass, type Validator} from './validator';

export const ExpectedBoolean = 'EXPECTED_BOOLEAN';
export const ExpectedValue = 'EXPECTED_VALUE';

export function bool(): Validator<boolean> {
  return input => {
    const {value, options} = input;
    // Only these exact words are converted; 'TRUE' and '1' fail even under `parse`.
    if (options?.parse && (value === 'true' || value === 'false')) return pass(value === 'true');
    return typeof value === 'boolean' ? pass(value) : fail(input, ExpectedBoolean, 'Expected boolean');
  };
}

/**
 * Compares with ===, so '5' doesn't match 5 and objects match by identity.
 */
export function is<const T extends readonly unknown[]>(...values: T): Validator<T[number]> {
  return input =>
    values.some(value => value === input.value)
      ? pass(input.value)
      : fail(input, ExpectedValue, `Expected one of ${values.join(',')}`);
}

export function enumValue<E extends Record<string, string>>(enumeration: E): Validator<E[keyof E]> {
  return is(...enumValues(enumeration));
}
