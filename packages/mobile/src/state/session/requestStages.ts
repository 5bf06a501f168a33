import {type AxiosInstance, type AxiosResponse, isAxiosError} from 'axios';
import {type AuthStore, bearer, SessionEnded} from '../../api/authStore';
import {isRefused} from '../../api/isRefused';
import {refreshTokens} from './refreshTokens';
import {currentSession, type Session} from './session';

/** Who sent a request. */
interface Asker {
  holder: number;
  session: Session;
}

/** Whoever signs in hears how it ended, whatever has happened since: the auth store keeps no token that comes too late. */
const isSigningIn = (url = '') => /^\/auth\/(tokens|callback|biometrics)\b/.test(url);

/**
 * Lets every request carry the session's token and every answer reach its store opened.
 *
 * While the held tokens are being replaced or renewed, requests wait, but for those that bring a token of their own: the
 * ones by which that happens. If somebody else's tokens come, what waited is never sent.
 *
 * An answer that was asked for with the token of somebody who has signed out since changes nothing:
 * - a patient's screens have gone with their session, so nobody hears of it;
 * - who was still signing in or registering looks at the same screen, so there the request fails.
 */
export function installRequestStages(client: AxiosInstance, auth: AuthStore, onUnauthorized: () => void): () => void {
  const askers = new WeakMap<object, Asker>();

  const requestStage = client.interceptors.request.use(async request => {
    const asker = {holder: auth.holder, session: currentSession()};
    const {headers} = request;
    if (auth.accessToken && !headers.has('Authorization')) {
      try {
        await waitForTokens();
      } catch (error) {
        await unlessSignedOut(asker);
        throw error;
      }
      await unlessGone(asker);
      headers.setAuthorization(bearer(auth.accessToken));
    }
    if (headers.getAuthorization()) askers.set(request, asker);
    return request;
  });

  async function waitForTokens() {
    while (auth.replacement || auth.hasExpired) await (auth.replacement ?? renew());
  }

  async function renew() {
    try {
      await refreshTokens(auth);
    } catch (error) {
      // Others have signed in or out meanwhile. What that means for the request is for `unlessGone` to say.
      if (error instanceof SessionEnded) return;
      if (auth.hasExpired && isRefused(error)) onUnauthorized();
      throw error;
    }
  }

  async function unlessSignedOut({session}: Asker) {
    if (session.isOver && session.isSignedIn) await new Promise<never>(() => {});
  }

  async function unlessGone(asker: Asker) {
    await unlessSignedOut(asker);
    if (asker.holder !== auth.holder) throw new SessionEnded();
  }

  async function settle(request: {url?: string} = {}, settled = unlessGone) {
    const asker = askers.get(request);
    if (asker && !isSigningIn(request.url)) await settled(asker);
  }

  const responseStage = client.interceptors.response.use(
    async response => {
      await settle(response.config);
      return open(response);
    },
    async error => {
      await settle(error.config);
      // A token that has been replaced since says nothing about the one that is held now.
      const sentWith = error.config?.headers.getAuthorization() || false;
      const isUnauthorized = isAxiosError(error) && error.response?.status === 401;
      if (isUnauthorized && sentWith === bearer(auth.accessToken)) {
        onUnauthorized();
        await settle(error.config, unlessSignedOut);
      }
      throw error;
    },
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
