import {type Control, type FieldValues, type Path, useController} from 'react-hook-form';

/** What a text field needs of a form. */
export interface TextFields<Values extends FieldValues, Validated> {
  control: Control<Values, unknown, Validated>;
  errors: Partial<Record<keyof Values, string>>;
}

/** Ties a text field to its place in a form. */
export function useTextField<Values extends FieldValues, Validated>(
  {control, errors}: TextFields<Values, Validated>,
  name: Path<Values>,
) {
  const {field} = useController({control, name});
  return {value: field.value, onChangeText: field.onChange, onBlur: field.onBlur, ref: field.ref, error: errors[name]};
}
