import {NotificationCategory} from './notificationCategory';
import {MapNotificationNameToNotificationCategory, NotificationName} from './notificationName';
import {mapNotificationCategoryToPushChannelName} from './pushChannels';
import {validateUpdateUserNotificationPreference} from './userNotificationPreference';

test('every notification belongs to a category', () => {
  const categories = Object.values(NotificationName).map(name => MapNotificationNameToNotificationCategory[name]);
  const count = (category: string) => categories.filter(each => each === category).length;
  expect(Object.values(NotificationCategory).map(count)).toEqual([10, 1, 4, 10, 0, 25, 2]);
});

test('the phone gets a channel for each of the five categories that arrive as push messages', () => {
  const pushed = Object.values(NotificationCategory).filter(each => mapNotificationCategoryToPushChannelName[each]);
  expect(pushed).toEqual([
    'ORDER_STATUS_UPDATES',
    'MEDICATION_REMINDER_UPDATES',
    'SCHEDULE_ORDER_REMINDERS',
    'USER_ACCOUNT_UPDATES',
    'DELIVERY_STATUS_UPDATES',
  ]);
});

test('a preference names known channels only, or none', () => {
  const check = (selectedNotificationChannels: unknown, notificationCategory = 'MARKETING_EMAILS') =>
    validateUpdateUserNotificationPreference({
      value: {notificationCategory, selectedNotificationChannels},
      options: {parse: true},
    });
  expect(check(undefined)).toMatchObject({value: {selectedNotificationChannels: []}, errors: []});
  expect(check('EMAIL, PUSH')).toMatchObject({value: {selectedNotificationChannels: ['EMAIL', 'PUSH']}, errors: []});
  expect(check(['EMAIL', 'FAX']).errors).toMatchObject([
    {id: 'EXPECTED_VALUE', field: 'selectedNotificationChannels[1]'},
  ]);
  expect(check([], 'marketing_emails').errors).toMatchObject([{id: 'EXPECTED_VALUE', field: 'notificationCategory'}]);
});
