export interface ValidationOptions {
  /** The value arrived as text (a form, a query, a request body), so validators convert what they can. */
  parse?: boolean;
  /** Without `parse`: text stays text, a date library's value stays as it is. */
  strict?: boolean;
}

export interface ValidatorInput {
  value: unknown;
  /** The path of the value within the whole that is being validated; absent at the top level. */
  field?: string;
  options?: ValidationOptions;
}

export interface ValidationError {
  id: string;
  /** English, to be shown to the user at the field. */
  text: string;
  field?: string;
  extra?: Record<string, unknown>;
}

export interface ValidationResult<T = unknown> {
  /** The converted value. It is a `T` only when there are no errors. */
  value: T;
  errors: ValidationError[];
}

export type Validator<T = unknown> = (input: ValidatorInput) => ValidationResult<T>;

export type ValueOf<V> = V extends Validator<infer T> ? T : never;

export function pass<T>(value: T): ValidationResult<T> {
  return {value, errors: []};
}

/** `value` is the input as far as it was converted. */
export function fail(
  {value: given, field}: ValidatorInput,
  id: string,
  text: string,
  value: unknown = given,
): ValidationResult<never> {
  // Callers look at the errors first: a failed value has no type of its own.
  return {value: value as never, errors: [{id, text, field}]};
}
