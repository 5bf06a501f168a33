/** Why the app signed the patient out by itself. */
export const AutoLogoutReason = {
  unauthorized: 'UNAUTHORIZED',
} as const;
export type AutoLogoutReason = (typeof AutoLogoutReason)[keyof typeof AutoLogoutReason];
