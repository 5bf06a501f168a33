import {NotificationCategory, type NotificationCategoryConfig} from '@kelvo/model';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {HeaderTitle, ProfileHeaderLeft} from '../components/HeaderButtons';
import {t} from '../i18n/i18n';
import {ActivityLog} from '../screens/More/ActivityLog';
import {ChangePassword} from '../screens/More/ChangePassword';
import {CommunicationPreference} from '../screens/More/CommunicationPreference';
import {MarketingPreference} from '../screens/More/MarketingPreference';
import {NotificationSettings} from '../screens/More/NotificationSettings';
import {SecurityData} from '../screens/More/SecurityData';
import {Settings} from '../screens/More/Settings';
import {Support} from '../screens/More/Support';
import {useAppNavigation} from '../state/navigation/navigation';
import {featureStack} from './featureStack';

const GoBack = () => <ProfileHeaderLeft headerSpace handlePress={useAppNavigation().leave} />;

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
      Support,
      Settings: {screen: Settings, options: {headerTitleAlign: 'left'}},
      ChangePassword: {screen: ChangePassword, options: centred(() => t('more:header.changePassword'))},
      ActivityLog: {screen: ActivityLog, options: centred(() => t('more:header.activityLog'))},
      SecurityData: {screen: SecurityData, options: left(() => t('more:header.security'))},
      NotificationSettings: {screen: NotificationSettings, options: left(() => t('more:header.notifications'))},
      CommunicationPreference: {
        screen: CommunicationPreference,
        options: ({route}) => {
          const {notification} = route.params as {notification: NotificationCategoryConfig};
          return {title: categoryTitles[notification.notificationCategory]?.() ?? '', headerTitleAlign: 'left'};
        },
      },
      MarketingPreference: {
        screen: MarketingPreference,
        options: left(() => t('more:header.marketing')),
      },
    },
  }),
);
