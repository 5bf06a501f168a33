import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {NeedHelp} from '../screens/Orders/Details/NeedHelp';
import {featureStack} from './featureStack';

export const HelpStack = featureStack(
  createNativeStackNavigator({
    screenOptions: {headerShown: false},
    screens: {
      NeedHelp,
    },
  }),
);
