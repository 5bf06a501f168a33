import {FeatureFlags} from '@kelvo/feature-flags';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {AppState, openApp} from '../../../testing/AppState';
import {seeFirstScreen} from '../../../testing/firstScreen';
import {openScreen} from '../../../testing/openScreen';
import {pharmacy} from '../../../testing/pharmacy';
import {AuthNavigator} from '../../app/AuthNavigator';
import {openOnceThere} from '../../state/navigation/navigation';
import {FailedNetworkRequestModal} from '../FailedRequest/FailedNetworkRequestModal';

const SEND = 'POST /repeat-requests';

const Screens = ({children}: PropsWithChildren) => (
  <AppState>
    <AuthNavigator />
    <FailedNetworkRequestModal />
    {children}
  </AppState>
);

const press = (testId: string) => fireEvent.press(screen.getByTestId(testId));
const pressWhenThere = async (testId: string) => fireEvent.press(await screen.findByTestId(testId));

async function openSelection(person: string) {
  const app = openApp(() => undefined, Screens);
  await screen.findByTestId('login-screen');
  await app.signIn(person);
  await seeFirstScreen();
  await act(() => openOnceThere('Medication', {screen: 'SelectRequestItems'}));
  return app;
}

async function prepare(...items: string[]) {
  await openSelection('regular');
  for (const item of items) await pressWhenThere(`select-repeat-med-item-repeat-${item}`);
  press('select-request-items-button');
  await screen.findByText('Request summary');
}

const sentItems = () =>
  pharmacy
    .received(SEND)
    .map(({body}) => (body as {attributes: {items: {genericProductId: string}[]}}).attributes.items)
    .map(items => items.map(({genericProductId}) => genericProductId));

/** What happens to the first try, and how often the pharmacy is asked in all. */
test.each([
  ['is refused', {status: 500}, 2],
  ['gets no answer', {offline: true}, 2],
  ['arrives, but its answer is lost', {answerLost: true}, 1],
])('a request that %s is with the GP once after another try', async (_case, incident, requests) => {
  jest.spyOn(console, 'error').mockImplementation();
  await prepare('levothyroxine', 'salbutamol');
  pharmacy.next(SEND, incident);
  press('send-request-button');
  press('send-request-button');
  await pressWhenThere('retry-button');
  await screen.findByTestId('processing-prescription');
  expect(sentItems()).toEqual(Array(requests).fill(['product-salbutamol', 'product-levothyroxine']));
  expect(pharmacy.person('regular').repeatRequests).toHaveLength(4);
});

test('a request whose answer is lost once the patient has left is with the GP once after another try', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await prepare('levothyroxine');
  const loseAnswer = pharmacy.hold(SEND, {answerLost: true});
  press('send-request-button');
  await act(() => openOnceThere('General', {screen: 'PromptBiometricsUse'}));
  loseAnswer();
  await pressWhenThere('retry-button');
  await waitFor(() => expect(pharmacy.calls.at(-1)).toMatchObject({method: 'GET', path: '/repeat-requests'}));
  expect(pharmacy.received(SEND)).toHaveLength(1);
});

test('nothing is sent again while the pharmacy can’t tell what it has', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await prepare('levothyroxine');
  pharmacy.next(SEND, {answerLost: true});
  press('send-request-button');
  await screen.findByTestId('retry-button');
  pharmacy.next('GET /customer-repeats', {status: 500});
  press('retry-button');
  await waitFor(() => expect(screen.getByTestId('retry-button')).toBeEnabled());
  expect(pharmacy.received(SEND)).toHaveLength(1);
  press('retry-button');
  await screen.findByTestId('processing-prescription');
  expect(pharmacy.received(SEND)).toHaveLength(1);
});

test('a choice outlasts a reload, but not the news that an item is requested', async () => {
  const app = await openSelection('regular');
  await pressWhenThere('select-repeat-med-item-repeat-levothyroxine');
  await pressWhenThere('select-repeat-med-item-repeat-salbutamol');
  expect(screen.getByText('Request 2 items')).toBeOnTheScreen();

  const [levothyroxine] = pharmacy.person('regular').repeats;
  levothyroxine.hasOpenRepeatRequest = true;
  act(() => app.now.dispatchUsers({type: 'SET_CUSTOMER', payload: customer => ({...customer})}));
  await screen.findByText('Request 1 item');
  expect(screen.getByTestId('select-repeat-med-item-repeat-levothyroxine')).toBeDisabled();
  expect(screen.getByTestId('select-repeat-med-item-repeat-salbutamol')).toBeChecked();
});

test.each([
  ['not-nominated', {}, 'Nominate Kelvo Pharmacy'],
  ['gp-changed', {updatedGpNotEpsEnabled: true}, 'Your new GP Practice is not EPS enabled'],
  ['gp-refuses', {}, 'Your GP doesn’t accept requests from us on your behalf'],
])('a reminder lets nobody request what can’t come: %s', async (id, changes, reason) => {
  const person = pharmacy.person(id);
  person.repeats = pharmacy.person('regular').repeats;
  Object.assign(person.customer ?? {}, changes);
  await openSelection(id);
  await screen.findByText(reason);
  expect(screen.queryByTestId('select-request-items-button')).toBeNull();
});

test('nobody requests from a GP who takes none, also when the pharmacy couldn’t say so at sign-in', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  pharmacy.next('GET /general-practices/:id', {status: 200, body: {attributes: null}});
  pharmacy.next('GET /general-practices/:id', {status: 500});
  await openSelection('gp-refuses');
  await screen.findByText('Your GP doesn’t accept requests from us on your behalf');
});

test('a selection that can’t be loaded can be tried again', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  pharmacy.next('GET /repeat-requests', {status: 500});
  await openSelection('regular');
  fireEvent.press(await screen.findByText('Try again'));
  await screen.findByText('Select items to request');
});

test('Auto Delivery that ends while the patient checks the address says so', async () => {
  pharmacy.records.flags[FeatureFlags.AutoCheckoutToggles] = true;
  const app = await openSelection('pays-nothing');
  await pressWhenThere('select-repeat-med-item-repeat-salbutamol');
  press('select-request-items-button');
  await pressWhenThere('request-continue-button');
  await screen.findByText(/We’ll automatically send your order/);
  act(() =>
    app.now.dispatchUsers({type: 'SET_CUSTOMER', payload: customer => ({...customer, autoOrderingStatus: false})}),
  );
  await screen.findByText('Inactive');
  expect(screen.queryByText(/We’ll automatically send your order/)).toBeNull();
});

test('a request opens though its record has an id besides the one it is asked for by', async () => {
  const [request] = pharmacy.person('regular').repeatRequests;
  Object.assign(request, {id: 'record'});
  await openScreen('regular', 'Medication', {screen: 'RequestDetails', params: {id: request.requestId}});
  await screen.findByText('Requested items');
});
