import {
  type NotificationPlatformAvailability as Availability,
  type NotificationCategoryConfig,
  NotificationChannels,
  NotificationPlatformAvailability,
} from '@kelvo/model';
import {t} from '../../i18n/i18n';

interface Channel {
  channel: NotificationChannels;
  label: string;
  availability: Availability;
}

/** In the order in which they are shown and sent. */
export const channelsOf = ({email, sms, push}: NotificationCategoryConfig): Channel[] => [
  {
    channel: NotificationChannels.Email,
    label: t('more:settings.notificationSettings.emailToggle'),
    availability: email,
  },
  {channel: NotificationChannels.SMS, label: t('more:settings.notificationSettings.smsToggle'), availability: sms},
  {channel: NotificationChannels.Push, label: t('more:settings.notificationSettings.pushToggle'), availability: push},
];

export const isAlwaysOn = ({availability}: Pick<Channel, 'availability'>) =>
  availability === NotificationPlatformAvailability.AlwaysOn;

/** Names the channels by which the patient now hears of a category. Those that are always on come last. */
export function constructActiveChannelsSubtitle(config: NotificationCategoryConfig): string {
  const selected = config.userPreference?.selectedNotificationChannels;
  if (!selected) return '';
  if (selected.length === 0) return t('more:settings.notificationSettings.unsubscribed');
  const channels = channelsOf(config);
  const chosen = selected.flatMap(name => channels.filter(({channel}) => channel === name));
  const others = channels.filter(channel => isAlwaysOn(channel) && !chosen.includes(channel));
  return [
    ...chosen.filter(channel => !isAlwaysOn(channel)).map(({label}) => label),
    ...[...chosen.filter(isAlwaysOn), ...others].map(
      ({label}) => `${label} (${t('more:settings.alwaysOn.preferenceToggle')})`,
    ),
  ].join(', ');
}
