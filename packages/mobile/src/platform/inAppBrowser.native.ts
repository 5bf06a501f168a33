import {getCustomTabsSupportingBrowsersAsync, openBrowserAsync, WebBrowserPresentationStyle} from 'expo-web-browser';
import {Platform} from 'react-native';
import type {InAppBrowser} from './inAppBrowser';

export const inAppBrowser: InAppBrowser = {
  async isAvailable() {
    return Platform.OS === 'ios' || (await getCustomTabsSupportingBrowsersAsync()).browserPackages.length > 0;
  },
  async open(url, colours) {
    await openBrowserAsync(url, {
      toolbarColor: colours.bar,
      secondaryToolbarColor: colours.secondaryBar,
      controlsColor: colours.controls,
      dismissButtonStyle: 'done',
      presentationStyle: WebBrowserPresentationStyle.FULL_SCREEN,
      enableBarCollapsing: false,
      readerMode: false,
      showTitle: false,
      enableDefaultShareMenuItem: false,
      showInRecents: true,
    });
  },
};
