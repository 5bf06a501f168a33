/*
 * Makes validators for whole numbers, finite numbers and prices. The numeric ones turn text into a
 * number where the options allow it, test the result and then pass it on or report it with the
 * failure; prices stay text throughout.
 */
import {fail, pass, type Validator, type ValidatorInput} from './validator';

export const ExpectedInteger = 'EXPECTED_INTEGER';
export const ExpectedReal = 'EXPECTED_REAL';
export const ExpectedPrice = 'EXPECTED_PRICE';

export function integer(): Validator<number> {
  return input => {
    // Number('') is 0, so empty text is held back here and fails; '  ' still gets through as 0.
    const value = input.value === '' ? input.value : readNumber(input);
    return Number.isInteger(value) ? pass(value as number) : fail(input, ExpectedInteger, 'Expected number', value);
  };
}

/** Also lets null, true and false pass, unchanged: they read as numbers. */
export function real(): Validator<number> {
  return input => {
    const value = readNumber(input);
    return isFiniteWhenRead(value) ? pass(value as number) : fail(input, ExpectedReal, 'Expected real number', value);
  };
}

/** Pounds as text: up to five digits and two decimals. */
export function price(allowZero = false): Validator<string> {
  // The lookahead demands a digit, or a non-zero one, because everything after it is optional:
  // '.5' passes both patterns, '0.00' only the first.
  const pattern = allowZero ? /^(?=.*[0-9])\d{0,5}(\.\d{1,2})?$/ : /^(?=.*[1-9])\d{0,5}(\.\d{1,2})?$/;
  return input =>
    typeof input.value === 'string' && pattern.test(input.value)
      ? pass(input.value)
      : fail(input, ExpectedPrice, 'Expected a valid price');
}

function readNumber({value, options}: ValidatorInput): unknown {
  // `parse` outranks `strict`; with neither set, text is converted as well.
  return typeof value === 'string' && (options?.parse || !options?.strict) ? Number(value) : value;
}

function isFiniteWhenRead(value: unknown): boolean {
  // Number([]) is 0, so the type has to be checked before the value is read.
  const readable = value === null || value instanceof Date || ['number', 'boolean', 'string'].includes(typeof value);
  return readable && Number.isFinite(Number(value));
}
