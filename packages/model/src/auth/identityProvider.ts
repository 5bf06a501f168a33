export const DelegatedAuthIdentityProviderStaff = {
  AzureActiveDirectory: 'AZURE_ACTIVE_DIRECTORY',
} as const;

export const DelegatedAuthIdentityProviderCustomer = {
  NHSLogin: 'NHS_LOGIN',
} as const;

export const DelegatedAuthIdentityProvider = {
  ...DelegatedAuthIdentityProviderStaff,
  ...DelegatedAuthIdentityProviderCustomer,
} as const;

export const LocalAuthIdentityProvider = {
  Native: 'NATIVE',
} as const;

export const AuthIdentityProvider = {
  ...DelegatedAuthIdentityProvider,
  ...LocalAuthIdentityProvider,
} as const;

type ValueIn<Enumeration> = Enumeration[keyof Enumeration];

export type DelegatedAuthIdentityProviderStaff = ValueIn<typeof DelegatedAuthIdentityProviderStaff>;
export type DelegatedAuthIdentityProviderCustomer = ValueIn<typeof DelegatedAuthIdentityProviderCustomer>;
export type DelegatedAuthIdentityProvider = ValueIn<typeof DelegatedAuthIdentityProvider>;
export type LocalAuthIdentityProvider = ValueIn<typeof LocalAuthIdentityProvider>;
export type AuthIdentityProvider = ValueIn<typeof AuthIdentityProvider>;
