import {OrderState} from '@kelvo/model';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {AppState, openApp} from '../../../../testing/AppState';
import {seeFirstScreen} from '../../../../testing/firstScreen';
import {openList} from '../../../../testing/hand';
import {pharmacy} from '../../../../testing/pharmacy';
import {AuthNavigator} from '../../../app/AuthNavigator';
import {KelvoToast} from '../../../components/KelvoToast';
import {courierMapStandIn} from '../../../platform/CourierMap';
import {fileDownloadStandIn} from '../../../platform/fileDownload';
import {pushStandIn} from '../../../platform/push';
import {appNavigation, openOnceThere} from '../../../state/navigation/navigation';

const Screens = ({children}: PropsWithChildren) => (
  <AppState>
    <AuthNavigator />
    <KelvoToast />
    {children}
  </AppState>
);

async function signIn(person: string) {
  const app = openApp(() => undefined, Screens);
  await screen.findByTestId('login-screen');
  await app.signIn(person);
  await seeFirstScreen();
}

const open = (id: string) => act(() => openOnceThere('Order', {screen: 'Details', params: {id}}));
const place = () => appNavigation.getCurrentRoute()?.name;

test('the courier is on a map only while the service that draws it can be reached', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  pharmacy.next('GET /settings/maps', {status: 500});
  await signIn('every-delivery');
  await open('courier-with-map');
  await screen.findByTestId('full-order-details');
  await waitFor(() => expect(console.error).toHaveBeenCalled());
  expect(screen.queryByTestId('track-order-map')).toBeNull();

  await open('post');
  await screen.findByText('Your parcel is on its way');
  await open('courier-with-map');
  await screen.findByTestId('track-order-map');
  expect(courierMapStandIn.shown?.accessToken).toBe('local');
  expect(courierMapStandIn.shown?.markers.map(({id}) => id)).toEqual([
    'from--0.0984-51.5138',
    'to--0.1087-51.5246',
    'courier--0.102-51.521',
  ]);
});

test('a courier whose place nobody knows is followed on their own page', async () => {
  const order = pharmacy.person('every-delivery').orders.find(({id}) => id === 'courier-with-map');
  const [attempt] = order?.attempts ?? [];
  Object.assign(attempt, {
    realtimeTracking: {...attempt.realtimeTracking, courierLocation: null},
    trackingUrl: 'http://localhost:4010/dev/courier',
  });
  await signIn('every-delivery');
  await open('courier-with-map');
  await screen.findByText('Track your parcel');
  expect(screen.queryByTestId('track-order-map')).toBeNull();
});

const CODE = 'Secure delivery code';
const TRACK = 'Track your parcel';
const MISSED = 'What happens if I miss this delivery?';

test.each([
  [
    'courier-with-map',
    [/^Arriving today by/, CODE, 'Delivery timeslot', MISSED, /^To receive your medication/],
    [TRACK],
  ],
  ['courier-without-map', [/^Arriving today by/, /our courier Gophr/, TRACK, CODE, 'Purchased with Apple Pay'], []],
  // The code stands beside the time at which somebody will ask for it.
  ['courier-without-timeslot', ['Out for delivery'], [CODE, MISSED]],
  ['courier-booked', ['Delivery timeslot', CODE], [TRACK]],
  ['courier-missed', ['Sorry we missed you', 'Our courier attempted to deliver'], [CODE, MISSED]],
  ['delivered', ['Delivered', / - .+ \d{4}$/], ['Estimated delivery', MISSED, 'Delivery information']],
  ['cancelled', ['Cancelled'], [/ - .+ \d{4}$/, MISSED]],
  ['post', ['Your parcel is on its way', TRACK, 'Estimated delivery', MISSED], [CODE, /Gophr/]],
])('%s', async (id, shown, missing) => {
  await signIn('every-delivery');
  await open(id);
  await screen.findByTestId('full-order-details');
  for (const text of shown) expect(screen.getAllByText(text)[0]).toBeVisible();
  for (const text of missing) expect(screen.queryByText(text)).toBeNull();
});

test('an order of which the pharmacy knows little shows the rest', async () => {
  await signIn('little-known');
  await open('vehicle-unknown');
  await screen.findByTestId('track-order-map');
  expect(screen.queryByText('Items')).toBeNull();
  await open('courier-not-found');
  await screen.findByText('Secure delivery code');
  expect(screen.queryByTestId('track-order-map')).toBeNull();
  await act(() => openOnceThere('Order', {screen: 'Invoicing', params: {id: 'vehicle-unknown'}}));
  await screen.findByTestId('invoice-list');
});

test('of two ready orders the checkout always has the one that was opened', async () => {
  const {orders} = pharmacy.person('regular');
  const ready = orders.find(({state}) => state === OrderState.ReadyToOrder);
  if (!ready) throw new Error('Nothing is ready');
  orders.push({...ready, id: 'another', items: [{...ready.items[0], description: 'Aspirin'}]});
  await signIn('regular');
  for (const [id, medicine] of [
    [ready.id, ready.items[0].description],
    ['another', 'Aspirin'],
    [ready.id, ready.items[0].description],
    ['another', 'Aspirin'],
  ]) {
    await open(id);
    await screen.findByText(medicine);
    expect(place()).toBe('ReviewOrder');
    await act(() => openOnceThere('Main', {screen: 'OrdersMain'}));
  }
});

