import {NavigationContainer} from '@react-navigation/native';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {AppState, openApp} from '../../../testing/AppState';
import {newCard} from '../../../testing/newCard';
import {pharmacy} from '../../../testing/pharmacy';
import {createSignedInStack} from '../../app/SignedInStack';
import {CheckoutV3Provider, useCheckoutCtx} from '../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3Step, newCheckout} from '../../state/checkoutV3/checkoutV3Reducer';
import {appNavigation, goTo} from '../../state/navigation/navigation';
import {OrdersProvider} from '../../state/orders/OrdersContext';
import {PaymentProvider} from '../../state/payment/PaymentContext';
import {ProfileProvider} from '../../state/profile/ProfileContext';
import {useUsers} from '../../state/user/UserContext';

const orderId = 'regular-ready_to_order';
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
        <CheckoutV3Provider initialValue={{...newCheckout, orderId}}>
          <PaymentProvider>
            <SignedInScreens />
            {children}
          </PaymentProvider>
        </CheckoutV3Provider>
      </ProfileProvider>
    </OrdersProvider>
  </AppState>
);

test('a new card pays', async () => {
  const app = openApp(useCheckoutCtx, Checkout);
  await app.signIn('regular');
  await screen.findByText('Levothyroxine 50microgram tablets');
  act(() => {
    appNavigation.dispatch(goTo('CheckoutV3', {screen: 'Pay'}));
    app.now.read.dispatchCheckout({type: 'SET_ACTIVE_STEP', payload: {activeStep: CheckoutV3Step.Pay}});
    app.now.read.dispatchCheckout({type: 'SET_PAYMENT_CARD', payload: {newCard}});
  });
  await screen.findByText('Review and pay');
  fireEvent.press(await screen.findByText('Place order'));
  await waitFor(() => expect(pharmacy.received('POST /checkout/:id/confirm-order')).toHaveLength(1));
  await screen.findByText('Details');
});
