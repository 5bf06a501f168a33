/** The live chat couldn't delete what it knows of a customer. */
export class IntercomDeleteError extends Error {
  readonly type = 'IntercomDeleteError';
}
