import {OrderState} from '@kelvo/model';
import {NavigationContainer} from '@react-navigation/native';
import {act, screen, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {useFeatureFlags} from '../src/api/FeatureFlagContext';
// Here, so that they are compiled before a test's time begins.
import '../src/app/CheckoutStack';
import '../src/app/CheckoutV3Stack';
import {createSignedInStack} from '../src/app/SignedInStack';
import {KelvoToast} from '../src/components/KelvoToast';
import {CheckoutV3Provider, useCheckoutCtx} from '../src/state/checkoutV3/CheckoutV3Context';
import type {CheckoutV3Action} from '../src/state/checkoutV3/checkoutV3Reducer';
import {appNavigation, type Place} from '../src/state/navigation/navigation';
import {OrdersProvider, useOrders} from '../src/state/orders/OrdersContext';
import {PaymentProvider} from '../src/state/payment/PaymentContext';
import {ProfileProvider} from '../src/state/profile/ProfileContext';
import {useUsers} from '../src/state/user/UserContext';
import {AppState, openApp} from './AppState';
import {pharmacy} from './pharmacy';

const Stack = createSignedInStack().getComponent();

function SignedInScreens({at: [name, params]}: {at: Place}) {
  const {authorized} = useUsers().userState;
  return (
    authorized && (
      <NavigationContainer ref={appNavigation} initialState={{routes: [{name, params}]}}>
        <Stack />
      </NavigationContainer>
    )
  );
}

const signedInApp =
  (...place: Place) =>
  ({children}: PropsWithChildren) => (
    <AppState>
      <OrdersProvider>
        <ProfileProvider>
          <CheckoutV3Provider>
            <PaymentProvider>
              <SignedInScreens at={place} />
              {children}
              <KelvoToast />
            </PaymentProvider>
          </CheckoutV3Provider>
        </ProfileProvider>
      </OrdersProvider>
    </AppState>
  );

export function orderOf(person: string, state: OrderState = OrderState.ReadyToOrder) {
  const order = pharmacy.person(person).orders.find(one => one.state === state);
  if (!order) throw new Error(`${person} has no order that is ${state}`);
  return order;
}

/** Waits until the patient has been led to that screen. */
export const seeRoute = (name: string) => waitFor(() => expect(appNavigation.getCurrentRoute()?.name).toBe(name));

/** Opens the first step for the person's order that is ready. */
export async function openCheckout(person: string) {
  const order = orderOf(person);
  const app = openApp(useCheckoutCtx, signedInApp('CheckoutV3'));
  const dispatch = (...actions: CheckoutV3Action[]) => act(() => actions.forEach(app.now.read.dispatchCheckout));
  dispatch({type: 'SET_ORDER_ID', payload: {orderId: order.id}});
  await app.signIn(person);
  dispatch({type: 'SET_ORDER_ID', payload: {orderId: order.id}});
  await screen.findByText('Items incorrect?');
  return {app, order, dispatch};
}

/** Opens the first step of the older checkout for an order of that person's, else for the one that is ready. */
export async function openOlderCheckout(person: string, order = orderOf(person)) {
  const app = openApp(
    () => ({...useFeatureFlags(), ...useOrders()}),
    signedInApp('Checkout', {screen: 'ReviewItems', params: {id: order.id}}),
  );
  await app.signIn(person);
  await act(() => app.now.read.identifyPatient(person));
  await screen.findByText('Review your items');
  return {app, order};
}
