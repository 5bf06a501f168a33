import {stringify} from 'qs';

export function joinUrl(base: string | URL, pathParts: string[], query?: Record<string, unknown>): string {
  const url = new URL(base);
  url.pathname = [url.pathname, ...pathParts].join('/').replace(/\/+/g, '/');
  if (query) url.search = stringify(query);
  return url.toString();
}

/** The URL with the parameters set; those without a value are left out. */
export function urlParams(url: string, params: Record<string, unknown>): string {
  const result = new URL(url);
  for (const [name, value] of Object.entries(params)) {
    if (value !== undefined && value !== null) result.searchParams.set(name, String(value));
  }
  return result.toString();
}
