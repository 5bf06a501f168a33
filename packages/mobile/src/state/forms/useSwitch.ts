import {type FieldValues, type Path, useController} from 'react-hook-form';
import type {FormFields} from './useTextField';

/** Ties a `ConfirmSlider` to its place in a form. */
export function useSwitch<Values extends FieldValues, Validated, Name extends Path<Values>>(
  {control, errors}: FormFields<Values, Validated>,
  name: Name,
) {
  const {field} = useController({control, name});
  return {value: field.value, onValueChange: field.onChange, error: errors[name]};
}
