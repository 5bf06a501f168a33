import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {press} from '../../../testing/hand';
import {openScreen} from '../../../testing/openScreen';
import {pharmacy} from '../../../testing/pharmacy';
import {answerPhone} from '../../../testing/phone';
import {biometricKeys} from '../../platform/biometricKeys';
import {localNotificationsStandIn} from '../../platform/localNotifications';
import {phoneScreen} from '../../platform/phoneScreen';
import {pushStandIn} from '../../platform/push';
import {storage} from '../../platform/storage';
import {readLastLogin, storeLastLogin} from '../../state/user/lastLoginRecord';

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());
afterEach(() => {
  phoneScreen.clear();
  pushStandIn.permission = 'allowed';
});

const openBiometrics = () => openScreen('regular', 'General', {screen: 'PromptBiometricsUse'});
const openNotifications = () => openScreen('newcomer', 'General', {screen: 'PromptNotificationModalSeenUse'});

test('who cancels or is refused can try again, and then comes to the orders', async () => {
  await openBiometrics();
  expect(await storage.get('promptedToUseBiometrics')).toBe('regular');
  await press('set-up-biometrics');
  await answerPhone('Cancel');
  pharmacy.next('POST /auth/biometrics/verify', {status: 500});
  await press('set-up-biometrics');
  await answerPhone('Touch the sensor');
  await press('set-up-biometrics');
  await answerPhone('Touch the sensor');
  await screen.findByTestId('orders-screen');
  expect(await biometricKeys.exist()).toBe(true);
});

test.each([
  ['BIOMETRICS', false, 'EMAIL'],
  ['NHS_LOGIN_BIOMETRICS', true, 'NHS_LOGIN_BIOMETRICS'],
] as const)('who skips where the last sign-in was by %s: keys left %s', async (method, hasKeys, after) => {
  await biometricKeys.create();
  await storeLastLogin({id: 'private', username: 'private@example.com', method});
  await openBiometrics();
  await press('skip-biometrics');
  await screen.findByTestId('orders-screen');
  await waitFor(async () => expect((await readLastLogin())?.method).toBe(after));
  expect(await biometricKeys.exist()).toBe(hasKeys);
});

test('a pharmacy that can’t be reached keeps nobody on the notice about notifications', async () => {
  pushStandIn.permission = 'denied';
  localNotificationsStandIn.settingsOpened = 0;
  await openNotifications();
  await screen.findByText(/You'll need to allow app notifications/);
  const SEEN = 'PATCH /customers/me/notificationModalSeen';
  pharmacy.next(SEEN, {offline: true});
  const okay = screen.getByText('Okay, got it!');
  fireEvent.press(okay);
  await waitFor(() => expect(pharmacy.received(SEEN)).toHaveLength(1));
  await waitFor(() => expect(okay).toBeEnabled());
  const answer = pharmacy.hold(SEEN);
  fireEvent.press(okay);
  await screen.findByTestId('orders-screen');
  expect(localNotificationsStandIn.settingsOpened).toBe(1);
  await act(async () => answer());
  await waitFor(() => expect(pharmacy.person('newcomer').customer?.notificationModalSeen).toBe(true));
});
