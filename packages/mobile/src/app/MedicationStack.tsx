import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {ComingScreen} from '../screens/Coming/ComingScreen';
import {featureStack} from './featureStack';

export const MedicationStack = featureStack(
  createNativeStackNavigator({
    screenOptions: {headerShown: false},
    screens: {
      RequestDetails: ComingScreen<{id: string}>,
      HowRequestsWork: ComingScreen,
      SelectRequestItems: ComingScreen,
      RequestSummary: ComingScreen,
      AddNoteToGp: ComingScreen,
      RequestDeliveryAddress: ComingScreen,
      RequestSent: ComingScreen,
    },
  }),
);
