import type {Validator} from '@kelvo/validation';
import type {Pharmacy} from './pharmacy';
import type {Person} from './records';
import type {Session} from './sessions';

export const API_PATH = '/v1';

export type Call = {
  method: string;
  /** The path below the API base, still encoded: "/orders/1234". */
  path: string;
  query: Record<string, unknown>;
  headers: Record<string, string | undefined>;
  body: unknown;
};

export class Answer {
  constructor(
    readonly status: number,
    readonly body?: unknown,
    readonly headers: Record<string, string> = {},
  ) {}
}

/** Thrown by a handler: the request is refused with this status, code and explanation. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly code: string,
    readonly detail?: string,
  ) {
    super(code);
  }
}

export type Request = Call & {
  pharmacy: Pharmacy;
  /** The values of the path's `:name` segments, decoded. */
  params: Record<string, string>;
};

export type SignedInRequest = Request & {session: Session; person: Person};

/** What a handler returns is the body of a 200 answer, unless it is an `Answer`. */
type Handler<R> = (request: R) => unknown;

export type Route = {pattern: string} & (
  | {open: true; handle: Handler<Request>}
  | {open: false; handle: Handler<SignedInRequest>}
);

/** Endpoints that want a bearer token: a table of "METHOD /path/:name" to handler. */
export const signedIn = (table: Record<string, Handler<SignedInRequest>>): Route[] =>
  Object.entries(table).map(([pattern, handle]) => ({pattern, open: false, handle}));

/** Endpoints that anybody may call. */
export const open = (table: Record<string, Handler<Request>>): Route[] =>
  Object.entries(table).map(([pattern, handle]) => ({pattern, open: true, handle}));

/** The values of a pattern's named segments when "METHOD /path" matches it. */
export function match(
  pattern: string,
  {method, path}: Pick<Call, 'method' | 'path'>,
): Record<string, string> | undefined {
  const [wantedMethod, wantedPath] = pattern.split(' ');
  const wanted = wantedPath.split('/');
  const given = path.split('/');
  if (wantedMethod !== method || wanted.length !== given.length) return undefined;
  const params: Record<string, string> = {};
  for (const [index, segment] of wanted.entries()) {
    if (segment.startsWith(':')) params[segment.slice(1)] = decodeURIComponent(given[index]);
    else if (segment !== given[index]) return undefined;
  }
  return params;
}

export const INVALID = 'VALIDATION_FAILED';

/** What the app sent, by the rules that it shares with the pharmacy. */
export function checked<T>(value: unknown, validate: Validator<T>): T {
  const result = validate({value, options: {parse: true}});
  if (result.errors.length === 0) return result.value;
  throw new Refusal(400, INVALID, result.errors.map(({field, text}) => `${field}: ${text}`).join('; '));
}

export const attributes = <T>({body}: Call, validate: Validator<T>): T => checked(Object(body).attributes, validate);

export function found<T>(record: T | null | undefined): T {
  if (record === undefined || record === null) throw new Refusal(404, 'NOT_FOUND');
  return record;
}
