import {applicationId} from 'expo-application';
import {
  AndroidImportance,
  addNotificationResponseReceivedListener,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import {Linking, Platform} from 'react-native';
import type {LocalNotification, LocalNotifications} from './localNotifications';
import {randomUuid} from './randomUuid';

const ownPrefix = 'local-';
const isOwn = ({identifier}: {identifier: string}) => identifier.startsWith(ownPrefix);

// Push messages pass through here too, but `push` hands them to the app, which shows each once.
setNotificationHandler({
  handleNotification: async ({request}) => {
    const isShown = isOwn(request);
    return {shouldShowBanner: isShown, shouldShowList: isShown, shouldPlaySound: isShown, shouldSetBadge: false};
  },
});

export const localNotifications: LocalNotifications = {
  async createChannels(channels) {
    for (const {id, name} of channels) {
      await setNotificationChannelAsync(id, {name, importance: AndroidImportance.DEFAULT});
    }
  },
  async show({title, body, channelId, accentColour, data}) {
    await scheduleNotificationAsync({
      identifier: `${ownPrefix}${randomUuid()}`,
      content: {title, body, color: accentColour, data},
      trigger: channelId && Platform.OS === 'android' ? {channelId} : null,
    });
  },
  onPress(listener) {
    const subscription = addNotificationResponseReceivedListener(({notification: {request}}) => {
      if (!isOwn(request)) return;
      const {title, body, data} = request.content;
      listener({title: title ?? undefined, body: body ?? undefined, data: data as LocalNotification['data']});
    });
    return () => subscription.remove();
  },
  openSettings: () =>
    Platform.OS === 'android' && applicationId
      ? Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
          {key: 'android.provider.extra.APP_PACKAGE', value: applicationId},
        ])
      : Linking.openSettings(),
};
