/** An `enum`, unlike the other vocabularies: it also gives the name of a number, `ResponseStatus[404]`. */
export enum ResponseStatus {
  Ok = 200,
  Created = 201,
  Accepted = 202,
  NoContent = 204,
  BadRequest = 400,
  Unauthorized = 401,
  Forbidden = 403,
  NotFound = 404,
  MethodNotAllowed = 405,
  Conflict = 409,
  PayloadTooLarge = 413,
  UnprocessableContent = 422,
  GeneralError = 500,
  NotImplemented = 501,
  BadGateway = 502,
  ServiceUnavailable = 503,
  Locked = 423,
}

/**
 * The presence of `attributes` is what tells this shape from a list or an error.
 */
export interface SingleElementResponse<T = unknown> {
  status: ResponseStatus;
  attributes: T;
}

/**
 * Each element is wrapped in its own `attributes`, so clients read a list entry as they read a
 * single record.
 */
export interface MultiElementResponse<T = unknown> {
  status: ResponseStatus;
  elements: {attributes: T}[];
  meta?: ResponseMeta;
}

export interface ResponseMeta {
  paging?: PagingMetadata;
  extra?: Record<string, unknown>;
}

export interface PagingMetadata {
  /** Counted from 1. */
  pageNo: number;
  pageSize: number;
  totalCount: number;
  /** Of the page's first element in the whole result, counted from 0. */
  startingIndex: number;
  totalPageCount: number;
  /**
   * How many there would be without the filter; the page count doesn't use it.
   */
  totalCountExcludingFilter: number;
}

export interface ErrorResponse {
  status: ResponseStatus;
  /** Often a fixed code that clients compare with. */
  error: string;
  errorDetail?: string;
}

/**
 * A missing status, or 0, becomes 200.
 */
export function singleElement<T>(attributes: T, status?: ResponseStatus): SingleElementResponse<T> {
  return {status: status || ResponseStatus.Ok, attributes};
}

export function multiElements<T>(
  elements: T[],
  status?: ResponseStatus,
  paging?: PagingMetadata,
  extra?: Record<string, unknown>,
): MultiElementResponse<T> {
  const response = {status: status || ResponseStatus.Ok, elements: elements.map(attributes => ({attributes}))};
  // `meta` is added only if there is something to put in it, and holds just the parts given. An
  // empty `extra` object still counts as given.
  return paging || extra ? meta(response, {...(paging && {paging}), ...(extra && {extra})}) : response;
}

/**
 * Returns a shallow copy and leaves the response passed in unchanged. An existing `meta` is
 * replaced as a whole, not merged.
 */
export function meta<R extends object>(response: R, value: ResponseMeta): R & {meta: ResponseMeta} {
  return {...response, meta: value};
}

/**
 * Without a status the error is reported as 500. The errorDetail key is always set, if only to
 * undefined, which JSON leaves out.
 */
export function errorResponse(error: string, status?: ResponseStatus, errorDetail?: string): ErrorResponse {
  return {status: status || ResponseStatus.GeneralError, error, errorDetail};
}

/**
 * Page 3 of 20 over 45 elements starts at (3 - 1) * 20 = 40 and there are ceil(45 / 20) = 3 pages.
 * Pages count from 1 and pageSize must be above 0, since it is the divisor. A page past the end is
 * not cut back to the last one.
 */
export function buildPagingMetadata(
  pageNo: number,
  pageSize: number,
  totalCount: number,
  totalCountExcludingFilter: number,
): PagingMetadata {
  return {
    pageNo,
    pageSize,
    totalCount,
    startingIndex: (pageNo - 1) * pageSize,
    totalPageCount: Math.ceil(totalCount / pageSize),
    totalCountExcludingFilter,
  };
}

/**
 * Tests only that the key exists; the type of the attributes is taken on the caller's word. The
 * null test comes before `in`, which throws on null.
 */
export function isSingleElementResponse<T = unknown>(response: unknown): response is SingleElementResponse<T> {
  return typeof response === 'object' && response !== null && 'attributes' in response;
}

/**
 * Stricter than the single check: `elements` must also be truthy, so null fails while an empty
 * array passes.
 */
export function isMultiElementResponse<T = unknown>(response: unknown): response is MultiElementResponse<T> {
  return typeof response === 'object' && response !== null && 'elements' in response && Boolean(response.elements);
}
