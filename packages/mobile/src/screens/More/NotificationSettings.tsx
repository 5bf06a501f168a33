import {NotificationCategory, type NotificationCategoryConfig} from '@kelvo/model';
import type {IconName} from '../../components/Icon';
import {Page} from '../../components/Page';
import {SettingsRow} from '../../components/SettingsRow';
import {t} from '../../i18n/i18n';
import {useFetchRepeats} from '../../state/medication/useFetchRepeats';
import {useAppNavigation} from '../../state/navigation/navigation';
import {constructActiveChannelsSubtitle} from './notificationChannels';
import {useCommunicationPreferences} from './useCommunicationPreferences';

const ICON_SIZE = 28;

type Row = {title: string; icon: IconName; testID: string};

/** The patient has no say in the others, or decides about them elsewhere. */
const rows: Partial<Record<NotificationCategory, Row>> = {
  [NotificationCategory.MedicationReminderUpdates]: {
    title: t('more:settings.notificationSettings.medicationRemindersRow.title'),
    icon: 'bell-ring-outline',
    testID: 'medication-reminders-row',
  },
  [NotificationCategory.ServiceCommunications]: {
    title: t('more:settings.notificationSettings.serviceCommunicationsRow.title'),
    icon: 'text-box-multiple-outline',
    testID: 'service-communications-row',
  },
  [NotificationCategory.OrderStatusUpdates]: {
    title: t('more:settings.notificationSettings.orderStatusUpdatesRow.title'),
    icon: 'package-variant',
    testID: 'order-status-updates-row',
  },
  [NotificationCategory.DeliveryStatusUpdates]: {
    title: t('more:settings.notificationSettings.deliveryStatusUpdatesRow.title'),
    icon: 'map-marker-check',
    testID: 'delivery-status-row',
  },
  [NotificationCategory.ScheduleOrderReminders]: {
    title: t('more:settings.notificationSettings.scheduleOrderRemindersRow.title'),
    icon: 'clock-time-four-outline',
    testID: 'schedule-order-reminders-row',
  },
};

/** Of what the pharmacy tells the patient, and how. */
export function NotificationSettings() {
  const {navigate} = useAppNavigation();
  const {repeatMedication, isLoading} = useFetchRepeats();
  const {preferences, dataPreferences, isBusy, tryAgain} = useCommunicationPreferences();

  const isShown = ({notificationCategory}: NotificationCategoryConfig) =>
    notificationCategory !== NotificationCategory.MedicationReminderUpdates || Boolean(repeatMedication?.length);
  const shown = preferences.filter(isShown).flatMap(config => {
    const row = rows[config.notificationCategory];
    return row ? [{...row, config}] : [];
  });

  return (
    <Page isLoading={isLoading || isBusy} tryAgain={tryAgain}>
      {shown.map(({title, icon, testID, config}) => (
        <SettingsRow
          key={config.notificationCategory}
          title={title}
          subtitle={constructActiveChannelsSubtitle(config)}
          iconOptions={{name: icon, size: ICON_SIZE}}
          onPress={() => navigate('More', {screen: 'CommunicationPreference', params: {notification: config}})}
          testID={testID}
        />
      ))}
      {shown.length > 0 && dataPreferences && (
        <SettingsRow
          title={t('more:settings.notificationSettings.marketingUpdatesRow.title')}
          subtitle={
            dataPreferences.marketing_emails
              ? t('more:settings.notificationSettings.marketingUpdatesRow.enabled')
              : t('more:settings.notificationSettings.unsubscribed')
          }
          iconOptions={{name: 'mailbox-open-up-outline', size: ICON_SIZE}}
          onPress={() =>
            navigate('More', {screen: 'MarketingPreference', params: {enabled: dataPreferences.marketing_emails}})
          }
          hideBorder
          testID="marketing-updates-row"
        />
      )}
    </Page>
  );
}
