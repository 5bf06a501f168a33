import type {Validator} from '@kelvo/validation';
import {type FieldValues, type Resolver, type UseFormProps, useForm} from 'react-hook-form';
import {useValidationResolver} from './useValidationResolver';

/** React Hook Form over a validator. `errors` holds the text to show at each field. */
export function useValidatedForm<Values extends FieldValues, Validated>(
  validator: Validator<Validated>,
  props: Omit<UseFormProps<Values, unknown, Validated>, 'resolver'>,
) {
  const resolver = useValidationResolver(validator);
  // The library carries any error to its field, but its types know only records of its own.
  const form = useForm({...props, resolver: resolver as unknown as Resolver<Values, unknown, Validated>});
  return {...form, errors: form.formState.errors as Partial<Record<keyof Values, string>>};
}
