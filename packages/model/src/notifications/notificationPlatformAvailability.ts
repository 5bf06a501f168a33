export const NotificationPlatformAvailability = {
  Available: 'AVAILABLE',
  NotAvailable: 'NOT_AVAILABLE',
  AlwaysOn: 'ALWAYS_ON',
} as const;

export type NotificationPlatformAvailability =
  (typeof NotificationPlatformAvailability)[keyof typeof NotificationPlatformAvailability];
