import type {AuthStore, TokenGrantResponse} from '../../api/authStore';
import {logFailure} from '../../api/logFailure';
import {backgroundTimer} from '../../platform/backgroundTimer';

/** Renews the access token now, and from then on by itself. */
export async function refreshTokens(auth: AuthStore): Promise<void> {
  refreshAfter(auth, await auth.refreshAccessToken());
}

/** Keeps new tokens fresh. */
export function refreshAfter(auth: AuthStore, {timeUntilRefresh}: Pick<TokenGrantResponse, 'timeUntilRefresh'>): void {
  backgroundTimer.stop();
  if (timeUntilRefresh <= 0) return;
  const refresh = () => refreshTokens(auth).catch(error => logFailure('Could not refresh the access token', error));
  backgroundTimer.start(refresh, timeUntilRefresh);
}
