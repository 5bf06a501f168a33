import {isMultiElementResponse, type ResponseMeta} from '@kelvo/model';
import {queryText} from '@kelvo/utilities';
import axios, {AxiosError, type AxiosInstance, type AxiosRequestConfig, type AxiosResponse} from 'axios';
import {formFile, type LocalFile} from '../platform/formFile';
import {settings} from '../platform/settings';

export type AppName = 'ios' | 'rna';

type Query = Record<string, unknown>;
/** The session adds its token, unless a request brings an `Authorization` of its own; `false` is none. */
type Headers = Record<string, string | false>;

interface Read {
  url: string;
  query?: Query;
  headers?: Headers;
  /** For an address that may lead on to a web page, whose answer says nothing. */
  mayBePage?: boolean;
}

interface Change {
  url: string;
  headers?: Headers;
  /** In milliseconds; a minute where nothing is said. */
  timeout?: number;
}

interface Write extends Change {
  attributes: unknown;
  /** Sends the attributes as they are, without the record that usually holds them. */
  bare?: boolean;
}

interface AnyRequest extends Read {
  method: string;
  body?: unknown;
  files?: LocalFile[];
}

export interface Page<T> {
  elements: T[];
  meta: Paged;
}

type Paged = ResponseMeta & Required<Pick<ResponseMeta, 'paging'>>;

/** iOS gives up after a minute by itself; Android would let a patient in a dead spot wait for ever. */
const LONGEST_WAIT = 60_000;

/** For a small change of the record: the patient’s next one waits for it, and so for a line that has died. */
export const LONGEST_CHANGE = 10_000;

/**
 * The app's one way to the pharmacy's server. What its methods complete with is opened by the session's response stage:
 * the record itself, without its envelope.
 */
export class ApiClient {
  readonly client: AxiosInstance;

  constructor(readonly app: AppName) {
    this.client = axios.create({
      baseURL: settings.apiBase,
      responseType: 'json',
      withCredentials: false,
      timeout: LONGEST_WAIT,
      headers: {app, Accept: 'application/json'},
    });
    this.client.interceptors.response.use(refuseWebPage);
  }

  get<T>({url, query, headers, mayBePage}: Read): Promise<T> {
    return this.send({method: 'GET', url, params: query, headers, responseType: mayBePage ? 'text' : 'json'});
  }

  async getMultiple<T>({url, query, headers}: Read): Promise<T[]> {
    return getMany<T>(await this.get({url: withQuery(url, query), headers}));
  }

  async pagedList<T>({url, query, headers}: Read): Promise<Page<T>> {
    return getManyWithMeta<T>(await this.get({url: withQuery(url, query), headers}));
  }

  create<T>({url, attributes, headers, timeout, bare}: Write): Promise<T> {
    return this.send({method: 'POST', url, data: bare ? attributes : {attributes}, headers, timeout});
  }

  patch<T>({url, attributes, headers, timeout, bare}: Write): Promise<T> {
    return this.send({method: 'PATCH', url, data: bare ? attributes : {attributes}, headers, timeout});
  }

  delete({url, query, headers, timeout}: Change & Pick<Read, 'query'>): Promise<AxiosResponse> {
    return this.send({method: 'DELETE', url, params: query, headers, timeout});
  }

  async request<T>({method, url, body, query, headers, files}: AnyRequest): Promise<T> {
    if (!files?.length) return this.send({method, url, data: body, params: query, headers});
    const form = new FormData();
    for (const file of files) form.append('file', await formFile(file));
    return this.send({
      method,
      url,
      data: form,
      params: query,
      // A photograph may take longer.
      timeout: 0,
      headers: {...headers, 'Content-Type': 'multipart/form-data'},
    });
  }

  private send<T>(request: AxiosRequestConfig): Promise<T> {
    // The HTTP client's types don't know what the session's response stage makes of an answer.
    return this.client.request(request) as Promise<T>;
  }
}

/**
 * A maintenance page or a proxy may answer in the pharmacy's place, as if all were well. Whoever asked has no answer then,
 * as without a connection. An empty answer or a plain word is the pharmacy's own.
 */
function refuseWebPage(response: AxiosResponse) {
  const {config, data, request} = response;
  const isPage = config.responseType === 'json' && typeof data === 'string' && /^\s*</.test(data);
  if (isPage) throw new AxiosError('A web page came in place of an answer', AxiosError.ERR_NETWORK, config, request);
  return response;
}

export function getMany<T>(answer: unknown): T[] {
  if (!isMultiElementResponse<T>(answer)) throw new Error('Expected response with elements');
  return answer.elements.map(({attributes}) => attributes);
}

export function getManyWithMeta<T>(answer: unknown): Page<T> {
  if (!isMultiElementResponse<T>(answer) || !answer.meta?.paging)
    throw new Error('Expected response with elements and paging metadata');
  return {elements: getMany(answer), meta: answer.meta as Paged};
}

export function getApiUrl(base: string, segments: string[], query?: Query): string {
  return withQuery([base.replace(/\/$/, ''), ...segments.map(encodeURIComponent)].join('/'), query);
}

const withQuery = (url: string, query?: Query) => (query ? `${url}?${queryText(query)}` : url);

/**
 * Writes an endpoint's path: path`/orders/${id}/checkout`. Each value becomes one segment and can't lead elsewhere, as
 * some of them come from links.
 */
export const path = ({raw}: TemplateStringsArray, ...values: (string | number)[]): string =>
  String.raw({raw}, ...values.map(segment));

function segment(value: string | number) {
  const text = String(value);
  if (text === '.' || text === '..') throw new Error(`"${text}" can't be a part of a path`);
  return encodeURIComponent(text).replaceAll('%40', '@');
}
