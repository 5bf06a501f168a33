import AsyncStorage from '@react-native-async-storage/async-storage';
import type {DeviceStorage} from './storage';

export const storage: DeviceStorage = {
  get: async key => (await AsyncStorage.getItem(key)) ?? undefined,
  set: (key, text) => AsyncStorage.setItem(key, text),
  remove: key => AsyncStorage.removeItem(key),
};
