import type {ValidationOptions, Validator} from '@kelvo/validation';

/** The path and the code of each error: "items[0].quantity EXPECTED_REAL". */
export const faults = (validate: Validator, value: unknown, options?: ValidationOptions): string[] =>
  validate({value, options}).errors.map(({id, field}) => `${field} ${id}`);
