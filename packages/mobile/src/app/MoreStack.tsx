import type {NotificationCategoryConfig} from '@kelvo/model';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {ComingScreen} from '../screens/Coming/ComingScreen';
import {featureStack} from './featureStack';

export const MoreStack = featureStack(
  createNativeStackNavigator({
    screenOptions: {headerShown: false},
    screens: {
      Support: ComingScreen,
      Settings: ComingScreen,
      ChangePassword: ComingScreen,
      ActivityLog: ComingScreen,
      SecurityData: ComingScreen,
      NotificationSettings: ComingScreen,
      CommunicationPreference: ComingScreen<{notification: NotificationCategoryConfig}>,
      MarketingPreference: ComingScreen<{enabled?: boolean} | undefined>,
    },
  }),
);
