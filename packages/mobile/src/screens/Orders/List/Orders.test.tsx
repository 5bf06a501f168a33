import {FeatureFlags} from '@kelvo/feature-flags';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {AppState, openApp} from '../../../../testing/AppState';
import {openList} from '../../../../testing/hand';
import {pharmacy} from '../../../../testing/pharmacy';
import {AuthNavigator} from '../../../app/AuthNavigator';
import {storage} from '../../../platform/storage';
import {appNavigation, openOnceThere} from '../../../state/navigation/navigation';

const Screens = ({children}: PropsWithChildren) => (
  <AppState>
    <AuthNavigator />
    {children}
  </AppState>
);

async function openOrders(person: string) {
  await storage.set('promptedToUseBiometrics', person);
  const app = openApp(() => undefined, Screens);
  await screen.findByTestId('login-screen');
  await app.signIn(person);
  await screen.findByTestId('orders-screen');
  return app;
}

const ORDERS = 'GET /order-summaries';
const PROMOTIONS = 'GET /customers/me/promotions';

async function comeBack() {
  await act(() => openOnceThere('Main', {screen: 'ProfileMain'}));
  await act(() => openOnceThere('Main', {screen: 'OrdersMain'}));
}

afterEach(() => jest.restoreAllMocks());

test('a private patient without their nomination sees no NHS orders until they give it again', async () => {
  await openOrders('much-to-say');
  await screen.findByText('Ready to redeliver');
  expect(screen.queryByText('Ready to order')).toBeNull();
  fireEvent.press(screen.getByText('Activate now'));
  fireEvent.press(await screen.findByTestId('nominate-button'));
  await screen.findByText('Ready to order');
  expect(screen.queryByTestId('nomination-modal')).toBeNull();
});

test('the lists of periods and prescribers scroll on a phone', async () => {
  await openOrders('regular');
  fireEvent.press(screen.getByTestId('orders-header-tab-past'));
  fireEvent.press(screen.getByTestId('orders-filter-icon'));
  await openList('date-picker-dropdown');
  await openList('prescriber-picker-dropdown');
});

test('orders that could not be loaded are no empty list', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  pharmacy.next(ORDERS, {status: 503});
  pharmacy.next(ORDERS, {status: 503});
  await openOrders('regular');
  const again = await screen.findByText('Try again');
  expect(screen.queryByText('No current orders')).toBeNull();
  fireEvent.press(again);
  await screen.findAllByTestId('order-card-title');
});

test('orders that arrive are shown, though the load that began when the patient came back has failed', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  pharmacy.next(ORDERS, {status: 503});
  const arrive = pharmacy.hold(ORDERS);
  pharmacy.next(ORDERS, {status: 503});
  await openOrders('regular');
  await waitFor(() => expect(pharmacy.received(ORDERS)).toHaveLength(2));
  await comeBack();
  await screen.findByText('Try again');
  arrive();
  await screen.findAllByTestId('order-card-title');
});

test('the orders are loaded again when the patient comes back after a minute', async () => {
  await openOrders('regular');
  await waitFor(() => expect(pharmacy.received(PROMOTIONS)).toHaveLength(1));
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now + 30_000);
  await comeBack();
  expect(pharmacy.received(ORDERS)).toHaveLength(1);
  clock.mockReturnValue(now + 61_000);
  await comeBack();
  await waitFor(() => expect(pharmacy.received(PROMOTIONS)).toHaveLength(2));
  expect(pharmacy.received(ORDERS)).toHaveLength(2);
});

test('what NHS login has changed is told over the orders', async () => {
  const app = await openOrders('nhs-login');
  const nhsLoginContext = {
    userHasMigratedFromPrimaryCredentials: false,
    userDataSyncedWithDelegationProvider: true,
    userEmailSyncedWithDelegationProvider: true,
    userMobileSyncedWithDelegationProvider: false,
  };
  act(() => app.now.dispatchUsers({type: 'UPDATE_STATUS', payload: {nhsLoginContext}}));
  fireEvent.press(await screen.findByText('Continue to Profile'));
  expect(app.now.userState.hasSeenNhsLoginDetailsUpdatedScreen).toBe(true);
});

test.each([
  [false, 'ReviewItems'],
  [true, 'ReviewOrder'],
])('with the newer checkout switched on: %s, a ready order opens at %s', async (isOn, name) => {
  pharmacy.records.flags[FeatureFlags.CheckoutV3] = isOn;
  await openOrders('family');
  fireEvent.press(screen.getByText('Schedule delivery'));
  await waitFor(() => expect(appNavigation.getCurrentRoute()?.name).toBe(name));
  await screen.findByText('Levothyroxine 50microgram tablets');
});

test('a free delivery is explained on the order that can use it, and leads to its checkout', async () => {
  const family = pharmacy.person('family');
  family.promotions = pharmacy.person('regular').promotions;
  await openOrders('family');
  fireEvent.press(await screen.findByText('2 free deliveries remaining'));
  fireEvent.press(await screen.findByText('Schedule free delivery'));
  const name = 'ReviewItems';
  await waitFor(() =>
    expect(appNavigation.getCurrentRoute()).toMatchObject({name, params: {id: 'family-ready_to_order'}}),
  );
});
