import {unixDate, until} from '@kelvo/utilities';

interface TokenLifetime {
  /** Issued and expiring, in Unix seconds. */
  token?: {iat: number; exp: number};
}

/** Milliseconds until three quarters of the token's life have passed; 0 when the refresh is due. */
export function timeUntilTokenRefreshRequired({token}: TokenLifetime): number {
  const time = token && until(unixDate(token.iat + 0.75 * (token.exp - token.iat)));
  return Math.max(time || 0, 0);
}
