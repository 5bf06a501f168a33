export const NotificationChannels = {
  SMS: 'SMS',
  Email: 'EMAIL',
  Push: 'PUSH',
} as const;
export type NotificationChannels = (typeof NotificationChannels)[keyof typeof NotificationChannels];

export const NotificationPlatformAvailability = {
  /** The patient switches the channel on or off. */
  Available: 'AVAILABLE',
  /** The channel is not offered for the category. */
  NotAvailable: 'NOT_AVAILABLE',
  /** The channel is always used and can't be switched off. */
  AlwaysOn: 'ALWAYS_ON',
} as const;
export type NotificationPlatformAvailability =
  (typeof NotificationPlatformAvailability)[keyof typeof NotificationPlatformAvailability];
