/** The values in the order of the declaration. */
export function enumValues<E extends Record<string, string>>(enumeration: E): E[keyof E][] {
  return Object.values(enumeration) as E[keyof E][];
}

export function anyDefined(record: object): boolean {
  return Object.values(record).some(value => value !== undefined);
}

export function nonNullable<T>(value: T): value is NonNullable<T> {
  return value !== undefined && value !== null;
}

export function omit<T extends object, K extends keyof T>(record: T, ...keys: K[]): Omit<T, K> {
  const rest = {...record};
  for (const key of keys) {
    delete rest[key];
  }
  return rest;
}

/** The last case of a switch over an enumeration: an error in the editor when a member has no case. */
export function assertNever(_value: never): void {}
