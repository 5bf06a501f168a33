import type {ClientAuthStatus} from '@kelvo/model';
import type {
  AuthStore,
  BiometricsSignIn,
  BiometricsVerification,
  Identification,
  PasswordSignIn,
  TokenGrantRequest,
  TokenGrantResponse,
} from '../../api/authStore';
import {logFailure} from '../../api/logFailure';
import {backgroundTimer} from '../../platform/backgroundTimer';
import type {AutoLogoutReason} from './autoLogoutReason';
import {freshToken, refreshAfter} from './refreshTokens';
import {unlessOver} from './session';

type Credentials = Pick<PasswordSignIn, 'username' | 'password'>;

interface BiometricsResult {
  success: boolean;
  /** The server wants this step first. */
  clientAuthStatus?: ClientAuthStatus;
  email?: string;
}

/**
 * Whoever is signed in stays so until a sign-in has brought all of the new tokens. One that is refused or fails changes
 * nothing.
 */
export interface AuthOperations {
  /** Completes with the user's id. */
  signIn(credentials: Credentials): Promise<string | undefined>;
  /** Never fails. */
  signInWithBiometrics(proof: BiometricsSignIn): Promise<BiometricsResult>;
  signOut(reason?: AutoLogoutReason): void;
  tokenGrantSignIn(
    grant: Required<Pick<TokenGrantRequest, 'code' | 'grantType' | 'redirectUri'>>,
  ): Promise<Partial<TokenGrantResponse>>;
  /**
   * Whether this is the signed-in patient's password. Their session goes on untouched, whatever the answer. Fails when
   * the password is wrong, which `isRefused` tells from a pharmacy that can't be reached or doesn't work.
   *
   * With the scope "reset_password" the answer opens `changePassword`.
   */
  checkPassword(credentials: PasswordSignIn): Promise<Identification>;
  /** Whether the signed-in patient has signed the payload. Their session goes on untouched. Never fails. */
  checkBiometrics(proof: BiometricsSignIn): Promise<BiometricsResult>;
  /**
   * Signs in with the new password and completes with the user's id. The change is made by whoever `checkPassword` has
   * identified, else by the holder of the session.
   */
  changePassword(credentials: Credentials, identification?: Identification): Promise<string | undefined>;
  /** Never fails. */
  removeBiometrics(deviceId: string): Promise<{success: boolean}>;
}

/** Signs in and out, and keeps the access token fresh in between. */
export function authOperations(auth: AuthStore, onSignOut: (reason?: AutoLogoutReason) => void): AuthOperations {
  async function signIn({username, password}: Credentials) {
    const grant = await auth.tokenGrant({grantType: 'password', username, password});
    refreshAfter(auth, grant);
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
      refreshAfter(auth, grant);
      return grant;
    },
    checkPassword: credentials => unlessOver(auth.checkPassword(credentials)),
    async changePassword({username, password}, identification) {
      if (!identification) await freshToken(auth);
      await auth.changePassword(password, identification);
      return signIn({username, password});
    },
    signInWithBiometrics: proof =>
      biometricsResult(async () => {
        const answer = await auth.verifyBiometricsLogin(proof);
        if (answer?.biometricsGrantResponse) refreshAfter(auth, answer.biometricsGrantResponse);
        return answer;
      }),
    checkBiometrics: proof => unlessOver(biometricsResult(() => auth.checkBiometrics(proof))),
    async removeBiometrics(deviceId) {
      try {
        refreshAfter(auth, await auth.removeBiometricsLogin(deviceId));
        return {success: true};
      } catch (error) {
        logFailure('Could not remove the biometric sign-in', error);
        return {success: false};
      }
    },
  };
}

async function biometricsResult(verify: () => Promise<BiometricsVerification | undefined>): Promise<BiometricsResult> {
  try {
    const answer = await verify();
    if (answer?.biometricsGrantResponse) return {success: true};
    return {success: false, clientAuthStatus: answer?.authStatus, email: answer?.email};
  } catch (error) {
    logFailure('Could not sign in with biometrics', error);
    return {success: false};
  }
}
