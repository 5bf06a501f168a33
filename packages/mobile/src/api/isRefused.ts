import {isAxiosError} from 'axios';

/** The pharmacy has understood the request and says no. Everything else may succeed when it is tried again. */
export function isRefused(error: unknown): boolean {
  const status = isAxiosError(error) ? error.response?.status : undefined;
  return status !== undefined && status >= 400 && status < 500;
}
