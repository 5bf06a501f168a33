import {
  CommonActions,
  getActionFromState,
  getStateFromPath,
  type LinkingOptions,
  type NavigationContainerRef,
} from '@react-navigation/native';
import {links} from '../platform/links';
import {localNotifications} from '../platform/localNotifications';
import {push} from '../platform/push';
import {settings} from '../platform/settings';
import {getNavigationFromPath} from '../state/navigation/getNavigationFromPath';
import {goTo} from '../state/navigation/navigation';

type Routes = ReactNavigation.RootParamList;
type Handle = NavigationContainerRef<Routes>;
type OpenLink = (url: string) => void;
type AppLinks = Omit<LinkingOptions<Routes>, 'subscribe'> & {subscribe(openLink: OpenLink): () => void};

// The pharmacy's server may stand under the same address as its web app: the longer one is tried first.
const prefixes = [
  'kelvo://',
  `${settings.apiBase}auth/`,
  settings.webAppRoot,
  ...settings.otherLinkPrefixes.split(',').filter(Boolean),
];

/** Links that open the app, and taps on what the pharmacy sent: in the background, or shown by the app itself. */
function listen(onLink: OpenLink, onNotification: (url?: string) => void): () => void {
  const stops = [
    links.onLink(onLink),
    push.onOpened(({data}) => onNotification(data?.url)),
    localNotifications.onPress(({data}) => onNotification(data?.url)),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}

/** Until the signed-in screens show. Once somebody has signed in, `openLater` takes where a notification leads. */
export const linking = (handle: Handle, openLater?: (path: string) => void): AppLinks => {
  const showsLogin = () => handle.getRootState()?.routes.at(-1)?.name === 'Login';
  const changeLogin = (params: Routes['Login'] & object) => handle.dispatch(CommonActions.setParams(params));
  return {
    prefixes,
    config: {
      initialRouteName: 'Login',
      screens: {Login: 'login', WelcomeCarousel: 'register', MagicLinkHandler: 'callback'},
    },
    subscribe: openLink =>
      listen(
        url => {
          const [path] = url.split('?');
          if (showsLogin() && path.includes('login')) changeLogin(Object.fromEntries(new URL(url).searchParams));
          else openLink(url);
        },
        url => {
          if (!url) return;
          // The place opens after sign-in.
          if (openLater) openLater(url);
          else if (showsLogin()) changeLogin({url});
          else handle.dispatch(goTo('Login', {url}));
        },
      ),
  };
};

/** While signed in. */
export const authenticatedLinking = (handle: Handle): AppLinks => ({
  prefixes,
  config: {initialRouteName: 'Order', screens: {General: {screens: {MagicLinkHandler: 'callback'}}}},
  subscribe: openLink =>
    listen(openLink, url => {
      const place = url ? getNavigationFromPath(url) : undefined;
      handle.dispatch(goTo(...(place ?? ['Main', {screen: 'OrdersMain'}])));
    }),
});

/** Does in the browser what React Navigation does on phones, where alone it listens to links. */
export function subscribeInBrowser(handle: Handle, {prefixes, config, subscribe}: AppLinks): () => void {
  return subscribe(url => {
    const prefix = prefixes.find(prefix => url.startsWith(prefix));
    const state = prefix && getStateFromPath(url.slice(prefix.length), config);
    const action = state && getActionFromState(state, config);
    if (action) handle.dispatch(action);
  });
}
