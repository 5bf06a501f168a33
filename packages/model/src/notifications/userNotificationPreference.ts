import {array, enumValue, model, modelValidator, type Validated} from '@kelvo/validation';
import {NotificationCategory} from './notificationCategory';
import {NotificationChannels} from './notificationChannels';

const userNotificationPreferenceModel = model({
  notificationCategory: enumValue(NotificationCategory),
  /** Empty: the patient wants no notifications of this category. */
  selectedNotificationChannels: array(enumValue(NotificationChannels)),
});
export type UserNotificationPreference = Validated<typeof userNotificationPreferenceModel>;
export const validateUpdateUserNotificationPreference = modelValidator(userNotificationPreferenceModel);
