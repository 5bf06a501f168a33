import {FeatureFlags} from '@kelvo/feature-flags';
import {OrderState} from '@kelvo/model';
import {type BottomTabNavigationOptions, createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {useIsFocused} from '@react-navigation/native';
import type {ComponentProps, PropsWithChildren} from 'react';
import {Platform, StyleSheet, View} from 'react-native';
import {useFeatureFlags} from '../api/FeatureFlagContext';
import {Icon} from '../components/Icon';
import {outOfReach} from '../components/outOfReach';
import {Orders} from '../screens/Orders/List/Orders';
import {showNominationRemoved} from '../state/nomination/nominationBanners';
import {useOrders} from '../state/orders/OrdersContext';
import {useUsers} from '../state/user/UserContext';
import {Colours} from '../theme/colours';
import {Fonts} from '../theme/fonts';
import type {FeatureRoute} from './featureStack';
import {lazyScreen} from './lazyScreen';
import {signedInLayout} from './signedInLayout';

const {ACTIVE, BASE, BACKGROUND_COLOUR} = Colours.NAVIGATION.BOTTOM_NAV_BAR;

const tab = (title: string, icon: ComponentProps<typeof Icon>, testID?: string): BottomTabNavigationOptions => ({
  title,
  tabBarButtonTestID: testID,
  tabBarIcon: ({color}) => <Icon {...icon} color={color} />,
});

const useHasClinic = () => Boolean(useFeatureFlags().activeFlags[FeatureFlags.KelvoClinicMobileNav]);

const styles = StyleSheet.create({tab: {flex: 1}});

/** Phones take the other tabs off the screen. In a browser they lie beneath, and the Tab key would go through them. */
function Tab({children}: PropsWithChildren) {
  const isBeneath = !useIsFocused() && Platform.OS === 'web';
  return (
    <View {...(isBeneath && outOfReach)} style={styles.tab}>
      {children}
    </View>
  );
}

const tabs = createBottomTabNavigator({
  initialRouteName: 'OrdersMain',
  backBehavior: 'firstRoute',
  screenLayout: screen => <Tab>{signedInLayout(screen)}</Tab>,
  screenOptions: {
    headerShown: false,
    tabBarLabelPosition: 'below-icon',
    tabBarAllowFontScaling: false,
    tabBarLabelStyle: {
      ...Fonts.REG_BODY_2,
      fontWeight: 'normal',
      fontSize: 12,
      lineHeight: 15,
      letterSpacing: 0,
      textAlign: 'center',
    },
    // The bar is no higher than an icon and its label.
    tabBarIconStyle: {height: 20},
    tabBarItemStyle: {marginBottom: 4},
    tabBarActiveTintColor: ACTIVE,
    tabBarInactiveTintColor: BASE,
    tabBarStyle: {backgroundColor: BACKGROUND_COLOUR},
  },
  screens: {
    OrdersMain: {screen: Orders, options: tab('Orders', {set: 'awesome', name: 'box-open', size: 19})},
    MedicationMain: {
      screen: lazyScreen('Medication', () => import('../screens/Medication/Medication')),
      options: tab('Medication', {name: 'pill', size: 24}, 'medication-icon'),
    },
    KelvoClinicMain: {
      screen: lazyScreen('KelvoPrescribe', () => import('../screens/KelvoClinic/KelvoPrescribe')),
      options: tab('Kelvo Clinic', {name: 'monitor', size: 20}, 'kelvo-prescribe-icon'),
      if: useHasClinic,
    },
    ProfileMain: {
      screen: lazyScreen('Profile', () => import('../screens/Profile/Profile')),
      options: tab('My account', {name: 'account', size: 24}, 'profile-icon'),
    },
  },
});
const Tabs = tabs.getComponent();

/** How many orders wait for the patient; without a number while a removed nomination matters more. */
function useOrdersBadge(): number | string | undefined {
  const {currentOrders} = useOrders().ordersState;
  const {customer, isPrivate, customerHasNhsProvider} = useUsers().userState;
  const waiting = currentOrders.filter(({state}) => state === OrderState.ReadyToOrder).length;
  if (waiting === 0) return undefined;
  return showNominationRemoved(customer) && !isPrivate && customerHasNhsProvider ? '' : waiting;
}

/** The home of a signed-in patient. */
export function BottomTabNavigator(_: FeatureRoute<typeof tabs>) {
  const tabBarBadge = useOrdersBadge();
  return <Tabs screenOptions={({route}) => (route.name === 'OrdersMain' ? {tabBarBadge} : {})} />;
}
