import {getCustomTabsSupportingBrowsersAsync, openBrowserAsync, WebBrowserPresentationStyle} from 'expo-web-browser';
import {Platform} from 'react-native';
import type {InAppBrowser} from './inAppBrowser';
import {slidAway} from './slidAway';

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
      // One that is only full screen can be swiped away too, which an iPhone tells nobody.
      presentationStyle: WebBrowserPresentationStyle.OVER_FULL_SCREEN,
      enableBarCollapsing: false,
      readerMode: false,
      showTitle: false,
      enableDefaultShareMenuItem: false,
      showInRecents: true,
    });
    await slidAway();
  },
};
