import {isAxiosError} from 'axios';

/** Writes what failed, why and the answer's status. Nothing else of an error: it holds the request with its token. */
export function logFailure(what: string, error: unknown): void {
  const reason = error instanceof Error ? error.message : 'unknown';
  const status = isAxiosError(error) ? error.response?.status : undefined;
  console.error([what, reason, status].filter(Boolean).join(': '));
}
