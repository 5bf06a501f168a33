import Intercom, {IntercomEvents, Visibility} from '@intercom/intercom-react-native';
import {NativeEventEmitter, NativeModules, Platform} from 'react-native';
import type {LiveChat} from './liveChat';
import {settings} from './settings';

/** Keeps the team's messages above the tab bar. */
const bottomPadding = Platform.OS === 'ios' ? 30 : 140;

const service: LiveChat = {
  async logIn({userId, email, userHash}) {
    if (userHash) await Intercom.setUserHash(userHash);
    await Intercom.setBottomPadding(bottomPadding);
    await Intercom.loginUserWithUserAttributes({userId, email});
  },
  async logOut() {
    await Intercom.logout();
  },
  unreadCount: () => Intercom.getUnreadConversationCount(),
  onUnreadCountChange(listener) {
    const stopEvents = Intercom.bootstrapEventListeners();
    const subscription = new NativeEventEmitter(NativeModules.IntercomEventEmitter).addListener(
      IntercomEvents.IntercomUnreadCountDidChange,
      ({count}: {count: number}) => listener(count),
    );
    return () => {
      subscription.remove();
      stopEvents();
    };
  },
  async showMessages() {
    await Intercom.setInAppMessageVisibility(Visibility.VISIBLE);
  },
  async openComposer() {
    await Intercom.presentMessageComposer();
  },
};

const noService: LiveChat = {
  logIn: async () => undefined,
  logOut: async () => undefined,
  unreadCount: async () => 0,
  onUnreadCountChange: () => () => undefined,
  showMessages: async () => undefined,
  openComposer: async () => {
    throw new Error('This build has no live chat');
  },
};

export const liveChat = settings.liveChatAppId ? service : noService;
