import {type NotificationCategoryConfig, NotificationChannels, NotificationPlatformAvailability} from '@kelvo/model';
import {formatEventTime} from './formatEventTime';
import {constructActiveChannelsSubtitle} from './notificationChannels';

const {Available: on, NotAvailable: none, AlwaysOn: always} = NotificationPlatformAvailability;
const {Email, SMS, Push} = NotificationChannels;

test.each([
  [undefined, [on, on, on], ''],
  [[], [always, on, on], 'Unsubscribed'],
  [[SMS, Email], [on, on, on], 'SMS, Email'],
  [[Email, Push], [on, on, always], 'Email, Push (Always on)'],
  [[Push, SMS], [always, none, on], 'Push, SMS, Email (Always on)'],
  [[Push], [always, always, on], 'Push, Email (Always on), SMS (Always on)'],
])('chosen %j where email, SMS and push are %j reads "%s"', (chosen, [email, sms, push], text) => {
  const notificationCategory = 'ORDER_STATUS_UPDATES';
  const userPreference = chosen && {notificationCategory, selectedNotificationChannels: chosen};
  const config = {notificationCategory, description: '', email, sms, push, userPreference};
  expect(constructActiveChannelsSubtitle(config as NotificationCategoryConfig)).toBe(text);
});

test.each([
  ['2025-03-05T00:01', 'Today at 00:01'],
  ['2025-03-04T23:59', 'Yesterday at 23:59'],
  ['2025-03-03T14:05', 'Monday 3rd Mar 2025 at 14:05'],
  ['', undefined],
])('an event of %s was %s', (at, text) => {
  jest.useFakeTimers({now: new Date('2025-03-05T09:00')});
  expect(formatEventTime(new Date(at))).toBe(text);
});
