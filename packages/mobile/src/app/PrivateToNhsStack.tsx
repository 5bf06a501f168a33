import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {ComingScreen} from '../screens/Coming/ComingScreen';
import {featureStack} from './featureStack';

export const PrivateToNhsStack = featureStack(
  createNativeStackNavigator({
    screenOptions: {headerShown: false},
    screens: {
      EnterContactNumberPrivate: ComingScreen,
      EnterHomeAddressPrivate: ComingScreen,
      EnterManualAddressPrivate: ComingScreen,
      GPDetailsPrivate: ComingScreen,
      EnterNhsNumberPrivate: ComingScreen,
      NHSExemptionsPrivate: ComingScreen,
      NominationPrivate: ComingScreen,
    },
  }),
);
