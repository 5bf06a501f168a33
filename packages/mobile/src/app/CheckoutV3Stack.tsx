import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {ComingScreen} from '../screens/Coming/ComingScreen';
import {featureStack} from './featureStack';

export const CheckoutV3Stack = featureStack(
  createNativeStackNavigator({
    screenOptions: {headerShown: false},
    screens: {
      ReviewOrder: ComingScreen,
      Delivery: ComingScreen,
      Pay: ComingScreen,
    },
  }),
);
