export const KnownUserIdentityVerificationProviderName = {
  Trulioo: 'Trulioo',
  NHSLogin: 'NHS Login',
} as const;

export type KnownUserIdentityVerificationProviderName =
  (typeof KnownUserIdentityVerificationProviderName)[keyof typeof KnownUserIdentityVerificationProviderName];

export const ExternalIdentityVerificationStatus = {
  Failed: 'Failed',
  Passed: 'Passed',
} as const;

export type ExternalIdentityVerificationStatus =
  (typeof ExternalIdentityVerificationStatus)[keyof typeof ExternalIdentityVerificationStatus];
