import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {ComingScreen} from '../screens/Coming/ComingScreen';
import {featureStack} from './featureStack';

/** The home of a signed-in patient. */
export const BottomTabNavigator = featureStack(
  createBottomTabNavigator({
    backBehavior: 'firstRoute',
    screenOptions: {headerShown: false},
    screens: {
      OrdersMain: ComingScreen,
      MedicationMain: ComingScreen,
      KelvoClinicMain: ComingScreen,
      ProfileMain: ComingScreen,
    },
  }),
);
