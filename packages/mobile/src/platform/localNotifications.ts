import {phoneScreen} from './phoneScreen';

export interface LocalNotification {
  title?: string;
  body?: string;
  /** One of the channels made at start-up; Android only. */
  channelId?: string;
  /** Android only. */
  accentColour?: string;
  data?: Record<string, string>;
}

/** Notifications that the app itself puts on the phone. */
export interface LocalNotifications {
  /** The groups of notifications that a patient can switch off one by one; Android only. */
  createChannels(channels: {id: string; name: string}[]): Promise<void>;
  show(notification: LocalNotification): Promise<void>;
  onPress(listener: (notification: LocalNotification) => void): () => void;
  /** Opens the phone's notification settings of this app. */
  openSettings(): Promise<void>;
}

const pressListeners = new Set<(notification: LocalNotification) => void>();

export const localNotificationsStandIn = {
  channels: [] as {id: string; name: string}[],
  settingsOpened: 0,
};

export const localNotifications: LocalNotifications = {
  async createChannels(channels) {
    localNotificationsStandIn.channels = channels;
  },
  async show(notification) {
    phoneScreen.notify(notification, () => {
      for (const listener of pressListeners) listener(notification);
    });
  },
  onPress(listener) {
    pressListeners.add(listener);
    return () => pressListeners.delete(listener);
  },
  async openSettings() {
    localNotificationsStandIn.settingsOpened += 1;
  },
};
