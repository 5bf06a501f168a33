import type {ClientAuthStatus} from '@kelvo/model';

/** How a patient comes to the login screen. */
export interface LoginRouteParams {
  /** How a sign-in through a link or NHS login ended. */
  authStatus?: ClientAuthStatus;
  /** An NHS-login account's address: the screen then offers NHS login only. */
  nhsloginemail?: string;
  /** The place in the app that a notification leads to, opened after sign-in. */
  url?: string;
}

export interface LoginAuthStateParams {
  authStatus: ClientAuthStatus;
  email?: string;
  /** The place in the app that opens after NHS login. */
  redirectUri?: string;
}

/** The opening link's query, or what NHS login returned. */
export type MagicLinkRouteParams = Partial<Record<string, string>>;
