import Intercom, {IntercomEvents, Visibility} from '@intercom/intercom-react-native';
import {NativeEventEmitter, NativeModules, Platform} from 'react-native';
import type {LiveChat} from './liveChat';

/** Keeps the team's messages above the tab bar. */
const bottomPadding = Platform.OS === 'ios' ? 30 : 140;

export const liveChat: LiveChat = {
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
