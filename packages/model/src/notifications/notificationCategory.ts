export const NotificationCategory = {
  OrderStatusUpdates: 'ORDER_STATUS_UPDATES',
  MedicationReminderUpdates: 'MEDICATION_REMINDER_UPDATES',
  ScheduleOrderReminders: 'SCHEDULE_ORDER_REMINDERS',
  UserAccountUpdates: 'USER_ACCOUNT_UPDATES',
  MarketingEmails: 'MARKETING_EMAILS',
  ServiceCommunications: 'SERVICE_COMMUNICATIONS',
  DeliveryStatusUpdates: 'DELIVERY_STATUS_UPDATES',
} as const;
export type NotificationCategory = (typeof NotificationCategory)[keyof typeof NotificationCategory];
