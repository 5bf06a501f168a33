export const LoginMethod = {
  biometrics: 'BIOMETRICS',
  nhs: 'NHS',
  email: 'EMAIL',
  nhsLoginBiometrics: 'NHS_LOGIN_BIOMETRICS',
} as const;
export type LoginMethod = (typeof LoginMethod)[keyof typeof LoginMethod];

/** The last sign-in on this device. */
export interface LastUserLoginDetails {
  /** The customer's. */
  id: string;
  /** The e-mail address. */
  username: string;
  method: LoginMethod;
}

/** What an NHS login changed at the pharmacy. */
export interface NhsLoginContext {
  userHasMigratedFromPrimaryCredentials: boolean;
  userDataSyncedWithDelegationProvider: boolean;
  userEmailSyncedWithDelegationProvider: boolean;
  userMobileSyncedWithDelegationProvider: boolean;
}
