import {OrderState} from '@kelvo/model';
import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, screen, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {Text} from 'react-native';
import {AppState, openApp} from '../../../testing/AppState';
import {pharmacy} from '../../../testing/pharmacy';
import {KelvoToast} from '../../components/KelvoToast';
import {CheckoutV3Provider, useCheckoutCtx} from '../checkoutV3/CheckoutV3Context';
import {OrdersProvider, useOrders} from '../orders/OrdersContext';
import {usePromotions, useSavedCards} from './accountQueries';
import {
  useDeliveryAddresses,
  useDeliveryOptions,
  useOrderCheckoutItems,
  useOrderCheckoutMetaData,
  useOrderRequestCancellation,
  useOrderSummary,
  useUpdateDeliveryOption,
} from './checkoutQueries';
import {useCustomer} from './useCustomer';
import {usePatientOrder} from './usePatientOrder';

const Stack = createNativeStackNavigator();

/** The screen under test, and the places that it leads to. */
const App = ({children}: PropsWithChildren) => (
  <AppState>
    <OrdersProvider>
      <CheckoutV3Provider>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Here">{() => children}</Stack.Screen>
            <Stack.Screen name="Profile">{({route}) => <Text>{JSON.stringify(route.params)}</Text>}</Stack.Screen>
            <Stack.Screen name="Main">{({route}) => <Text>{JSON.stringify(route.params)}</Text>}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
        <KelvoToast />
      </CheckoutV3Provider>
    </OrdersProvider>
  </AppState>
);

const readyToOrder = `regular-${OrderState.ReadyToOrder}`;

test('new contact numbers show at once, and the old ones again when the pharmacy refuses', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const app = openApp(useCustomer, App, true);
  await app.signIn('regular');
  await waitFor(() => expect(app.now.read.data?.mobile).toBe('+447700900123'));

  const refuse = pharmacy.hold('PATCH /customers/me/change-contact-details', {status: 500});
  const change = app.now.read.updateContactNumbers({mobile: '+447700900456', landline: ''});
  change.catch(() => undefined);
  await screen.findByText(/PersonalDetails/);
  expect(app.now.read.data).toMatchObject({mobile: '+447700900456', landline: ''});

  refuse();
  await expect(change).rejects.toMatchObject({response: {status: 500}});
  await screen.findByText('Contact number could not be updated.');
  await waitFor(() => expect(app.now.read.data?.mobile).toBe('+447700900123'));

  await act(() => app.now.read.updateContactNumbers({mobile: '+447700900456', landline: ''}));
  await screen.findByText('Contact number updated.');
  expect(pharmacy.received('GET /customers/me/consent').length).toBeGreaterThan(3);
});

test('a change of the signed-in customer reaches the cached record', async () => {
  const app = openApp(useCustomer, App, true);
  await app.signIn('regular');
  await waitFor(() => expect(app.now.read.data?.mobile).toBe('+447700900123'));

  // What was asked for before the change would bring the old one back.
  const answer = pharmacy.hold('GET /customers/me/consent');
  act(() => void app.now.read.refetch());
  await waitFor(() => expect(app.now.read.isFetching).toBe(true));
  const landline = '+441632960123';
  Object.assign(Object(pharmacy.person('regular').customer), {landline});
  act(() => app.now.dispatchUsers({type: 'SET_CUSTOMER', payload: held => ({...held, landline})}));
  expect(app.now.read.data).toMatchObject({mobile: '+447700900123', landline});
  await act(async () => answer());
  await waitFor(() => expect(app.now.read.isFetching).toBe(false));
  expect(app.now.read.data?.landline).toBe(landline);
});

test('an order tells of each answer, and of a failure after one more try', async () => {
  const answered = jest.fn();
  const app = openApp(() => ({...usePatientOrder(undefined, answered), ...useCheckoutCtx()}), App, true);
  await app.signIn('regular');
  await waitFor(() => expect(answered).toHaveBeenCalledTimes(1));
  expect(app.now.read.patientOrder).toBeUndefined();
  expect(pharmacy.received('GET /orders/:id')).toEqual([]);

  for (const status of [500, 500]) pharmacy.next('GET /orders/:id', {status});
  act(() => app.now.read.dispatchCheckout({type: 'SET_ORDER_ID', payload: {orderId: readyToOrder}}));
  await waitFor(() => expect(app.now.read.isPatientOrderError).toBe(true));
  expect(pharmacy.received('GET /orders/:id')).toHaveLength(2);

  await act(() => app.now.read.onRetryPatientOrder());
  await waitFor(() => expect(app.now.read.patientOrder?.id).toBe(readyToOrder));
  expect(answered).toHaveBeenCalledTimes(2);
});

