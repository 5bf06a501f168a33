import {NotificationCategory, type NotificationCategoryConfig} from '@kelvo/model';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {HeaderTitle, ProfileHeaderLeft} from '../components/HeaderButtons';
import {t} from '../i18n/i18n';
import {ComingScreen} from '../screens/Coming/ComingScreen';
import {Settings} from '../screens/More/Settings';
import {useAppNavigation} from '../state/navigation/navigation';
import {featureStack} from './featureStack';

const GoBack = () => <ProfileHeaderLeft headerSpace handlePress={useAppNavigation().goBack} />;

const centred = (title: () => string) => () => ({title: title()});
const left = (title: () => string) => () => ({title: title(), headerTitleAlign: 'left' as const});

const categoryTitles: Record<NotificationCategory, () => string> = {
  [NotificationCategory.MedicationReminderUpdates]: () =>
    t('more:settings.notificationSettings.medicationRemindersRow.title'),
  [NotificationCategory.MarketingEmails]: () => t('more:settings.notificationSettings.marketingUpdatesRow.title'),
  [NotificationCategory.ServiceCommunications]: () =>
    t('more:settings.notificationSettings.serviceCommunicationsRow.title'),
  [NotificationCategory.OrderStatusUpdates]: () => t('more:settings.notificationSettings.orderStatusUpdatesRow.title'),
  [NotificationCategory.DeliveryStatusUpdates]: () =>
    t('more:settings.notificationSettings.deliveryStatusUpdatesRow.title'),
  [NotificationCategory.ScheduleOrderReminders]: () =>
    t('more:settings.notificationSettings.scheduleOrderRemindersRow.title'),
  // Nobody can choose about these.
  [NotificationCategory.UserAccountUpdates]: () => '',
};

/** Support, and the settings with what lies behind them. */
export const MoreStack = featureStack(
  createNativeStackNavigator({
    screenOptions: {
      headerTitle: HeaderTitle,
      headerTitleAlign: 'center',
      // A phone else draws its own arrow beside ours.
      headerBackVisible: false,
      headerLeft: () => <GoBack />,
    },
    screens: {
      Support: ComingScreen,
      Settings: {screen: Settings, options: {headerTitleAlign: 'left'}},
      ChangePassword: {screen: ComingScreen, options: centred(() => t('more:header.changePassword'))},
      ActivityLog: {screen: ComingScreen, options: centred(() => t('more:header.activityLog'))},
      SecurityData: {screen: ComingScreen, options: left(() => t('more:header.security'))},
      NotificationSettings: {screen: ComingScreen, options: left(() => t('more:header.notifications'))},
      CommunicationPreference: {
        screen: ComingScreen<{notification: NotificationCategoryConfig}>,
        options: ({route}) => {
          const {notification} = route.params as {notification: NotificationCategoryConfig};
          return {title: categoryTitles[notification.notificationCategory]?.() ?? '', headerTitleAlign: 'left'};
        },
      },
      MarketingPreference: {
        screen: ComingScreen<{enabled?: boolean} | undefined>,
        options: left(() => t('more:header.marketing')),
      },
    },
  }),
);
