import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {press, turnOn} from '../../../testing/hand';
import {openScreen} from '../../../testing/openScreen';
import {pharmacy} from '../../../testing/pharmacy';
import {appNavigation} from '../../state/navigation/navigation';

const CHANGE = 'PATCH /notification-config/me';

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());

test('a choice that the pharmacy refuses stays as it was flipped; the list then tells what holds', async () => {
  pharmacy.next('GET /notification-config/me/config', {status: 500});
  await openScreen('newcomer', 'More', {screen: 'NotificationSettings'});
  fireEvent.press(await screen.findByText('Try again'));
  await press('order-status-updates-row');
  pharmacy.next(CHANGE, {status: 500});
  await turnOn('com-pref-email-toggle', false);
  await waitFor(() => expect(pharmacy.received(CHANGE)).toHaveLength(1));
  expect(screen.getByTestId('com-pref-email-toggle').props.value).toBe(false);
  act(() => appNavigation.goBack());
  expect(await screen.findByTestId('order-status-updates-row-subtitle')).toHaveTextContent('Email, Push');
  // Whoever takes nothing regularly is reminded of nothing.
  expect(screen.queryByTestId('medication-reminders-row')).toBeNull();

  await press('order-status-updates-row');
  await turnOn('com-pref-email-toggle', false);
  await turnOn('com-pref-sms-toggle');
  await waitFor(() => expect(pharmacy.received(CHANGE)).toHaveLength(3));
  expect(pharmacy.received(CHANGE).map(({body}) => body)).toMatchObject([
    {attributes: {selectedNotificationChannels: ['PUSH']}},
    {attributes: {selectedNotificationChannels: ['PUSH']}},
    {attributes: {selectedNotificationChannels: ['SMS', 'PUSH']}},
  ]);
});

test('of quick changes the last holds, those between are not sent, and the list waits for no more', async () => {
  await openScreen('regular', 'More', {screen: 'NotificationSettings'});
  await press('order-status-updates-row');
  const answer = pharmacy.hold(CHANGE);
  for (const isOn of [false, true, false, true]) await turnOn('com-pref-email-toggle', isOn);
  act(() => appNavigation.goBack());
  const {length} = pharmacy.received('GET /notification-config/me/config');
  await act(async () => answer());
  expect(await screen.findByTestId('order-status-updates-row-subtitle')).toHaveTextContent(/^Email/);
  expect(pharmacy.received(CHANGE)).toHaveLength(2);
  expect(pharmacy.received('GET /notification-config/me/config')).toHaveLength(length + 1);
});

test('who has no choice yet sends none', async () => {
  pharmacy.person('regular').notificationPreferences = [];
  await openScreen('regular', 'More', {screen: 'NotificationSettings'});
  await press('delivery-status-row');
  expect(screen.getByText(/^SMS notifications/)).toBeVisible();
  await turnOn('com-pref-email-toggle');
  expect(screen.getByTestId('com-pref-email-toggle').props.value).toBe(true);
  act(() => appNavigation.goBack());
  await screen.findByTestId('delivery-status-row');
  expect(pharmacy.received(CHANGE)).toEqual([]);
});
