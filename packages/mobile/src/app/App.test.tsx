import {act, renderAsync, screen, waitFor} from '@testing-library/react-native';
import '../../testing/pharmacy';
import {featureFlagClient} from '../api/featureFlagClient';
import {KelvoText} from '../components/KelvoText';
import {Sheet} from '../components/Sheet';
import {holdSheets} from '../components/sheetTurns';
import {deviceStandIn} from '../platform/device';
import {googlePayStandIn} from '../platform/googlePay';
import {localNotificationsStandIn} from '../platform/localNotifications';
import {phoneScreen} from '../platform/phoneScreen';
import {pushStandIn} from '../platform/push';
import {storage, storageStandIn} from '../platform/storage';
import {App} from './App';

afterEach(() => {
  jest.restoreAllMocks();
  storageStandIn.clear();
  phoneScreen.clear();
  pushStandIn.messageThatStartedApp = undefined;
  deviceStandIn.platform = undefined;
});

const start = () => renderAsync(<App />);

test('the first start shows the landing screen, every later one the login screen', async () => {
  const {unmountAsync} = await start();
  await screen.findByTestId('landing-screen');
  await unmountAsync();

  await start();
  await screen.findByText('Log in to your account');
  expect(localNotificationsStandIn.channels).toEqual([
    {id: 'ORDER_STATUS_UPDATES', name: 'Order status updates'},
    {id: 'MEDICATION_REMINDER_UPDATES', name: 'Medication reminders'},
    {id: 'SCHEDULE_ORDER_REMINDERS', name: 'Schedule order reminders'},
    {id: 'USER_ACCOUNT_UPDATES', name: 'User account updates'},
    {id: 'DELIVERY_STATUS_UPDATES', name: 'Delivery status updates'},
  ]);
});

test('a notification that starts the app leads to the login screen and leaves the landing screen for the next start', async () => {
  pushStandIn.messageThatStartedApp = {data: {url: '/order/1'}};
  await start();
  await screen.findByText('Log in to your account');
  expect(await storage.get('seenLandingScreen')).toBeUndefined();
});

test('a camera that ended together with the screens keeps no sheet waiting', async () => {
  const {unmountAsync} = await start();
  holdSheets();
  await unmountAsync();
  await renderAsync(
    <Sheet isVisible onClose={() => {}}>
      <KelvoText>Take photo</KelvoText>
    </Sheet>,
  );
  expect(screen.getByText('Take photo')).toBeVisible();
});

test('payments by Google Pay are real on an Android phone', async () => {
  deviceStandIn.platform = 'android';
  await start();
  await screen.findByTestId('landing-screen');
  expect(googlePayStandIn.isInProduction).toBe(true);
});

test('without the feature flags’ service the app still opens', async () => {
  jest.spyOn(featureFlagClient, 'configure').mockRejectedValue(new Error('offline'));
  await start();
  await screen.findByText('Log in to your account');
});

test('what the pharmacy sends while the app is in front shows once, and only if it is meant to', async () => {
  await start();
  await screen.findByTestId('landing-screen');
  const notification = {title: 'On its way', body: 'Your order has left the pharmacy'};
  const log = jest.spyOn(console, 'error').mockImplementation();
  await act(async () => {
    pushStandIn.deliver({notification});
    pushStandIn.deliver({notification: {title: 'Rich'}, data: {type: 'order', url: '/order/1'}});
    pushStandIn.deliver({notification: {title: 'Not meant'}, data: {url: '/order/1'}});
    pushStandIn.deliver({data: {type: 'order'}});
  });
  await waitFor(() => expect(phoneScreen.words()).toEqual(['On its way\nYour order has left the pharmacy', 'Rich']));
  expect(log).toHaveBeenCalledWith('A push message was not shown: Notification message is undefined');
});
