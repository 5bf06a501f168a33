import {mapNotificationCategoryToPushChannelName, NotificationCategory} from '@kelvo/model';
import type {ActiveFlags} from '../api/activeFlags';
import {featureFlagClient} from '../api/featureFlagClient';
import {logFailure} from '../api/logFailure';
import {device} from '../platform/device';
import {googlePay} from '../platform/googlePay';
import {localNotifications} from '../platform/localNotifications';
import {push} from '../platform/push';
import type {LoginRouteParams} from '../screens/SignIn/routes';
import {asyncStorageGetData, asyncStorageStoreData} from '../state/storage/asyncStorage';
import {readLastLogin} from '../state/user/lastLoginRecord';
import type {UserState} from '../state/user/userReducer';
import {loadFirstScreen} from './firstScreens';

export interface AppBootstrapResult {
  user: UserState;
  initialScreen?: 'Login' | 'Landing';
  /** The place to which the notification leads that started the app. */
  loginParams?: LoginRouteParams;
  featureFlags?: ActiveFlags;
}

/** What must be known and set up before the first screen can be chosen. */
export async function onAppBootstrap(): Promise<AppBootstrapResult> {
  const lastLoginDetails = await readLastLogin();
  const firstScreen = await fetchInitialScreen();
  const isScreenLoaded = loadFirstScreen(firstScreen.initialScreen ?? 'Login').catch(error =>
    logFailure('Could not load the first screen', error),
  );
  await checkPushPermissions();
  if (device.platform === 'android') googlePay.switchToProduction();
  await featureFlagClient.configure();
  const featureFlags = await featureFlagClient.fetchAllFlags();
  createPushNotificationChannels();
  await isScreenLoaded;
  return {user: {authorized: false, lastLoginDetails}, ...firstScreen, featureFlags};
}

async function fetchInitialScreen(): Promise<Pick<AppBootstrapResult, 'initialScreen' | 'loginParams'>> {
  try {
    const url = (await push.messageThatStartedApp())?.data?.url;
    if (url) return {initialScreen: 'Login', loginParams: {url}};
    if (await asyncStorageGetData('seenLandingScreen')) return {};
    await asyncStorageStoreData({key: 'seenLandingScreen', value: 'true'});
    return {initialScreen: 'Landing'};
  } catch (error) {
    logFailure('Could not read the notification that started the app', error);
    return {};
  }
}

async function checkPushPermissions(): Promise<void> {
  // Android itself decides whether the patient is asked again.
  if (device.platform === 'ios' && (await push.permission()) !== 'notAsked') return;
  await push.askPermission().catch(error => logFailure('Could not ask to show notifications', error));
}

const channels = Object.values(NotificationCategory).flatMap(id => {
  const name = mapNotificationCategoryToPushChannelName[id];
  return name ? [{id, name}] : [];
});

function createPushNotificationChannels(): void {
  localNotifications
    .createChannels(channels)
    .catch(error => logFailure('Could not create the notification channels', error));
}
