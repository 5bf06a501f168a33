import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {CheckoutHeaderBar} from '../screens/CheckoutV3/CheckoutHeaderBar';
import {DeliveryScreen} from '../screens/CheckoutV3/Delivery/DeliveryScreen';
import {PayOrderScreen} from '../screens/CheckoutV3/Pay/PayOrderScreen';
import {ReviewOrderScreen} from '../screens/CheckoutV3/ReviewOrder/ReviewOrderScreen';
import {featureStack} from './featureStack';

export const CheckoutV3Stack = featureStack(
  createNativeStackNavigator({
    screenOptions: {header: () => <CheckoutHeaderBar />},
    screens: {
      ReviewOrder: ReviewOrderScreen,
      Delivery: DeliveryScreen,
      Pay: PayOrderScreen,
    },
  }),
);
