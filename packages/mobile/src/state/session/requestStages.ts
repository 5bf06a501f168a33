import {type AxiosInstance, type AxiosResponse, isAxiosError} from 'axios';
import {type AuthStore, SessionEnded} from '../../api/authStore';
import {currentSession, type Session} from './session';

/** Who sent a request. */
interface Asker {
  accessToken: string;
  holder: number;
  session: Session;
}

/** Whoever signs in hears how it ended, whatever has happened since: the auth store keeps no token that comes too late. */
const isSigningIn = (url = '') => /^\/auth\/(tokens|callback|biometrics)\b/.test(url);

/**
 * Lets every request carry the session's token and every answer reach its store opened. An answer that was asked for
 * with the token of somebody who has signed out since changes nothing:
 * - a patient's screens have gone with their session, so nobody hears of it;
 * - who was still signing in or registering looks at the same screen, so there the request fails.
 */
export function installRequestStages(client: AxiosInstance, auth: AuthStore, onUnauthorized: () => void): () => void {
  const askers = new WeakMap<object, Asker>();

  const requestStage = client.interceptors.request.use(request => {
    const {accessToken, holder} = auth;
    if (accessToken) {
      request.headers.setAuthorization(`Bearer ${accessToken}`);
      askers.set(request, {accessToken, holder, session: currentSession()});
    }
    return request;
  });

  function settle<Outcome>(request: {url?: string} = {}, outcome: (asker?: Asker) => Outcome) {
    const asker = askers.get(request);
    if (asker && !isSigningIn(request.url)) {
      if (asker.session.isOver && asker.session.isSignedIn) return new Promise<never>(() => {});
      if (asker.holder !== auth.holder) throw new SessionEnded();
    }
    return outcome(asker);
  }

  const responseStage = client.interceptors.response.use(
    response => settle(response.config, () => open(response)),
    error =>
      settle(error.config, asker => {
        const isRefused = isAxiosError(error) && error.response?.status === 401;
        // A token that has been replaced since says nothing about the one that is held now.
        if (isRefused && (asker?.accessToken ?? '') === auth.accessToken) onUnauthorized();
        throw error;
      }),
  );

  return () => {
    client.interceptors.request.eject(requestStage);
    client.interceptors.response.eject(responseStage);
  };
}

function open(response: AxiosResponse) {
  const {config, data} = response;
  if (config.method?.toLowerCase() === 'delete') return response;
  return typeof data === 'object' && data !== null && 'attributes' in data ? data.attributes : data;
}
