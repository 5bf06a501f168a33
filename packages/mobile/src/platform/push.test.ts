import {localNotifications} from './localNotifications';
import {phoneScreen} from './phoneScreen';
import {type PushMessage, push, pushStandIn} from './push';

const message: PushMessage = {
  notification: {title: 'Your order is on its way', body: 'Today, 14:00 to 15:00'},
  data: {type: 'order', url: '/order/8f2c/track'},
};

test('a push message reaches the app in front, and a listener that stopped no more', () => {
  const received: PushMessage[] = [];
  const stop = push.onMessage(given => received.push(given));
  pushStandIn.deliver(message);
  stop();
  pushStandIn.deliver(message);
  expect(received).toEqual([message]);
});

test('a push message for an app in the background waits on the phone until it is pressed', () => {
  const opened: PushMessage[] = [];
  push.onMessage(() => {
    throw new Error('The phone shows it, not the app');
  });
  push.onOpened(given => opened.push(given));
  pushStandIn.deliver(message, false);
  expect(phoneScreen.words()).toEqual(['Your order is on its way\nToday, 14:00 to 15:00']);
  expect(opened).toEqual([]);

  phoneScreen.press('Open');
  expect(opened).toEqual([message]);
  expect(phoneScreen.words()).toEqual([]);
});

test('a pressed notification of the app comes back with its data; a dismissed one does not', async () => {
  const pressed: unknown[] = [];
  localNotifications.onPress(({data}) => pressed.push(data));
  await localNotifications.show({title: 'First', data: {url: '/order/1'}});
  await localNotifications.show({title: 'Second', data: {url: '/order/2'}});
  phoneScreen.press('Dismiss');
  phoneScreen.press('Open');
  expect(pressed).toEqual([{url: '/order/1'}]);
});
