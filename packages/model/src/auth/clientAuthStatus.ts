/** How a sign-in, or a link to sign in, register or reset a password, ended. */
export const ClientAuthStatus = {
  BadUser: 'bad_user',
  Failure: 'failure',
  Forbidden: 'forbidden',
  PendingEmail: 'pending_email',
  PendingPasswordEmail: 'pending_email_password',
  PendingWelcomeEmail: 'pending_email_welcome',
  Timeout: 'timeout',
  MaxAuthTimeExceeded: 'max_auth_time_exceeded',
  RegistrationOld: 'registration_old',
  ResetOld: 'reset_old',
  SendNewEmail: 'send_new_email',
  NoLongerAuthenticated: 'no_longer_authenticated',
  NhsLoginError: 'nhs_login_error',
  NhsLoginLinkExpired: 'nhs_login_link_expired',
  NhsLoginRefreshFailed: 'nhs_login_refresh_failed',
} as const;
export type ClientAuthStatus = (typeof ClientAuthStatus)[keyof typeof ClientAuthStatus];
