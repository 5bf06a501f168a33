import {fail, pass, type ValidationError, type Validator} from '@kelvo/validation';

export const EXPECTED_IN_RANGE = 'IN_RANGE';

/** Upper-cases what the validator lets through, when parsing. */
export function capitalise<T>(validator: Validator<T>): Validator<T> {
  return input => {
    const result = validator(input);
    return input.options?.parse && typeof result.value === 'string'
      ? {...result, value: result.value.toUpperCase() as T}
      : result;
  };
}

/** A missing value, null and the empty text pass as they are. */
export function optionalOrNull(): Validator;
export function optionalOrNull<T>(validator: Validator<T>): Validator<T | null | undefined>;
export function optionalOrNull(validator?: Validator): Validator {
  return input =>
    !validator || input.value === undefined || input.value === null || input.value === ''
      ? pass(input.value)
      : validator(input);
}

/** Something must be given: a box ticked, a choice made. The value becomes true or false unless `coerce` is off. */
export function required(message: string, coerce?: true): Validator<boolean>;
export function required(message: string, coerce: boolean): Validator;
export function required(message: string, coerce = true): Validator {
  return input => {
    const value = coerce ? Boolean(input.value) : input.value;
    return input.value ? pass(value) : fail(input, 'REQUIRED', message, value);
  };
}

interface Range {
  minInclusive?: number;
  minExclusive?: number;
  maxInclusive?: number;
  maxExclusive?: number;
  message?: string;
}

/** A number from `min` up to, but not including, `max`; or within the bounds of a record. */
export function inRange(min?: number, max?: number, message?: string): Validator<number>;
export function inRange(range: Range): Validator<number>;
export function inRange(minOrRange?: number | Range, max?: number, message?: string): Validator<number> {
  const range = typeof minOrRange === 'object' ? minOrRange : {minInclusive: minOrRange, maxExclusive: max, message};

  return ({value, field}) => {
    const number = value as number;
    const errors: ValidationError[] = rangeFaults(number, range).map(fault => ({
      id: EXPECTED_IN_RANGE,
      text: range.message || fault,
      field,
    }));
    return {value: number, errors};
  };
}

function rangeFaults(value: number, {minInclusive, minExclusive, maxInclusive, maxExclusive}: Range): string[] {
  const faults: string[] = [];
  if (minExclusive !== undefined) {
    if (value <= minExclusive) faults.push(`must be more than ${minExclusive}`);
  } else if (minInclusive !== undefined && value < minInclusive) {
    faults.push(`must be at least ${minInclusive}`);
  }
  if (maxExclusive !== undefined) {
    if (value >= maxExclusive) faults.push(`must be less than ${maxExclusive}`);
  } else if (maxInclusive !== undefined && value > maxInclusive) {
    faults.push(`must be at most ${maxInclusive}`);
  }
  return faults;
}
