export const NotificationChannels = {
  SMS: 'SMS',
  Email: 'EMAIL',
  Push: 'PUSH',
} as const;

export type NotificationChannels = (typeof NotificationChannels)[keyof typeof NotificationChannels];
