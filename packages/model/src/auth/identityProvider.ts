export const DelegatedAuthIdentityProviderStaff = {
  AzureActiveDirectory: 'AZURE_ACTIVE_DIRECTORY',
} as const;
export type DelegatedAuthIdentityProviderStaff =
  (typeof DelegatedAuthIdentityProviderStaff)[keyof typeof DelegatedAuthIdentityProviderStaff];

export const DelegatedAuthIdentityProviderCustomer = {
  NHSLogin: 'NHS_LOGIN',
} as const;
export type DelegatedAuthIdentityProviderCustomer =
  (typeof DelegatedAuthIdentityProviderCustomer)[keyof typeof DelegatedAuthIdentityProviderCustomer];

export const DelegatedAuthIdentityProvider = {
  ...DelegatedAuthIdentityProviderStaff,
  ...DelegatedAuthIdentityProviderCustomer,
} as const;
export type DelegatedAuthIdentityProvider =
  (typeof DelegatedAuthIdentityProvider)[keyof typeof DelegatedAuthIdentityProvider];

export const LocalAuthIdentityProvider = {
  Native: 'NATIVE',
} as const;
export type LocalAuthIdentityProvider = (typeof LocalAuthIdentityProvider)[keyof typeof LocalAuthIdentityProvider];

export const AuthIdentityProvider = {
  ...DelegatedAuthIdentityProvider,
  ...LocalAuthIdentityProvider,
} as const;
export type AuthIdentityProvider = (typeof AuthIdentityProvider)[keyof typeof AuthIdentityProvider];
