import {multiElements} from '@kelvo/model';
import {act, screen, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {AppState, openApp} from '../../../testing/AppState';
import {pharmacy} from '../../../testing/pharmacy';
import {KelvoToast} from '../../components/KelvoToast';
import {useUsers} from '../user/UserContext';
import {OrdersProvider, useOrders} from './OrdersContext';

function Orders({children}: PropsWithChildren) {
  const {authorized} = useUsers().userState;
  return authorized ? <OrdersProvider>{children}</OrdersProvider> : children;
}

const App = ({children}: PropsWithChildren) => (
  <AppState>
    <Orders>{children}</Orders>
    <KelvoToast />
  </AppState>
);

async function openOrders() {
  const app = openApp(useOrders, App);
  await app.signIn('regular');
  return app;
}

/** The patient's orders, by the seconds since they last changed. */
function changeAt(seconds: Record<string, string>) {
  const patient = pharmacy.records.people.find(({id}) => id === 'regular');
  if (!patient) throw new Error('No such patient');
  patient.orders = patient.orders.filter(({state}) => state in seconds);
  for (const [index, order] of patient.orders.entries()) {
    order.createdAt = `2024-03-05T10:00:${10 + index}.000Z`;
    order.stateLastChangedAt = `2024-03-06T10:00:${seconds[order.state]}Z`;
  }
}

test('orders are current or past; those hidden show nowhere', async () => {
  changeAt({
    ready_to_order: '00',
    packed: '00',
    cancelled_hidden: '00',
    delivered: '07.100',
    // In the same second as the last: the newer order stays first.
    cancelled_visible: '07.000',
    refunded: '08',
  });
  const app = await openOrders();
  await act(() => app.now.read.fetchOrders());
  const {currentOrders, pastOrders, isUpdating, lastUpdated} = app.now.read.ordersState;
  expect(currentOrders.map(({state}) => state)).toEqual(['packed', 'ready_to_order']);
  expect(pastOrders.map(({state}) => state)).toEqual(['refunded', 'cancelled_visible', 'delivered']);
  expect(isUpdating).toBe(false);
  expect(lastUpdated).toMatch(/\.\d{3}Z$/);
});

test('a failed load keeps the lists, and warns the patient until one succeeds', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const app = await openOrders();
  await act(() => app.now.read.fetchOrders());
  const loaded = app.now.read.ordersState;
  const warning = () => screen.queryByText(/Something went wrong trying to load your orders/);
  const failToLoad = (status: number) => {
    pharmacy.next('GET /order-summaries', {status});
    return act(() => app.now.read.fetchOrders());
  };

  await failToLoad(503);
  expect(app.now.read.ordersState).toEqual({...loaded, hasFailed: true});
  expect(warning()).toBeOnTheScreen();
  expect(log.mock.calls).toEqual([[expect.stringMatching(/^Failed to load orders: .*503$/)]]);
  await act(() => app.now.read.fetchOrders());
  expect(warning()).toBeNull();

  // Whoever signs in next needs no warning.
  await failToLoad(503);
  act(() => app.now.signOut());
  expect(warning()).toBeNull();
  await app.signIn('regular');
  pharmacy.next('GET /order-summaries', {status: 401});
  void app.now.read.fetchOrders();
  await waitFor(() => expect(app.now.userState.authorized).toBe(false));
  expect(warning()).toBeNull();
  log.mockRestore();
});

test.each([{}, {status: 500}])(
  'lists that were asked for before a change replace nothing, though those from after it end with %j',
  async incident => {
    jest.spyOn(console, 'error').mockImplementation();
    const LISTS = 'GET /order-summaries';
    const app = await openOrders();
    await act(() => app.now.read.fetchOrders());
    const {currentOrders} = app.now.read.ordersState;
    const answer = pharmacy.hold(LISTS, {status: 200, body: multiElements([])});
    pharmacy.next(LISTS, incident);
    await act(async () => {
      const before = app.now.read.fetchOrders();
      await waitFor(() => expect(pharmacy.received(LISTS)).toHaveLength(2));
      await app.now.read.fetchOrders();
      answer();
      await before;
    });
    expect(app.now.read.ordersState).toMatchObject({currentOrders, isUpdating: false});
  },
);
