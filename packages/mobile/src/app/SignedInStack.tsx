import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {useUsers} from '../state/user/UserContext';
import {lazyScreen} from './lazyScreen';
import {signedInLayout} from './signedInLayout';
import type {SignedInStart} from './signedInStart';

const useIsGuest = () => Boolean(useUsers().userState.isGuest);
const useIsPrivate = () => Boolean(useUsers().userState.isPrivate);

/** Everything that a patient reaches once signed in: the tabs, and one stack for each feature over them. */
export const createSignedInStack = (firstPrompt?: SignedInStart['initialGeneralStackRoute']) =>
  createNativeStackNavigator({
    screenLayout: signedInLayout,
    screenOptions: {headerShown: false},
    screens: {
      Main: lazyScreen('BottomTabNavigator', () => import('./BottomTabNavigator')),
      Order: lazyScreen('OrdersStack', () => import('./OrdersStack')),
      Checkout: lazyScreen('CheckoutStack', () => import('./CheckoutStack')),
      Medication: lazyScreen('MedicationStack', () => import('./MedicationStack')),
      Profile: lazyScreen('ProfileStack', () => import('./ProfileStack')),
      More: lazyScreen('MoreStack', () => import('./MoreStack')),
      Help: lazyScreen('HelpStack', () => import('./HelpStack')),
      General: {
        screen: lazyScreen('GeneralStack', () => import('./GeneralStack')),
        initialParams: firstPrompt && {screen: firstPrompt},
      },
      Guest: {screen: lazyScreen('GuestStack', () => import('./GuestStack')), if: useIsGuest},
      Private: {screen: lazyScreen('PrivateToNhsStack', () => import('./PrivateToNhsStack')), if: useIsPrivate},
      CheckoutV3: lazyScreen('CheckoutV3Stack', () => import('./CheckoutV3Stack')),
    },
  });

export type SignedInRoutes = ReturnType<typeof createSignedInStack>;
