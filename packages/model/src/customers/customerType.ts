/**
 * Names the two customer types by their stored texts.
 */
export const CustomerType = {
  FullUser: 'Full User',
  GuestUser: 'Guest User',
} as const;
export type CustomerType = (typeof CustomerType)[keyof typeof CustomerType];
