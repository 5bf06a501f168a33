/*
 * Makes validators for text and for what text may hold: names, addresses, codes, JSON and
 * patterns. Several trim the value first, which happens only when the options ask for parsing, and
 * then test and return the trimmed value. The JSON validator decodes its text and passes the
 * result on to another validator, together with the field and options of the input.
 */
import {validate as isUuidText} from 'uuid';
import {fail, pass, type Validator, type ValidatorInput} from './validator';

export const ExpectedString = 'EXPECTED_STRING';
export const StringTooLong = 'STRING_TOO_LONG';
export const StringTooShort = 'STRING_TOO_SHORT';
export const ForbiddenSpecialCharacters = 'FORBIDDEN_SPECIAL_CHARACTERS';
export const ExpectedEmail = 'EXPECTED_EMAIL';
export const ExpectedPostcode = 'EXPECTED_POSTCODE';
export const ExpectedUUID = 'EXPECTED_UUID';
export const ExpectedJson = 'EXPECTED_JSON';
export const ExpectedRegExp = 'EXPECTED_REGEXP';
export const ExpectedRegExpOrText = 'EXPECTED_REGEXP_OR_TEXT';

/** Letters with accents up to U+017F count as letters. */
const NAME = /^[A-Za-z0-9' .À-ſ-]*$/;
const EMAIL =
  /^(([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*)|(".+"))@((\[[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}])|(([a-zA-Z\-0-9]+\.)+[a-zA-Z]{2,}))$/;
/**
 * The space is optional but the second half is not: 'SW1A' alone lacks the digit and two letters
 * that must follow.
 */
const POSTCODE = /^([A-Z]{1,2}\d[A-Z\d]?|GIR) ?\d[A-Z]{2}$/i;

/**
 * Both limits are inclusive and apply to the length after trimming. `min` is 1 by default, so
 * empty text fails unless 0 is given.
 */
export function text(max?: number, min = 1, trim = true): Validator<string> {
  return input => {
    const value = trim ? trimmed(input) : input.value;
    if (typeof value !== 'string') return fail(input, ExpectedString, 'Must be text');
    if (max !== undefined && value.length > max) {
      return fail(input, StringTooLong, `Must be ${max} characters or less`, value);
    }
    if (value.length < min) {
      // A minimum of 1 can only be missed by empty text, hence the plainer message.
      return fail(input, StringTooShort, min === 1 ? 'Required' : `Must be at least ${min} characters`, value);
    }
    return pass(value);
  };
}

/** For identifiers, tokens and codes, which are taken exactly as sent. */
export function opaqueText(max?: number, min?: number, trim = false): Validator<string> {
  // With `trim` false the value is measured and returned with its blanks, even under `parse`.
  return text(max, min, trim);
}

export function legalName(trim = true): Validator<string> {
  const nonEmpty = text(undefined, 1, trim);
  return input => {
    const value = trim ? trimmed(input) : input.value;
    // The pattern also matches empty text, so '' goes on to `nonEmpty` and is reported as
    // 'Required'; a value that isn't text gets its error there too. `nonEmpty` starts again from
    // the raw input, which is why it was given the same `trim`.
    return typeof value === 'string' && !NAME.test(value)
      ? fail(input, ForbiddenSpecialCharacters, 'Special characters not allowed', value)
      : nonEmpty(input);
  };
}

export function email(): Validator<string> {
  return input => {
    const value = trimmed(input);
    return typeof value === 'string' && EMAIL.test(value)
      ? pass(value)
      : fail(input, ExpectedEmail, 'Enter a valid email address', value);
  };
}

/** Either case, with or without the space. */
export function postcode(): Validator<string> {
  return input => {
    const value = trimmed(input);
    return typeof value === 'string' && POSTCODE.test(value)
      ? pass(value)
      : fail(input, ExpectedPostcode, 'Enter a valid postcode', value);
  };
}

export function isUuid(): Validator<string> {
  return input =>
    typeof input.value === 'string' && isUuidText(input.value)
      ? pass(input.value)
      : fail(input, ExpectedUUID, 'Expected a UUID');
}

/** Text that holds JSON; the decoded value goes to the validator. */
export function json<T>(validator: Validator<T>): Validator<T> {
  return input => {
    if (typeof input.value !== 'string') return fail(input, ExpectedString, 'Expected string containing JSON');
    let value: unknown;
    try {
      // Just the decoding is inside the try, so an exception thrown by the inner validator isn't
      // reported as broken JSON.
      value = JSON.parse(input.value);
    } catch (error) {
      const reason = error instanceof Error && error.message;
      return fail(input, ExpectedJson, reason || 'Expected string containing JSON');
    }
    // Spreading the input keeps `field` and `options`: errors name the same field, and `parse`
    // also holds for the decoded values.
    return validator({...input, value});
  };
}

export function regexp(): Validator<RegExp> {
  return input => (input.value instanceof RegExp ? pass(input.value) : fail(input, ExpectedRegExp, 'Expected RegExp'));
}

export function opaqueRegExp(): Validator<RegExp> {
  const validateRegExp = regexp();
  return input => {
    const {value} = input;
    if (typeof value === 'string') {
      try {
        // The constructor throws on a pattern such as '(', which the catch turns into an ordinary
        // failure with the original text as its value.
        return validateRegExp({...input, value: new RegExp(value)});
      } catch {
        return fail(input, ExpectedRegExpOrText, 'Expected RegExp');
      }
    }
    return value instanceof RegExp ? validateRegExp(input) : fail(input, ExpectedRegExpOrText, 'Expected RegExp');
  };
}

function trimmed({value, options}: ValidatorInput): unknown {
  // Values that aren't text come back as they are, so callers still have to check the type.
  return options?.parse && typeof value === 'string' ? value.trim() : value;
}
