import {
  getInitialNotification,
  getMessaging,
  getToken,
  isDeviceRegisteredForRemoteMessages,
  onMessage,
  onNotificationOpenedApp,
  type RemoteMessage,
  registerDeviceForRemoteMessages,
} from '@react-native-firebase/messaging';
import {getPermissionsAsync, requestPermissionsAsync} from 'expo-notifications';
import type {Push, PushMessage} from './push';

export const push: Push = {
  async permission() {
    const {granted, status} = await getPermissionsAsync();
    if (granted) return 'allowed';
    return status === 'undetermined' ? 'notAsked' : 'denied';
  },
  async askPermission() {
    await requestPermissionsAsync();
  },
  async register() {
    const messaging = getMessaging();
    if (!isDeviceRegisteredForRemoteMessages(messaging)) await registerDeviceForRemoteMessages(messaging);
  },
  token: () => getToken(getMessaging()),
  async messageThatStartedApp() {
    const message = await getInitialNotification(getMessaging());
    return message ? toPushMessage(message) : undefined;
  },
  onMessage: listener => onMessage(getMessaging(), message => listener(toPushMessage(message))),
  onOpened: listener => onNotificationOpenedApp(getMessaging(), message => listener(toPushMessage(message))),
};

function toPushMessage({notification, data = {}}: RemoteMessage): PushMessage {
  const texts = Object.entries(data).filter((entry): entry is [string, string] => typeof entry[1] === 'string');
  // A message sent without data arrives with an empty record.
  return {notification, data: texts.length > 0 ? Object.fromEntries(texts) : undefined};
}
