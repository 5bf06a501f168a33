import type {Validator} from '@kelvo/validation';
import {useCallback} from 'react';
import {type FieldErrors, type FieldValues, type Resolver, type UseFormProps, useForm} from 'react-hook-form';
import {useValidationResolver} from './useValidationResolver';

/**
 * React Hook Form over a validator. `errors` holds the text to show at each field. Ask `isValid` here: the library judges
 * a form only from when somebody has first read its own.
 */
export function useValidatedForm<Values extends FieldValues, Validated>(
  validator: Validator<Validated>,
  props: Omit<UseFormProps<Values, unknown, Validated>, 'resolver'>,
) {
  const resolve = useValidationResolver(validator);
  // While the patient types, the library heeds only errors that have a type.
  const resolver: Resolver<Values, unknown, Validated> = useCallback(
    record => {
      const {values, errors} = resolve(record);
      const typed = Object.entries(errors).map(([field, message]) => [field, {type: 'validate', message}]);
      return typed.length ? {values: {}, errors: Object.fromEntries(typed)} : {values: values as Validated, errors: {}};
    },
    [resolve],
  );
  const form = useForm({...props, resolver});
  return {...form, errors: textsOf(form.formState.errors), isValid: form.formState.isValid};
}

const textsOf = <Values extends FieldValues>(errors: FieldErrors<Values>) =>
  Object.fromEntries(Object.entries(errors).map(([field, error]) => [field, error?.message])) as Partial<
    Record<keyof Values, string>
  >;
