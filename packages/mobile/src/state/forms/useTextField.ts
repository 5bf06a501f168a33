import {type Control, type FieldValues, type Path, useController} from 'react-hook-form';

/** What a field needs of its form. */
export interface FormFields<Values extends FieldValues, Validated> {
  control: Control<Values, unknown, Validated>;
  errors: Partial<Record<keyof Values, string>>;
}

/** Ties a text field to its place in a form. */
export function useTextField<Values extends FieldValues, Validated, Name extends Path<Values>>(
  {control, errors}: FormFields<Values, Validated>,
  name: Name,
) {
  const {field} = useController({control, name});
  return {value: field.value, onChangeText: field.onChange, onBlur: field.onBlur, ref: field.ref, error: errors[name]};
}
