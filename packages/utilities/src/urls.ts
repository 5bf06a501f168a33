// encodeURIComponent leaves five characters that a strict reader wants encoded.
const encode = (text: string) =>
  encodeURIComponent(text).replace(/[!'()*]/g, mark => `%${mark.charCodeAt(0).toString(16).toUpperCase()}`);

function pairs(key: string, value: unknown): string[] {
  if (value === undefined) return [];
  if (typeof value !== 'object' || value === null) return [`${encode(key)}=${encode(String(value ?? ''))}`];
  return Object.entries(value).flatMap(([inner, part]) => pairs(`${key}[${inner}]`, part));
}

/** Records and lists are written in brackets: `filter[state]=ready`. */
export const queryText = (query: Record<string, unknown>): string =>
  Object.entries(query)
    .flatMap(([key, value]) => pairs(key, value))
    .join('&');

export function joinUrl(base: string | URL, pathParts: string[], query?: Record<string, unknown>): string {
  const url = new URL(base);
  url.pathname = [url.pathname, ...pathParts].join('/').replace(/\/+/g, '/');
  if (query) url.search = queryText(query);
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
