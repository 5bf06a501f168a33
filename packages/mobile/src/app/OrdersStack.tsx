import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {Invoicing} from '../screens/Orders/Details/Invoicing';
import {NeedHelp} from '../screens/Orders/Details/NeedHelp';
import {OrderDetails} from '../screens/Orders/Details/OrderDetails';
import {featureStack} from './featureStack';

/** Everything about one order. */
export const OrdersStack = featureStack(
  createNativeStackNavigator({
    screenOptions: {headerShown: false},
    screens: {
      Details: OrderDetails,
      Cancellation: NeedHelp,
      Invoicing,
    },
  }),
);
