/**
 * Fixed texts for two kinds of security event, with their union type.
 */
export const SecurityEventType = {
  Login: 'login',
  PasswordChange: 'passwordChange',
} as const;
export type SecurityEventType = (typeof SecurityEventType)[keyof typeof SecurityEventType];
