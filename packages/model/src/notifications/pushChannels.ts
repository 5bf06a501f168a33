import {NotificationCategory} from './notificationCategory';

/** The phone's notification channel of each category; a category without a name never arrives as a push message. */
export const mapNotificationCategoryToPushChannelName: Readonly<Record<NotificationCategory, string | undefined>> = {
  [NotificationCategory.OrderStatusUpdates]: 'Order status updates',
  [NotificationCategory.MedicationReminderUpdates]: 'Medication reminders',
  [NotificationCategory.ScheduleOrderReminders]: 'Schedule order reminders',
  [NotificationCategory.UserAccountUpdates]: 'User account updates',
  [NotificationCategory.MarketingEmails]: undefined,
  [NotificationCategory.ServiceCommunications]: undefined,
  [NotificationCategory.DeliveryStatusUpdates]: 'Delivery status updates',
};
