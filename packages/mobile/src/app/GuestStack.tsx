import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {GuestSetPassword} from '../screens/Registration/Guest/GuestSetPassword';
import {featureStack} from './featureStack';

export const GuestStack = featureStack(
  createNativeStackNavigator({
    screenOptions: {headerShown: false},
    screens: {
      GuestSetPassword,
    },
  }),
);