test('whoever goes back from an order comes to the orders; a notification leads to its own place', async () => {
  await signIn('regular');
  await open('regular-delivered');
  await screen.findByText('Order delivered');
  act(() => appNavigation.goBack());
  await waitFor(() => expect(place()).toBe('OrdersMain'));

  await open('regular-delivered');
  await act(() => openOnceThere('Main', {screen: 'ProfileMain'}));
  await waitFor(() => expect(place()).toBe('ProfileMain'));
});

test('a notification about the order that is shown loads it again', async () => {
  await signIn('regular');
  await open('regular-packed');
  await screen.findByTestId('full-order-details');
  Object.assign(pharmacy.person('regular').orders.find(({id}) => id === 'regular-packed') ?? {}, {state: 'delivered'});
  await act(async () => pushStandIn.open({data: {url: '/order/regular-packed'}}));
  await screen.findByText('Order delivered');
});

test('an order that has just been placed asks how that went', async () => {
  await signIn('regular');
  const params = {id: 'regular-ordered', shouldShowFeedbackModal: true};
  await act(() => openOnceThere('Order', {screen: 'Details', params}));
  await screen.findByTestId('share-feedback-modal');
});

describe('an order that can’t be loaded', () => {
  beforeEach(() => jest.spyOn(console, 'error').mockImplementation());

  // The order itself is asked for twice each time.
  test.each([
    ['GET /orders/:id', 2, 'Details'],
    ['GET /orders/:id/checkout', 1, 'Details'],
    ['GET /orders/:id/checkout', 2, 'OrdersMain'],
  ])('%s fails %i times: trying again leads to %s', async (request, failures, leadsTo) => {
    await signIn('regular');
    for (let failure = 0; failure < failures; failure++) pharmacy.next(request, {status: 500});
    await open('regular-delivered');
    fireEvent.press(await screen.findByText('Try again'));
    if (leadsTo === 'Details') await screen.findByText('Order delivered');
    await waitFor(() => expect(place()).toBe(leadsTo));
  });

  test('lets the patient go after a second failure', async () => {
    await signIn('regular');
    for (let failure = 0; failure < 4; failure++) pharmacy.next('GET /orders/:id', {status: 500});
    await open('regular-delivered');
    fireEvent.press(await screen.findByText('Try again'));
    await waitFor(() => expect(pharmacy.received('GET /orders/:id')).toHaveLength(4));
    fireEvent.press(await screen.findByText('Try again'));
    await waitFor(() => expect(place()).toBe('OrdersMain'));
  });
});

describe('help with an order', () => {
  const COMMIT = 'POST /orders/:id/checkout/commit';
  const press = (testId: string) => fireEvent.press(screen.getByTestId(testId));

  async function cancel(id: string) {
    await act(() => openOnceThere('Order', {screen: 'Cancellation', params: {id}}));
    await screen.findByTestId('need-help');
    press('start-cancellation-request-button');
    await openList('cancellation-dropdown');
    press('cancellation-reason-0');
    const answer = pharmacy.hold(COMMIT);
    press('send-cancellation-request-button');
    expect(screen.getByTestId('still-want-my-order-button')).toBeDisabled();
    return answer;
  }

  test('who goes back while a cancellation is on its way sees it once it is accepted', async () => {
    await signIn('regular');
    await open('regular-packed');
    await screen.findByTestId('full-order-details');
    const answer = await cancel('regular-packed');
    press('back-button');
    await screen.findByTestId('full-order-details');
    await act(async () => answer());
    await screen.findAllByText('Cancellation requested');
  });

  test('a cancellation moves nobody who has gone on meanwhile', async () => {
    await signIn('regular');
    const answer = await cancel('regular-ready_to_order');
    await act(() => openOnceThere('Main', {screen: 'ProfileMain'}));
    const lists = pharmacy.received('GET /order-summaries').length;
    answer();
    await waitFor(() => expect(pharmacy.received('GET /order-summaries')).toHaveLength(lists + 1));
    expect(place()).toBe('ProfileMain');
  });
});

describe('invoices', () => {
  test('there is one for each delivery; an older phone asks before it stores them', async () => {
    fileDownloadStandIn.isPermitted = false;
    await signIn('regular');
    await act(() => openOnceThere('Order', {screen: 'Invoicing', params: {id: 'regular-on-its-way'}}));
    await screen.findByText('Re-delivery invoice 1');
    fireEvent.press(screen.getAllByText('Download')[0]);
    await screen.findByText('Storage access required to save invoice');
    expect(pharmacy.received('GET /orders/invoice/:id/:attempt')).toEqual([]);
    fileDownloadStandIn.isPermitted = true;
  });
});
