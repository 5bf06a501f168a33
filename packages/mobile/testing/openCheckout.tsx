import {NavigationContainer} from '@react-navigation/native';
import {act, screen, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {createSignedInStack} from '../src/app/SignedInStack';
import {KelvoToast} from '../src/components/KelvoToast';
import {CheckoutV3Provider, useCheckoutCtx} from '../src/state/checkoutV3/CheckoutV3Context';
import type {CheckoutV3Action} from '../src/state/checkoutV3/checkoutV3Reducer';
import {appNavigation} from '../src/state/navigation/navigation';
import {OrdersProvider} from '../src/state/orders/OrdersContext';
import {PaymentProvider} from '../src/state/payment/PaymentContext';
import {ProfileProvider} from '../src/state/profile/ProfileContext';
import {useUsers} from '../src/state/user/UserContext';
import {AppState, openApp} from './AppState';
import {pharmacy} from './pharmacy';

const Stack = createSignedInStack().getComponent();

function SignedInScreens() {
  const {authorized} = useUsers().userState;
  return (
    authorized && (
      <NavigationContainer ref={appNavigation}>
        <Stack initialRouteName="CheckoutV3" />
      </NavigationContainer>
    )
  );
}

const Checkout = ({children}: PropsWithChildren) => (
  <AppState>
    <OrdersProvider>
      <ProfileProvider>
        <CheckoutV3Provider>
          <PaymentProvider>
            <SignedInScreens />
            {children}
            <KelvoToast />
          </PaymentProvider>
        </CheckoutV3Provider>
      </ProfileProvider>
    </OrdersProvider>
  </AppState>
);

export function orderOf(person: string) {
  const order = pharmacy.person(person).orders.find(({state}) => state === 'ready_to_order');
  if (!order) throw new Error(`${person} has no order that is ready`);
  return order;
}

/** Waits until the patient has been led to that screen. */
export const seeRoute = (name: string) => waitFor(() => expect(appNavigation.getCurrentRoute()?.name).toBe(name));

/** Opens the first step for the person's order that is ready. */
export async function openCheckout(person: string) {
  const order = orderOf(person);
  const app = openApp(useCheckoutCtx, Checkout);
  const dispatch = (...actions: CheckoutV3Action[]) => act(() => actions.forEach(app.now.read.dispatchCheckout));
  dispatch({type: 'SET_ORDER_ID', payload: {orderId: order.id}});
  await app.signIn(person);
  dispatch({type: 'SET_ORDER_ID', payload: {orderId: order.id}});
  await screen.findByText('Items incorrect?');
  return {app, order, dispatch};
}
