import {Linking} from 'react-native';
import {dialable} from './dialable';
import type {Links} from './links';

export const links: Links = {
  canOpen: url => Linking.canOpenURL(dialable(url)),
  async open(url) {
    await Linking.openURL(dialable(url));
  },
  linkThatStartedApp: async () => (await Linking.getInitialURL()) ?? undefined,
  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({url}) => listener(url));
    return () => subscription.remove();
  },
};
