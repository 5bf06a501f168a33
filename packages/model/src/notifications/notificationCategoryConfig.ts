import type {NotificationCategory} from './notificationCategory';
import type {NotificationPlatformAvailability} from './notificationChannels';
import type {UserNotificationPreference} from './userNotificationPreference';

/** The channels by which one kind of news can reach the patient. */
export interface NotificationCategoryConfig {
  notificationCategory: NotificationCategory;
  description: string;
  email: NotificationPlatformAvailability;
  sms: NotificationPlatformAvailability;
  push: NotificationPlatformAvailability;
  userPreference?: UserNotificationPreference;
}
