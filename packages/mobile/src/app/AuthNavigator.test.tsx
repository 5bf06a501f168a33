import {PASSWORD} from '@kelvo/local-pharmacy';
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {AppState, StatusBar} from 'react-native';
import {seeFirstScreen} from '../../testing/firstScreen';
import {pharmacy} from '../../testing/pharmacy';
import {backgroundTimer} from '../platform/backgroundTimer';
import {crashReportsStandIn} from '../platform/crashReports';
import {linksStandIn} from '../platform/links';
import {liveChatStandIn} from '../platform/liveChat';
import {phoneScreen} from '../platform/phoneScreen';
import {pushStandIn} from '../platform/push';
import {storage, storageStandIn} from '../platform/storage';
import {appNavigation} from '../state/navigation/navigation';
import {App} from './App';

const LOGIN = 'Log in to your account';

beforeEach(() => storage.set('seenLandingScreen', 'true'));
afterEach(() => {
  jest.restoreAllMocks();
  storageStandIn.clear();
  phoneScreen.clear();
  pushStandIn.messageThatStartedApp = undefined;
});

async function signIn(person: string) {
  fireEvent.changeText(await screen.findByTestId('username'), `${person}@example.com`);
  // The address of the last sign-in opens the second step at once.
  if (!screen.queryByTestId('password')) fireEvent.press(screen.getByTestId('login-screen-continue-button'));
  fireEvent.changeText(await screen.findByTestId('password'), PASSWORD);
  const button = screen.getByTestId('login-screen-login-button');
  await waitFor(() => expect(button).toBeEnabled());
  fireEvent.press(button);
}

const openNotification = (url?: string) => act(() => pushStandIn.open({data: url ? {url} : undefined}));

test.each([
  ['regular', undefined, 'Biometrics login'],
  ['regular', 'regular', 'History'],
  ['newcomer', 'newcomer', 'App exclusive - new feature!'],
  ['guest', undefined, 'Ready to order'],
])('%s, with %s asked about biometrics before, starts at %s', async (person, asked, first) => {
  if (asked) await storage.set('promptedToUseBiometrics', asked);
  render(<App />);
  await signIn(person);
  await screen.findByText(first);
  // Else an Android phone writes its clock in white on white.
  expect(screen.UNSAFE_getByType(StatusBar).props.barStyle).toBe('dark-content');
});

const orderOnScreen = () => {
  const {name, params} = appNavigation.getCurrentRoute() ?? {};
  return name === 'Details' ? (params as {id: string}).id : name;
};

test('a notification that started the app opens without prompts, and only for this sign-in', async () => {
  pushStandIn.messageThatStartedApp = {data: {url: '/order/8f2c'}};
  render(<App />);
  await signIn('regular');
  await waitFor(() => expect(orderOnScreen()).toBe('8f2c'));
});

test('the place of a notification is forgotten with its patient’s session, whatever failed in it', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  pushStandIn.messageThatStartedApp = {data: {url: '/order/8f2c'}};
  render(<App />);
  const answer = pharmacy.hold('GET /order-summaries', {status: 500});
  await signIn('regular');
  await screen.findByRole('progressbar');
  answer();
  await waitFor(() => expect(orderOnScreen()).toBe('8f2c'));
  pharmacy.sessions.endAll();
  backgroundTimer.running?.task();
  await screen.findByText(LOGIN);
  // With a place to go to there would be no prompt.
  await signIn('newcomer');
  await seeFirstScreen();
});

test('a notification opens without prompts also when it is tapped while the patient’s screens load', async () => {
  const answer = pharmacy.hold('GET /order-summaries');
  render(<App />);
  await signIn('regular');
  await screen.findByRole('progressbar');
  openNotification('/order/8f2c');
  answer();
  await waitFor(() => expect(orderOnScreen()).toBe('8f2c'));
});

test('the services beside the app know whose it is, and the tabs how many orders wait', async () => {
  await storage.set('promptedToUseBiometrics', 'regular');
  render(<App />);
  await signIn('regular');
  await screen.findByTestId('orders-screen');
  expect(screen.getByText('1')).toBeVisible();
  expect(crashReportsStandIn.customerId).toBe('regular');
  expect(liveChatStandIn).toMatchObject({patient: {userId: 'regular'}, showsMessages: false});
  await waitFor(() => expect(pharmacy.received('POST /customers/me/messaging')).toHaveLength(1));
  act(() => liveChatStandIn.receive(2));
  await waitFor(() => expect(liveChatStandIn.showsMessages).toBe(true));
});

