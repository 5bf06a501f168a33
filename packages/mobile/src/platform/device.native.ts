import {getAndroidId, getIosIdForVendorAsync, nativeApplicationVersion} from 'expo-application';
import {Platform} from 'react-native';
import type {Device} from './device';
import {settings} from './settings';

export const device: Device = {
  platform: Platform.OS === 'ios' ? 'ios' : 'android',
  appVersion: nativeApplicationVersion ?? settings.appVersion,
  async uniqueId() {
    if (Platform.OS === 'android') return getAndroidId();
    const id = await getIosIdForVendorAsync();
    // iOS has none between a restart and the first unlocking.
    if (!id) throw new Error('The device has no id yet');
    return id;
  },
};
