import type {ValidationError, Validator} from '@kelvo/validation';
import {useCallback} from 'react';
import type {FieldValues} from 'react-hook-form';

/** The texts to show, by field. */
type FieldTexts = Partial<Record<string, string>>;

export type ResolverResult<Validated> =
  {values: Validated; errors: Record<string, never>} | {values: Record<string, never>; errors: FieldTexts};

/** Judges a form's values as the pharmacy's server does; what the form then submits is the converted record. */
export const useValidationResolver = <Validated>(
  validator: Validator<Validated>,
  mapError?: (error: ValidationError) => ValidationError,
) =>
  useCallback(
    (record: FieldValues): ResolverResult<Validated> => {
      const {value, errors} = validator({value: record, options: {parse: true}});
      if (errors.length === 0) return {values: value, errors: {}};
      const shown = mapError ? errors.map(mapError) : errors;
      return {values: {}, errors: Object.fromEntries(shown.map(({field, text}) => [field, text]))};
    },
    [validator, mapError],
  );
