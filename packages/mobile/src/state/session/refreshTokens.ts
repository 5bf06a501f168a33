import type {AuthStore, TokenGrantResponse} from '../../api/authStore';
import {logFailure} from '../../api/logFailure';
import {backgroundTimer} from '../../platform/backgroundTimer';

/** Renews the access token now, and from then on by itself. */
export async function refreshTokens(auth: AuthStore): Promise<void> {
  refreshAfter(auth, await auth.refreshAccessToken());
}

/** The access token, for what is no ordinary request: a download, or a change that names what came with the token. */
export async function freshToken(auth: AuthStore): Promise<string> {
  if (auth.hasExpired) await refreshTokens(auth);
  return auth.accessToken;
}

/** Keeps new tokens fresh. */
export function refreshAfter(auth: AuthStore, {timeUntilRefresh}: Pick<TokenGrantResponse, 'timeUntilRefresh'>): void {
  backgroundTimer.stop();
  if (timeUntilRefresh <= 0) return;
  const refresh = () => refreshTokens(auth).catch(error => logFailure('Could not refresh the access token', error));
  backgroundTimer.start(refresh, timeUntilRefresh);
}
