import {FeatureFlags} from '@kelvo/feature-flags';
import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {AppState, openApp} from '../../../testing/AppState';
import {newCard} from '../../../testing/newCard';
import {pharmacy} from '../../../testing/pharmacy';
import {useFeatureFlags} from '../../api/FeatureFlagContext';
import {useUsers} from '../user/UserContext';
import {CheckoutProvider, useCheckout} from './CheckoutContext';

const Step = () => null;
const Steps = createNativeStackNavigator({
  screens: {ReviewItems: Step, DeliveryMethod: Step, EnterPayment: Step, ConfirmOrder: Step},
});
const Root = createNativeStackNavigator({screens: {Checkout: Steps}}).getComponent();
const navigation = createNavigationContainerRef();

function Checkout({children}: PropsWithChildren) {
  const {authorized} = useUsers().userState;
  if (!authorized) return children;
  return (
    <NavigationContainer ref={navigation}>
      <CheckoutProvider>
        <Root />
        {children}
      </CheckoutProvider>
    </NavigationContainer>
  );
}

const App = ({children}: PropsWithChildren) => (
  <AppState>
    <Checkout>{children}</Checkout>
  </AppState>
);

const ORDER = 'regular-ready_to_order';

async function openCheckout() {
  const app = openApp(() => ({...useFeatureFlags(), ...useCheckout()}), App);
  await app.signIn('regular');
  await act(() => app.now.read.fetchCheckoutDetails(ORDER));
  const {checkoutDetails} = app.now.read.checkoutState;
  if (!checkoutDetails) throw new Error('No checkout record');
  return {app, checkoutDetails};
}

test.each([
  ['TIMESLOT_ERROR PAYMENT_ERROR', 'saved card', {name: 'EnterPayment', params: {addDifferentCard: false}}],
  ['PAYMENT_ERROR', 'new card', {name: 'EnterPayment', params: {addDifferentCard: true}}],
  ['PAYMENT_ERROR', 'first card', {name: 'EnterPayment', params: {addDifferentCard: false}}],
  ['DELIVERY_OPTION_ERROR', 'new card', {name: 'DeliveryMethod'}],
  ['ORDER_AMENDED_ERROR TIMESLOT_ERROR', 'new card', {name: 'DeliveryMethod'}],
  ['ANOTHER_ERROR', 'new card', {name: 'ReviewItems'}],
])('%s with a %s leads to the step that must be done again', async (errors, payment, route) => {
  const {app, checkoutDetails} = await openCheckout();
  const {data} = checkoutDetails;
  if (payment !== 'saved card')
    act(() => app.now.read.dispatchCheckout({type: 'SET_PAYMENT_DETAILS', payload: newCard}));
  if (payment === 'first card') data.savedCards = {cards: [], defaultCard: '', lastUsedCard: ''};
  const payload = {...checkoutDetails, data, errors: errors.split(' ').map(id => ({id}))};
  act(() => app.now.read.dispatchCheckout({type: 'SET_CHECKOUT_DETAILS', payload}));
  expect(navigation.getCurrentRoute()).toMatchObject(route);
});

test('a card entered or deleted after a refused payment doesn’t lead back to the payment', async () => {
  const {app, checkoutDetails} = await openCheckout();
  // The pharmacy leaves the list out where there are no cards.
  checkoutDetails.data.savedCards = JSON.parse('{}');
  const payload = {...checkoutDetails, errors: [{id: 'PAYMENT_ERROR'}]};
  act(() => app.now.read.dispatchCheckout({type: 'SET_CHECKOUT_DETAILS', payload}));
  act(() => navigation.dispatch({type: 'NAVIGATE', payload: {name: 'Checkout', params: {screen: 'ConfirmOrder'}}}));
  act(() => app.now.read.dispatchCheckout({type: 'SET_PAYMENT_DETAILS', payload: newCard}));
  const savedCards = {cards: [], defaultCard: '', lastUsedCard: ''};
  act(() => app.now.read.dispatchCheckout({type: 'DELETE_SAVED_CARD', payload: savedCards}));
  expect(navigation.getCurrentRoute()?.name).toBe('ConfirmOrder');
});

test('a record that can’t be fetched leaves the one that is held', async () => {
  const {app, checkoutDetails} = await openCheckout();
  const log = jest.spyOn(console, 'error').mockImplementation();
  pharmacy.next('GET /orders/:id/checkout', {status: 503});
  await act(() => app.now.read.fetchCheckoutDetails(ORDER));
  expect(log.mock.calls).toEqual([[expect.stringMatching(/^Failed to fetch checkout state: .*503$/)]]);
  expect(app.now.read.checkoutState.checkoutDetails).toBe(checkoutDetails);
  log.mockRestore();
});

test('what was read before a save doesn’t take its place', async () => {
  const {app, checkoutDetails} = await openCheckout();
  const {orders} = app.now.stores;
  const letRead = pharmacy.hold('GET /orders/:id/checkout', {status: 200, body: checkoutDetails});
  const reading = app.now.read.fetchCheckoutDetails(ORDER);
  const {hash} = checkoutDetails.data;
  await act(() => app.now.read.saveCheckout(ORDER, () => orders.saveCheckoutProgress(ORDER, {hash})));
  letRead();
  await act(() => reading);
  const current = await orders.getCheckoutState(ORDER);
  expect(current.data.hash).not.toBe(hash);
  expect(app.now.read.checkoutState.checkoutDetails).toEqual(current);
});

test('the first free delivery that is left counts', async () => {
  const {app} = await openCheckout();
  const {dispatchUsers} = app.now;
  // The pharmacy was asked when the checkout opened.
  await waitFor(() => expect(app.now.read.checkoutState.freeDeliveriesRemaining).toBe(2));

  const [promotion] = app.now.userState.promotions ?? [];
  const payload = [{...promotion, consumed: true}, {...promotion, numberOfUses: 2}, promotion];
  act(() => dispatchUsers({type: 'SET_PROMOTIONS', payload}));
  expect(app.now.read.checkoutState).toMatchObject({freeDeliveryPromotion: payload[1], freeDeliveriesRemaining: 1});
  act(() => dispatchUsers({type: 'SET_PROMOTIONS', payload: []}));
  expect(app.now.read.checkoutState.freeDeliveriesRemaining).toBe(1);
});

test('prices before a discount show once they are switched on', async () => {
  const {app} = await openCheckout();
  expect(app.now.read.discountedRtdDeliveryEnabled).toBe(false);
  pharmacy.records.flags = {[FeatureFlags.CheckoutPricingStylingV2]: true};
  await act(() => app.now.read.identifyPatient('regular'));
  await waitFor(() => expect(app.now.read.discountedRtdDeliveryEnabled).toBe(true));
});
