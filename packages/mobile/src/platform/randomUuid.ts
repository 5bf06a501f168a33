/** A version 4 UUID in lower case, from a cryptographically secure source. */
export type RandomUuid = () => string;

export const randomUuid: RandomUuid = () => crypto.randomUUID();
