export const AuthenticationMethod = {
  NhsLogin: 'nhs_login',
  EmailPassword: 'email_password',
} as const;
export type AuthenticationMethod = (typeof AuthenticationMethod)[keyof typeof AuthenticationMethod];

/** What a user's account is authenticated by. Staff's provider has another value here than in `AuthIdentityProvider`. */
export const UserAuthProviderEnum = {
  AzureAD: 'AZURE_AD',
  NHSLogin: 'NHS_LOGIN',
  Native: 'NATIVE',
  Unknown: 'UNKNOWN',
} as const;
export type UserAuthProviderEnum = (typeof UserAuthProviderEnum)[keyof typeof UserAuthProviderEnum];
