import {localNotifications} from '../platform/localNotifications';
import type {PushMessage} from '../platform/push';

/** While the app is in front a phone leaves it to the app to show what the pharmacy sends. */
export async function onPushNotificationMessageReceived({notification, data}: PushMessage): Promise<void> {
  if (!notification) throw new Error('Notification message is undefined');
  const {title, body, android} = notification;
  const shown = {title, body, channelId: android?.channelId};
  if (!data) await localNotifications.show(shown);
  else if (data.type) await localNotifications.show({...shown, accentColour: '#64C2CB', data});
}
