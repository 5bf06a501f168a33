import {Platform} from 'react-native';
import {randomUuid} from './randomUuid';
import {settings} from './settings';
import {storage} from './storage';

export interface Device {
  /** The browser passes for an Android phone unless told. */
  readonly platform: 'android' | 'ios';
  readonly appVersion: string;
  /** Stays the same as long as the app is installed. */
  uniqueId(): Promise<string>;
}

const idKey = 'deviceId';

export const deviceStandIn = {
  /** What a test passes for. In the browser, "/?phone=ios" stands for an iPhone. */
  platform: fromAddress(),
};

export const device: Device = {
  get platform() {
    return deviceStandIn.platform ?? (Platform.OS === 'ios' ? 'ios' : 'android');
  },
  appVersion: settings.appVersion,
  async uniqueId() {
    const known = await storage.get(idKey);
    if (known) return known;
    const id = randomUuid();
    await storage.set(idKey, id);
    return id;
  },
};

function fromAddress(): Device['platform'] | undefined {
  const phone = typeof document !== 'undefined' && new URLSearchParams(window.location.search).get('phone');
  return phone === 'ios' ? phone : undefined;
}
