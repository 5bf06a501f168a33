import {useEffect, useEffectEvent, useRef} from 'react';
import type {FieldValues, Path, PathValue, UseFormReturn} from 'react-hook-form';

/**
 * Writes what is known into a form's fields, at first and whenever more becomes known, but never over what the patient
 * has entered since. Once their entries have been sent, the pharmacy's way of writing them may take their place: call
 * what this gives back as they go.
 */
export function usePrefill<Values extends FieldValues, Validated>(
  {getValues, setValue}: Pick<UseFormReturn<Values, unknown, Validated>, 'getValues' | 'setValue'>,
  known: Partial<Record<Path<Values>, unknown>>,
) {
  const untouched = useRef<Partial<Values>>(getValues());

  const fill = useEffectEvent(() => {
    for (const name of Object.keys(known) as Path<Values>[]) {
      const value = known[name] as PathValue<Values, Path<Values>> | undefined;
      if (!value || getValues(name) !== untouched.current[name]) continue;
      setValue(name, value, {shouldValidate: true});
      untouched.current = {...untouched.current, [name]: value};
    }
  });
  const contents = JSON.stringify(known);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the record is another one at every drawing
  useEffect(fill, [contents]);

  return () => {
    untouched.current = getValues();
  };
}
