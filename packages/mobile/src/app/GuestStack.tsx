import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {ComingScreen} from '../screens/Coming/ComingScreen';
import {featureStack} from './featureStack';

export const GuestStack = featureStack(
  createNativeStackNavigator({
    screenOptions: {headerShown: false},
    screens: {
      GuestSetPassword: ComingScreen,
    },
  }),
);
