import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {lazyScreen, loadingLayout} from './lazyScreen';

/** Everything that a patient reaches once signed in: the tabs, and one stack for each feature over them. */
export const SignedInStack = createNativeStackNavigator({
  screenLayout: loadingLayout,
  screenOptions: {headerShown: false},
  screens: {
    Main: lazyScreen('BottomTabNavigator', () => import('./BottomTabNavigator')),
    Order: lazyScreen('OrdersStack', () => import('./OrdersStack')),
    Checkout: lazyScreen('CheckoutStack', () => import('./CheckoutStack')),
    Medication: lazyScreen('MedicationStack', () => import('./MedicationStack')),
    Profile: lazyScreen('ProfileStack', () => import('./ProfileStack')),
    More: lazyScreen('MoreStack', () => import('./MoreStack')),
    Help: lazyScreen('HelpStack', () => import('./HelpStack')),
    General: lazyScreen('GeneralStack', () => import('./GeneralStack')),
    Guest: lazyScreen('GuestStack', () => import('./GuestStack')),
    Private: lazyScreen('PrivateToNhsStack', () => import('./PrivateToNhsStack')),
    CheckoutV3: lazyScreen('CheckoutV3Stack', () => import('./CheckoutV3Stack')),
  },
});
