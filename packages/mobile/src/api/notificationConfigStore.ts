import type {NotificationCategory, NotificationPlatformAvailability, UserNotificationPreference} from '@kelvo/model';
import type {ApiClient} from './apiClient';

/** The channels by which one kind of news can reach the patient. */
export interface NotificationCategoryConfig {
  notificationCategory: NotificationCategory;
  description: string;
  email: NotificationPlatformAvailability;
  sms: NotificationPlatformAvailability;
  push: NotificationPlatformAvailability;
  userPreference?: UserNotificationPreference;
}

export class NotificationConfigStore {
  constructor(readonly api: ApiClient) {}

  getNotificationConfig(): Promise<NotificationCategoryConfig[]> {
    return this.api.getMultiple({url: '/notification-config'});
  }

  getUserPreferences(): Promise<UserNotificationPreference[]> {
    return this.api.getMultiple({url: '/notification-config/me'});
  }

  getNotificationConfigWithUserPreferences(): Promise<NotificationCategoryConfig[]> {
    return this.api.get({url: '/notification-config/me/config'});
  }

  updateUserPreferences(preference: UserNotificationPreference): Promise<unknown> {
    return this.api.patch({url: '/notification-config/me', attributes: preference});
  }
}
