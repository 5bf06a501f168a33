import {type AxiosInstance, type AxiosResponse, isAxiosError} from 'axios';
import {type AuthStore, SessionEnded} from '../../api/authStore';
import {currentSession, type Session} from './session';

/** Who sent a request. */
interface Asker {
  accessToken: string;
  /** The auth store's number. */
  tokens: number;
  session: Session;
}

/**
 * Lets every request carry the session's token and every answer reach its store opened. An answer that was asked for
 * with the token of an ended session changes nothing: a patient's screens have gone with their session, so nobody is
 * told; who was still signing in or registering looks at the same screen, so there the request fails.
 */
export function installRequestStages(client: AxiosInstance, auth: AuthStore, onUnauthorized: () => void): () => void {
  const askers = new WeakMap<object, Asker>();

  const requestStage = client.interceptors.request.use(request => {
    const {accessToken, session: tokens} = auth;
    if (accessToken) request.headers.setAuthorization(`Bearer ${accessToken}`);
    askers.set(request, {accessToken, tokens, session: currentSession()});
    return request;
  });

  function settle<Outcome>(request: {url?: string} | undefined, outcome: () => Outcome): Outcome | Promise<never> {
    const asker = request && askers.get(request);
    // Whoever signs in hears how it ended: the auth store itself keeps no token that comes too late.
    const isSigningIn = request?.url?.includes('/auth/');
    if (!asker?.accessToken || isSigningIn) return outcome();
    if (asker.session.isOver) return new Promise(() => {});
    if (asker.tokens !== auth.session) throw new SessionEnded();
    return outcome();
  }

  const responseStage = client.interceptors.response.use(
    response => settle(response.config, () => open(response)),
    error =>
      settle(error.config, () => {
        const isRefused = isAxiosError(error) && error.response?.status === 401;
        // A token that has been replaced since says nothing about the one that is held now.
        if (isRefused && askers.get(error.config ?? {})?.accessToken === auth.accessToken) onUnauthorized();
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