test('the checkout asks about its order, and again about what a choice changes', async () => {
  const steps: string[] = [];
  const app = openApp(
    () => ({
      ...useCheckoutCtx(),
      items: useOrderCheckoutItems(),
      meta: useOrderCheckoutMetaData(),
      summary: useOrderSummary(),
      options: useDeliveryOptions(),
      addresses: useDeliveryAddresses(),
      confirm: useUpdateDeliveryOption(
        () => steps.push(`next step after ${pharmacy.received('GET /checkout/:id/summary').length} summaries`),
        () => steps.push('failed'),
      ),
    }),
    App,
    true,
  );
  await app.signIn('regular');
  await waitFor(() => expect(app.now.read.items.data).toEqual([]));
  expect(app.now.read.summary.data).toEqual({});
  expect([app.now.read.meta.data, app.now.read.options.data, app.now.read.addresses.data]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
  await expect(app.now.read.addresses.updateSelectedDeliveryAddress({})).rejects.toThrow(
    'Cannot confirm selected delivery address. Order ID is undefined.',
  );
  expect(pharmacy.calls.filter(({path}) => path.startsWith('/checkout'))).toEqual([]);

  act(() => app.now.read.dispatchCheckout({type: 'SET_ORDER_ID', payload: {orderId: readyToOrder}}));
  await waitFor(() => expect(app.now.read.options.data?.length).toBeGreaterThan(0));
  await waitFor(() => expect(app.now.read.addresses.data?.addresses.length).toBeGreaterThan(1));

  const [, deliveryAddress] = app.now.read.addresses.data?.addresses ?? [];
  await act(() => app.now.read.addresses.updateSelectedDeliveryAddress({deliveryAddressId: deliveryAddress.id}));
  expect(app.now.read.checkoutState.shouldDisplayDeliveryOptions).toBe(true);
  await waitFor(() => expect(pharmacy.received('GET /checkout/:id/delivery-options')).toHaveLength(2));
  await waitFor(() => expect(app.now.read.options.data?.length).toBeGreaterThan(0));
  expect(pharmacy.received('GET /checkout/:id/delivery-address')).toHaveLength(1);

  const choice = {deliveryOptionId: app.now.read.options.data?.[0].id ?? ''};
  await act(() => app.now.read.confirm.mutateAsync(choice));
  pharmacy.next('POST /checkout/:id/delivery-option/confirm', {status: 409});
  act(() => app.now.read.confirm.mutate(choice));
  await screen.findByText('Error confirming delivery option. Please try again.');
  expect(steps).toEqual(['next step after 3 summaries', 'failed']);
});

test('a card is deleted, free deliveries are counted, and a cancellation leads back to the orders', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const app = openApp(
    () => ({...useSavedCards(), promotions: usePromotions(), ...useOrderRequestCancellation(), ...useOrders()}),
    App,
    true,
  );
  await app.signIn('regular');
  const cards = () => app.now.read.data?.cards?.map(({id}) => id);
  await waitFor(() => expect(cards()).toContain('card-pays'));
  await waitFor(() => expect(app.now.read.promotions.data).toHaveLength(1));

  pharmacy.next('DELETE /card/:id', {status: 500});
  act(() => app.now.read.deleteCard('card-pays'));
  await screen.findByText('Failed to delete card. Please try again.');
  act(() => app.now.read.deleteCard('card-pays'));
  await waitFor(() => expect(cards()).not.toContain('card-pays'));

  const request = {orderId: readyToOrder, requestCancellation: {reasonId: 'other', reasonNote: 'Moved'}};
  pharmacy.next('POST /checkout/:id/cancel', {status: 500});
  act(() => void app.now.read.requestCancellation(request));
  await screen.findByText("Cancellation couldn't be requested. Please try again");
  act(() => void app.now.read.requestCancellation(request));
  await screen.findByText(/OrdersMain/);
  await waitFor(() => expect(app.now.read.ordersState.lastUpdated).toBeDefined());
});
