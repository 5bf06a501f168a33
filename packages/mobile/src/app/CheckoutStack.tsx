import {createNativeStackNavigator, type NativeStackNavigationOptions} from '@react-navigation/native-stack';
import type {ComponentProps} from 'react';
import {HeaderTitle} from '../components/HeaderButtons';
import {t} from '../i18n/i18n';
import {EnterDeliveryAddress} from '../screens/OlderCheckout/Address/EnterDeliveryAddress';
import {EnterManualAddressScreen} from '../screens/OlderCheckout/Address/EnterManualAddressScreen';
import {CheckoutHeaderLeft, CheckoutHeaderRight} from '../screens/OlderCheckout/CheckoutHeader';
import {DeliveryMethod} from '../screens/OlderCheckout/Delivery/DeliveryMethod';
import {ExpressCheckoutScreen} from '../screens/OlderCheckout/Delivery/ExpressCheckoutScreen';
import {PostalConfirmDelivery} from '../screens/OlderCheckout/Delivery/PostalConfirmDelivery';
import {RealtimeConfirmTimeslot} from '../screens/OlderCheckout/Delivery/RealtimeConfirmTimeslot';
import {EnterPayment} from '../screens/OlderCheckout/Payment/EnterPayment';
import {ReviewItems} from '../screens/OlderCheckout/ReviewItems';
import {ConfirmOrder} from '../screens/OlderCheckout/Summary/ConfirmOrder';
import {CheckoutProvider} from '../state/olderCheckout/CheckoutContext';
import {featureStack} from './featureStack';

const deliveryAddress = () => ({title: t('order:checkout.deliveryAddress.headerTitle')});
const deliveryMethod = () => ({title: t('order:checkout.deliveryMethod.headerTitle')});

interface PaymentHeaderProps {
  navigation: {setParams(params: {addDifferentCard: boolean}): void};
  route: {params?: {addDifferentCard?: boolean}};
}

/** From the form of a new card the arrow leads to the saved ones. */
const paymentHeader = ({navigation, route}: PaymentHeaderProps): NativeStackNavigationOptions =>
  route.params?.addDifferentCard
    ? {
        title: t('order:checkout.useDifferentCard.headerTitle'),
        headerLeft: () => <CheckoutHeaderLeft handlePress={() => navigation.setParams({addDifferentCard: false})} />,
      }
    : {title: t('order:checkout.paymentDetails.hasSavedCardsHeaderTitle')};

const Steps = featureStack(
  createNativeStackNavigator({
    screenOptions: ({navigation}): NativeStackNavigationOptions => ({
      headerTitle: HeaderTitle,
      headerTitleAlign: 'center',
      headerShadowVisible: false,
      headerBackVisible: false,
      headerLeft: () => <CheckoutHeaderLeft handlePress={navigation.goBack} />,
      headerRight: () => <CheckoutHeaderRight />,
    }),
    screens: {
      ReviewItems: {screen: ReviewItems, options: () => ({title: t('order:checkout.reviewItems.headerTitle')})},
      EnterDeliveryAddress: {screen: EnterDeliveryAddress, options: deliveryAddress},
      EnterManualAddress: {screen: EnterManualAddressScreen, options: deliveryAddress},
      ExpressCheckoutScreen: {
        screen: ExpressCheckoutScreen,
        options: () => ({...deliveryMethod(), headerRight: () => <CheckoutHeaderRight doesOpenModal />}),
      },
      DeliveryMethod: {screen: DeliveryMethod, options: deliveryMethod},
      RealtimeConfirmTimeslot: {screen: RealtimeConfirmTimeslot, options: deliveryMethod},
      PostalConfirmDelivery: {screen: PostalConfirmDelivery, options: deliveryMethod},
      EnterPayment: {
        screen: EnterPayment,
        options: paymentHeader,
      },
      ConfirmOrder: {screen: ConfirmOrder, options: () => ({title: t('order:checkout.orderSummary.headerTitle')})},
    },
  }),
);

/** The checkout of one order, step by step. What is chosen in it lives as long as it is open. */
export const CheckoutStack = (props: ComponentProps<typeof Steps>) => (
  <CheckoutProvider>
    <Steps {...props} />
  </CheckoutProvider>
);
