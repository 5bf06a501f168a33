import type {ClientAuthStatus} from '@kelvo/model';
import type {
  AuthStore,
  BiometricsSignIn,
  PasswordSignIn,
  TokenGrantRequest,
  TokenGrantResponse,
} from '../../api/authStore';
import {logFailure} from '../../api/logFailure';
import {backgroundTimer} from '../../platform/backgroundTimer';
import type {AutoLogoutReason} from './autoLogoutReason';

type Credentials = Pick<PasswordSignIn, 'username' | 'password'>;

export interface AuthOperations {
  /** Completes with the user's id. */
  signIn(credentials: Credentials): Promise<string | undefined>;
  /** Never fails. The server may want another step first, which `clientAuthStatus` names. */
  signInWithBiometrics(
    proof: BiometricsSignIn,
  ): Promise<{success: boolean; clientAuthStatus?: ClientAuthStatus; email?: string}>;
  signOut(reason?: AutoLogoutReason): void;
  tokenGrantSignIn(
    grant: Required<Pick<TokenGrantRequest, 'code' | 'grantType' | 'redirectUri'>>,
  ): Promise<Partial<TokenGrantResponse>>;
  /** Signs in with the new password and completes with the user's id. */
  changePassword(credentials: Credentials): Promise<string | undefined>;
  /** Never fails. */
  removeBiometrics(deviceId: string): Promise<{success: boolean}>;
}

/** Signs in and out, and keeps the access token fresh in between. */
export function authOperations(auth: AuthStore, onSignOut: (reason?: AutoLogoutReason) => void): AuthOperations {
  function refreshAfter({timeUntilRefresh}: Pick<TokenGrantResponse, 'timeUntilRefresh'>) {
    backgroundTimer.stop();
    if (timeUntilRefresh > 0) backgroundTimer.start(refresh, timeUntilRefresh);
  }

  async function refresh() {
    try {
      refreshAfter(await auth.refreshAccessToken());
    } catch (error) {
      logFailure('Could not refresh the access token', error);
    }
  }

  async function signIn({username, password}: Credentials) {
    const grant = await auth.login({username, password});
    refreshAfter(grant);
    return grant.tokenInfo.user?.id;
  }

  return {
    signIn,
    signOut(reason) {
      backgroundTimer.stop();
      // A refusal while no token is held ends nothing, least of all a sign-in that is on its way.
      if (auth.accessToken || !reason) auth.logout();
      onSignOut(reason);
    },
    async tokenGrantSignIn({code, grantType, redirectUri}) {
      const grant = await auth.tokenGrant({code, grantType, redirectUri});
      refreshAfter(grant);
      return grant;
    },
    async changePassword({username, password}) {
      await auth.changePassword(password);
      return signIn({username, password});
    },
    async signInWithBiometrics(proof) {
      try {
        const answer = await auth.verifyBiometricsLogin(proof);
        if (!answer?.biometricsGrantResponse)
          return {success: false, clientAuthStatus: answer?.authStatus, email: answer?.email};
        refreshAfter(answer.biometricsGrantResponse);
        return {success: true};
      } catch (error) {
        logFailure('Could not sign in with biometrics', error);
        return {success: false};
      }
    },
    async removeBiometrics(deviceId) {
      try {
        refreshAfter(await auth.removeBiometricsLogin(deviceId));
        return {success: true};
      } catch (error) {
        logFailure('Could not remove the biometric sign-in', error);
        return {success: false};
      }
    },
  };
}
