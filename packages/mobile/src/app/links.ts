import {
  CommonActions,
  getActionFromState,
  getStateFromPath,
  type LinkingOptions,
  type NavigationContainerRef,
  StackActions,
} from '@react-navigation/native';
import {links} from '../platform/links';
import {localNotifications} from '../platform/localNotifications';
import {push} from '../platform/push';
import {settings} from '../platform/settings';
import {getNavigationFromPath} from '../state/navigation/getNavigationFromPath';
import {goTo, openOnceThere, type Place} from '../state/navigation/navigation';
import {linkPaths} from './linkPaths';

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

/** Whoever is signed in. */
interface SignedInPatient {
  /** They come back too late, and have been signed out by now. */
  isTimeUp(): boolean;
  /** Takes where a notification leads until their screens are there. */
  openLater(path: string): void;
  /** Takes it until they have signed in again. */
  openAfterReturn(path: string): void;
}

/**
 * Links that open the app, and taps on what the pharmacy sent: in the background, or shown by the app itself. A phone
 * tells of them before it says that the app is in front again: they may come too late for the patient who was signed in.
 */
function listen(onLink: OpenLink, onNotification: (url?: string) => void, patient?: SignedInPatient): () => void {
  const followLink = (url: string) => (patient?.isTimeUp() ? openSignedOut(url) : onLink(url));
  const followNotification = (url?: string) => {
    if (!patient?.isTimeUp()) onNotification(url);
    else if (url) patient.openAfterReturn(url);
  };
  const stops = [
    links.onLink(followLink),
    push.onOpened(({data}) => followNotification(data?.url)),
    localNotifications.onPress(({data}) => followNotification(data?.url)),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}

const signedOutScreens: AppLinks['config'] = {initialRouteName: 'Login', screens: linkPaths};

/** The patient has just been signed out: these screens aren't there yet. */
function openSignedOut(url: string) {
  const route = readLink(url, signedOutScreens)?.routes.at(-1);
  if (route) openOnceThere(...([route.name, route.params] as Place));
}

/** Until the signed-in screens show, also while those of a patient load. */
export const linking = (handle: Handle, patient?: SignedInPatient): AppLinks => {
  const showsLogin = () => handle.getRootState()?.routes.at(-1)?.name === 'Login';
  const changeLogin = (params: Routes['Login'] & object) => handle.dispatch(CommonActions.setParams(params));
  return {
    prefixes,
    config: signedOutScreens,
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
          if (patient) patient.openLater(url);
          else if (showsLogin()) changeLogin({url});
          else handle.dispatch(goTo('Login', {url}));
        },
        patient,
      ),
  };
};

/** While signed in. */
export const authenticatedLinking = (handle: Handle, patient?: SignedInPatient): AppLinks => ({
  prefixes,
  config: {initialRouteName: 'Order', screens: {General: {screens: {MagicLinkHandler: linkPaths.MagicLinkHandler}}}},
  subscribe: openLink =>
    listen(
      openLink,
      url => {
        const place = url ? getNavigationFromPath(url) : undefined;
        // A prompt after sign-in stands alone. The tabs take its place, for back to lead there and then out of the app.
        const hasTabs = handle.getRootState()?.routes.some(({name}) => name === 'Main');
        if (!hasTabs) handle.dispatch(StackActions.replace('Main'));
        handle.dispatch(goTo(...(place ?? ['Main', {screen: 'OrdersMain'}])));
      },
      patient,
    ),
});

function readLink(url: string, config: AppLinks['config']) {
  const prefix = prefixes.find(prefix => url.startsWith(prefix));
  return prefix ? getStateFromPath(url.slice(prefix.length), config) : undefined;
}

/** Does in the browser what React Navigation does on phones, where alone it listens to links. */
export function subscribeInBrowser(handle: Handle, {config, subscribe}: AppLinks): () => void {
  return subscribe(url => {
    const state = readLink(url, config);
    const action = state && getActionFromState(state, config);
    if (action) handle.dispatch(action);
  });
}
