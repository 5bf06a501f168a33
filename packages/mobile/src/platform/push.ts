import {device} from './device';
import {onPharmacyEvent} from './pharmacyEvents';
import {phoneScreen} from './phoneScreen';

export interface PushMessage {
  notification?: {title?: string; body?: string; android?: {channelId?: string}};
  data?: Record<string, string>;
}

export type PushPermission = 'notAsked' | 'denied' | 'allowed';

type Stop = () => void;

/** Messages that the pharmacy sends to this device. */
export interface Push {
  permission(): Promise<PushPermission>;
  /** Asks the patient where the phone still allows asking. */
  askPermission(): Promise<void>;
  /** Makes the device reachable; does nothing when it is already. */
  register(): Promise<void>;
  /** The address under which the pharmacy's server reaches this device. */
  token(): Promise<string>;
  /** The message whose tap started the app. */
  messageThatStartedApp(): Promise<PushMessage | undefined>;
  /** A message that arrives while the app is in front: the phone doesn't show it by itself. */
  onMessage(listener: (message: PushMessage) => void): Stop;
  /** A message whose tap brought the app back to the front. */
  onOpened(listener: (message: PushMessage) => void): Stop;
}

const messageListeners = new Set<(message: PushMessage) => void>();
const openedListeners = new Set<(message: PushMessage) => void>();

export const pushStandIn = {
  permission: 'allowed' as PushPermission,
  /** In the browser, "/?notification=/order/1" stands for the tap on a message that led to that place. */
  messageThatStartedApp: fromAddress(),
  /** A message reaches the device: the app when it is in front, else the phone's own notifications. */
  deliver(message: PushMessage, isInFront = true) {
    if (isInFront) for (const listener of messageListeners) listener(message);
    else if (message.notification) phoneScreen.notify(message.notification, () => pushStandIn.open(message));
  },
  open(message: PushMessage) {
    for (const listener of openedListeners) listener(message);
  },
};

export const push: Push = {
  permission: async () => pushStandIn.permission,
  async askPermission() {
    if (pushStandIn.permission === 'notAsked') pushStandIn.permission = 'allowed';
  },
  register: async () => undefined,
  token: async () => `push-${await device.uniqueId()}`,
  messageThatStartedApp: async () => pushStandIn.messageThatStartedApp,
  onMessage(listener) {
    messageListeners.add(listener);
    return () => messageListeners.delete(listener);
  },
  onOpened(listener) {
    openedListeners.add(listener);
    return () => openedListeners.delete(listener);
  },
};

function fromAddress(): PushMessage | undefined {
  const url = typeof document !== 'undefined' && new URLSearchParams(window.location.search).get('notification');
  return url ? {data: {url}} : undefined;
}

onPharmacyEvent('push', data => pushStandIn.deliver(JSON.parse(data), document.visibilityState === 'visible'));
