import {and, optional} from './combinators';
import {fail, type ValidationError, type Validator, type ValueOf} from './validator';

export const ExpectedRecord = 'EXPECTED_RECORD';
export const UnknownField = 'UNKNOWN_FIELD';

/** Field names and their validators. A plain record: spread it into other models, read its keys. */
export type ValidationModel = Record<string, Validator>;

type RecordOf<M> = {
  [K in keyof M as undefined extends ValueOf<M[K]> ? never : K]: ValueOf<M[K]>;
} & {
  [K in keyof M as undefined extends ValueOf<M[K]> ? K : never]?: ValueOf<M[K]>;
};

/** What a validator or a model lets through: `type Address = Validated<typeof addressModel>`. */
export type Validated<S> = S extends Validator<infer T> ? T : {[K in keyof RecordOf<S>]: RecordOf<S>[K]};

/**
 * Further checks that depend on the record: validators for some of its fields, one for the whole record, or nothing.
 * It also runs on a record with failed fields, so any field may be missing.
 */
export type CrossFieldRule<T = Record<string, unknown>> = (
  record: Partial<T>,
  // biome-ignore lint/suspicious/noConfusingVoidType: a rule may simply end without an answer
) => {[K in keyof T]?: Validator} | Validator | undefined | void;

export function model<M extends ValidationModel>(fields: M): M {
  return fields;
}

/** A record with exactly the fields of the model, then the rules' checks. */
export function modelValidator<S extends ValidationModel | Validator>(
  source: S,
  ...rules: CrossFieldRule<Validated<S>>[]
): Validator<Validated<S>> {
  return withRules(typeof source === 'function' ? source : recordValidator(source, false), rules);
}

/** As `modelValidator`, but fields that the model doesn't name pass unchanged. */
export function modelValidatorAllowExtraFields<S extends ValidationModel | Validator>(
  source: S,
  ...rules: CrossFieldRule<Validated<S>>[]
): Validator<Validated<S>> {
  return withRules(typeof source === 'function' ? source : recordValidator(source, true), rules);
}

export function properties<M extends ValidationModel>(fields: M, allowExtraFields = false): Validator<Validated<M>> {
  return recordValidator(fields, allowExtraFields);
}

/** Checks the given fields and lets every other field pass unchanged. */
export function partialProps<M extends ValidationModel>(fields: M): Validator<Validated<M>> {
  return recordValidator(fields, true);
}

export function joinIds(parentPath: string | undefined, key: string): string {
  return parentPath === undefined ? key : `${parentPath}.${key}`;
}

/** A configuration: fields with a default may be missing, and further fields pass unchanged. */
export function configValidator<M extends ValidationModel, D extends Record<string, unknown> = Record<never, never>>(
  fields: M,
  defaults?: D,
  extra?: Validator,
): Validator<Validated<M> & D> {
  const withDefaults: ValidationModel = {...fields};
  for (const key of Object.keys(defaults ?? {})) {
    withDefaults[key] = optional(fields[key]);
  }
  const record = properties(withDefaults, true);
  const validator = extra ? and(record, extra) : record;

  return input => {
    const {value, errors} = validator({...input, value: input.value || {}});
    return {value: {...defaults, ...value} as Validated<M> & D, errors};
  };
}

/** Checks the fields that the rule names for this record. */
export function crossValidator(
  rule: (record: Record<string, unknown>) => Record<string, Validator | undefined>,
): Validator {
  return input => partialProps(isRecord(input.value) ? given(rule(input.value)) : {})(input);
}

function recordValidator<M extends ValidationModel>(fields: M, allowExtraFields: boolean): Validator<Validated<M>> {
  return input => {
    const {value: record, field: path, options} = input;
    if (!isRecord(record)) return fail(input, ExpectedRecord, 'Expected record');
    const validated: [string, unknown][] = [];
    const errors: ValidationError[] = [];

    for (const [key, validator] of Object.entries(fields)) {
      const value = Object.hasOwn(record, key) ? record[key] : undefined;
      const result = validator({value, field: joinIds(path, key), options});
      validated.push([key, result.value]);
      errors.push(...result.errors);
    }
    for (const [key, value] of Object.entries(record)) {
      if (Object.hasOwn(fields, key)) continue;
      if (allowExtraFields) {
        validated.push([key, value]);
      } else if (value !== undefined) {
        errors.push({id: UnknownField, text: 'Unexpected field', field: joinIds(path, key)});
      }
    }
    const present = validated.filter(([, value]) => value !== undefined);
    return {value: Object.fromEntries(present) as Validated<M>, errors};
  };
}

function withRules<T>(validator: Validator<unknown>, rules: CrossFieldRule<T>[]): Validator<T> {
  return input => {
    let {value, errors} = validator(input);
    for (const rule of rules) {
      if (!isRecord(value)) break;
      const checks = rule(value as Partial<T>);
      if (checks) {
        const result = (typeof checks === 'function' ? checks : partialProps(given(checks)))({...input, value});
        value = result.value;
        errors = [...errors, ...result.errors];
      }
    }
    return {value: value as T, errors};
  };
}

function given(checks: Record<string, Validator | undefined>): ValidationModel {
  return Object.fromEntries(Object.entries(checks).flatMap(([key, check]) => (check ? [[key, check]] : [])));
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return Object.prototype.toString.call(value) === '[object Object]';
}
