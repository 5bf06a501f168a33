/*
 * Builds validators out of other validators. Calling a combinator only stores its parts; the
 * function it returns does the work, taking an input with value, field path and options and giving
 * back a value with a list of errors. An empty list means success, and the value may have been
 * converted on the way. Parts receive the options of the whole, so parsing reaches nested
 * validators too.
 */
import {fail, pass, type ValidationError, type Validator, type ValueOf} from './validator';

export const ExpectedArray = 'EXPECTED_ARRAY';
export const UnexpectedField = 'UNEXPECTED_FIELD';

export function any(): Validator {
  return ({value}) => pass(value);
}

/** A list; a missing one counts as empty. Text is split at the separator when parsing. */
export function array<T>(item: Validator<T>, minLength = 0, separator?: string): Validator<T[]> {
  return input => {
    const {value, field = '', options} = input;
    // Other falsy values, such as 0 or false, also become an empty list. Empty text does so only
    // when not parsing: split, it gives one empty entry, which `item` then judges.
    const list =
      options?.parse && typeof value === 'string'
        ? value.split(separator ?? ',').map(part => part.trim())
        : value || [];

    if (!Array.isArray(list)) {
      return fail(input, ExpectedArray, separator ? `Expected list seperated by '${separator}'` : 'Expected list');
    }
    // The list goes back as split, with its entries unchecked.
    if (list.length < minLength) return fail(input, ExpectedArray, `Expected at least ${minLength} entries`, list);
    const results = list.map((value, index) => item({value, field: `${field}[${index}]`, options}));
    // Failures don't stop the others: every entry is checked, and the list keeps its length and
    // order.
    return {value: results.map(result => result.value), errors: results.flatMap(result => result.errors)};
  };
}

/**
 * Ends in `unknown`, which adds nothing to an intersection: two validators of A and B give A & B.
 */
type Intersection<V extends Validator[]> = V extends [Validator<infer T>, ...infer Rest extends Validator[]]
  ? T & Intersection<Rest>
  : unknown;

/** All must pass, each on the value that the one before returned. */
export function and<V extends Validator[]>(...validators: V): Validator<Intersection<V>> {
  return input => {
    let {value} = input;
    for (const validator of validators) {
      const result = validator({...input, value});
      value = result.value;
      // Later validators may count on the earlier ones having passed. The result carries the value
      // as converted so far.
      if (result.errors.length > 0) return result as ReturnType<Validator<Intersection<V>>>;
    }
    return pass(value as Intersection<V>);
  };
}

export function or<A, B>(first: Validator<A>, second: Validator<B>): Validator<A | B> {
  return input => {
    const one = first(input);
    if (one.errors.length === 0) return one;
    // Both see the original value, so nothing the first one converted leaks into the second.
    const other = second(input);
    if (other.errors.length === 0) return other;
    return {value: input.value as A | B, errors: [...other.errors, ...one.errors]};
  };
}

/** Any one may pass, tried in order. */
export function orArray<V extends Validator[]>(...alternatives: V): Validator<ValueOf<V[number]>> {
  return input => {
    let {value} = input;
    const errors: ValidationError[] = [];
    for (const alternative of alternatives) {
      const result = alternative({...input, value});
      // Unlike in `or`, the next alternative gets what the failed one returned. With no
      // alternatives the loop is skipped and the empty error list means success.
      value = result.value;
      if (result.errors.length === 0) return pass(value as ValueOf<V[number]>);
      errors.push(...result.errors);
    }
    return {value: value as ValueOf<V[number]>, errors};
  };
}

/** Without a validator the field is dropped, whatever it held. */
export function optional(): Validator<undefined>;
export function optional<T>(validator?: Validator<T>): Validator<T | undefined>;
export function optional(validator?: Validator): Validator {
  return input =>
    !validator || input.value === undefined || input.value === null || input.value === ''
      ? pass(undefined)
      : validator(input);
}

export function nullable(): Validator<null>;
export function nullable<T>(validator: Validator<T>): Validator<T | null>;
/**
 * Empty text is not missing here, in contrast to `optional`: it goes to the validator.
 */
export function nullable(validator?: Validator): Validator {
  return input => (!validator || input.value === undefined || input.value === null ? pass(null) : validator(input));
}

/**
 * Undefined passes either way; `strict` decides about null alone.
 */
export function notProvided({strict = false} = {}): Validator<undefined> {
  return input =>
    input.value === undefined || (input.value === null && !strict)
      ? pass(undefined)
      : fail(input, UnexpectedField, 'Unexpected value');
}
