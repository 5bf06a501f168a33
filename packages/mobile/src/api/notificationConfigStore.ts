import type {NotificationCategoryConfig, UserNotificationPreference} from '@kelvo/model';
import {type ApiClient, LONGEST_CHANGE} from './apiClient';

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
    return this.api.patch({url: '/notification-config/me', attributes: preference, timeout: LONGEST_CHANGE});
  }
}