test('without their orders patients still reach the tabs', async () => {
  await storage.set('promptedToUseBiometrics', 'regular');
  pharmacy.next('GET /order-summaries', {status: 500});
  jest.spyOn(console, 'error').mockImplementation();
  render(<App />);
  await signIn('regular');
  await screen.findByTestId('orders-screen');
  // The tab has asked for them again.
  await screen.findByText('1');
});

test('notifications lead to their place, to the orders without one', async () => {
  await storage.set('promptedToUseBiometrics', 'regular');
  render(<App />);
  await screen.findByText(LOGIN);
  openNotification();
  expect(screen.getByText(LOGIN)).toBeVisible();
  await signIn('regular');
  await screen.findByTestId('orders-screen');
  openNotification('/order/regular-delivered/track');
  await screen.findByText('Order delivered');
  openNotification('/unknown');
  await screen.findByTestId('orders-screen');
});

test('a link that the login screen understands changes it in place, others open their screen', async () => {
  render(<App />);
  await screen.findByText(LOGIN);
  act(() => linksStandIn.arrive('kelvo://login?nhsloginemail=nhs-login@example.com'));
  await screen.findByText('Use email and password instead');
  act(() => linksStandIn.arrive('kelvo://register'));
  await screen.findByText('Join Kelvo Digital Pharmacy');
  openNotification('/order/1');
  await screen.findByText('Use email and password instead');
});

test('from the place of a notification that was tapped on a prompt, back leads to the tabs and out', async () => {
  render(<App />);
  await signIn('regular');
  await seeFirstScreen();
  openNotification('/order/regular-delivered');
  await screen.findByText('Order delivered');
  act(() => appNavigation.goBack());
  await screen.findByTestId('orders-screen');
  expect(appNavigation.canGoBack()).toBe(false);
});

/** Signs in and leaves the app, to come back after some minutes. A phone tells of a tap before it tells of the return. */
async function leaveApp() {
  await storage.set('promptedToUseBiometrics', 'regular');
  const listen = jest.spyOn(AppState, 'addEventListener');
  render(<App />);
  await signIn('regular');
  await screen.findByTestId('orders-screen');
  const leftAt = Date.now();
  return async (minutes: number, tap = () => {}) => {
    const clock = jest.spyOn(Date, 'now').mockReturnValue(leftAt + minutes * 60_000);
    await act(async () => {
      tap();
      for (const [, onChange] of listen.mock.calls) onChange('active');
    });
    clock.mockRestore();
  };
}

const tapNotification = () => pushStandIn.open({data: {url: '/order/regular-delivered'}});

test('a tapped notification leads to its place, after half an hour once its patient has signed in again', async () => {
  const comeBack = await leaveApp();
  await comeBack(20, tapNotification);
  await screen.findByText('Order delivered');
  await comeBack(31, tapNotification);
  await signIn('regular');
  await screen.findByText('Order delivered');
});

test('nobody else is led to the place of a notification that came too late', async () => {
  const comeBack = await leaveApp();
  await comeBack(31, tapNotification);
  await signIn('newcomer');
  await seeFirstScreen();
});

test.each([20, 31])('a sign-in link is followed after %i minutes', async minutes => {
  const comeBack = await leaveApp();
  const redirectUri = 'http://localhost/order/regular-delivered';
  const link = {personId: 'regular', scope: 'customer', redirectUri, isNhsLogin: false, isUsed: false};
  pharmacy.records.signInLinks.set('link', link);
  await comeBack(minutes, () => linksStandIn.arrive('kelvo://callback?state=link'));
  await screen.findByText('Order delivered');
});

test('time in the background counts as time without a touch', async () => {
  const comeBack = await leaveApp();
  await comeBack(29);
  expect(screen.getByTestId('orders-screen')).toBeVisible();
  await comeBack(31);
  await screen.findByText(LOGIN);
  expect(liveChatStandIn.patient).toBeUndefined();
  expect(crashReportsStandIn.customerId).toBeUndefined();

  // Whoever comes next starts afresh.
  await signIn('newcomer');
  await seeFirstScreen();
});
