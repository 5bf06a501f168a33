import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {ComingScreen} from '../screens/Coming/ComingScreen';
import {featureStack} from './featureStack';

export const CheckoutStack = featureStack(
  createNativeStackNavigator({
    screenOptions: {headerShown: false},
    screens: {
      ReviewItems: ComingScreen<{id: string}>,
      EnterDeliveryAddress: ComingScreen,
      EnterManualAddress: ComingScreen,
      ExpressCheckoutScreen: ComingScreen,
      DeliveryMethod: ComingScreen,
      RealtimeConfirmTimeslot: ComingScreen<{
        id: string;
        isPreferredDay: boolean;
        isFastest: boolean;
        freeDeliveryPromotion: boolean;
      }>,
      PostalConfirmDelivery: ComingScreen<{id: string; freeDeliveryPromotion: boolean}>,
      EnterPayment: ComingScreen<{addDifferentCard?: boolean} | undefined>,
      ConfirmOrder: ComingScreen,
    },
  }),
);
