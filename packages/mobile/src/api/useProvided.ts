import {type Context, useContext} from 'react';

/** Every context has a complete default, which tests and lone screens make do with: only an empty value is a mistake. */
export function useProvided<Value>(context: Context<Value>, name: string): Value {
  const value = useContext(context);
  if (!value) throw new Error(`${name} context not initialised at root`);
  return value;
}
