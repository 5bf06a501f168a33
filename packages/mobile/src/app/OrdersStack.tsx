import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {ComingScreen} from '../screens/Coming/ComingScreen';
import {featureStack} from './featureStack';

export const OrdersStack = featureStack(
  createNativeStackNavigator({
    screenOptions: {headerShown: false},
    screens: {
      Details: ComingScreen<{id: string; shouldShowFeedbackModal?: boolean}>,
      Cancellation: ComingScreen<{id: string}>,
      Invoicing: ComingScreen<{id: string}>,
    },
  }),
);
