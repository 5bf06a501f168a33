import type {ClientAuthStatus} from '@kelvo/model';
import type {AuthStore} from '../../api/authStore';
import {SetPasswordVariation} from '../../state/forms/setPasswordVariation';
import type {AuthOperations} from '../../state/session/authOperations';
import type {NhsLoginContext} from '../../state/user/lastLogin';
import type {MagicLinkRouteParams} from './routes';

/** What a link turns out to stand for: tokens, or the reason why there are none. */
export type MagicLinkResult =
  | {authStatus: ClientAuthStatus; email: string; url: string}
  | {
      authStatus?: undefined;
      /** The place in the app that opens after sign-in. */
      path: string;
      /** What the tokens allow, in words. */
      scope: string;
      username?: string;
      nhsLoginContext: NhsLoginContext;
    };

/** Asks the pharmacy what the link stands for, and exchanges it for tokens. */
export async function completeMagicLinkAuth(
  auth: AuthStore,
  link: MagicLinkRouteParams,
  tokenGrantSignIn: AuthOperations['tokenGrantSignIn'],
): Promise<MagicLinkResult> {
  const answer = await auth.completeAuth(link);
  const uri = new URL(answer.uri);
  const given = (name: string) => uri.searchParams.get(name) ?? '';

  const authStatus = given('auth_status') as ClientAuthStatus | '';
  if (authStatus) return {authStatus, email: given('email'), url: given('url')};

  const code = given('code');
  if (!code) throw new Error('Failed auth');
  const {scope, tokenInfo} = await tokenGrantSignIn({code, grantType: 'authorization_code', redirectUri: uri.href});
  if (!scope) throw new Error('The tokens name no scope');
  return {
    path: `${uri.pathname}?${uri.searchParams}`,
    scope,
    username: tokenInfo?.user?.email,
    nhsLoginContext: getNhsLoginContext(uri),
  };
}

/** Any value counts, also "false": the pharmacy leaves out what didn't happen. */
export function getNhsLoginContext({searchParams}: URL): NhsLoginContext {
  const has = (name: keyof NhsLoginContext) => Boolean(searchParams.get(name));
  return {
    userHasMigratedFromPrimaryCredentials: has('userHasMigratedFromPrimaryCredentials'),
    userDataSyncedWithDelegationProvider: has('userDataSyncedWithDelegationProvider'),
    userEmailSyncedWithDelegationProvider: has('userEmailSyncedWithDelegationProvider'),
    userMobileSyncedWithDelegationProvider: has('userMobileSyncedWithDelegationProvider'),
  };
}

/** Which password the patient is to set first, if any. */
export function checkScopeForAuthState(scope: string): SetPasswordVariation | undefined {
  const words = new Set(scope.split(' '));
  if (!words.has('reset_password')) return undefined;
  if (words.has('reset_password_forgot')) return SetPasswordVariation.Forgot;
  if (words.has('set_password_preverified_nhs_patient')) return SetPasswordVariation.PreverifiedNHSPatient;
  if (words.has('reset_password_new') || words.has('reset_password_existing')) return SetPasswordVariation.Create;
  return SetPasswordVariation.General;
}
