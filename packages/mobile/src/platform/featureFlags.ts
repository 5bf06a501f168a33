import {onPharmacyEvent} from './pharmacyEvents';
import {settings} from './settings';

/** Whom the flag service decides for. */
export interface FlagUser {
  kind: 'user';
  key: string;
  anonymous: boolean;
  email?: string;
  firstName?: string;
  lastName?: string;
  name?: string;
  custom?: Record<string, string | boolean>;
}

export interface FlagEvent {
  eventName: string;
  data?: unknown;
  metricValue?: number;
}

/** The service that switches features on and off while the app runs. */
export interface FeatureFlagService {
  start(mobileKey: string, user: FlagUser): Promise<void>;
  isStarted(): boolean;
  identify(user: FlagUser): Promise<void>;
  allFlags(): Promise<Record<string, unknown>>;
  booleanFlag(key: string, fallback: boolean): Promise<boolean>;
  jsonFlag(key: string, fallback: unknown): Promise<unknown>;
  /** Calls the listener whenever any flag changes; an id holds one listener. */
  listen(id: string, listener: () => void): void;
  stopListening(id: string): void;
  /** Sends the event at once. */
  track(event: FlagEvent): void;
  close(): Promise<void>;
}

const listeners = new Map<string, () => void>();
let flags: Record<string, unknown> = {};
let isStarted = false;

export const featureFlagsStandIn = {
  user: undefined as FlagUser | undefined,
  events: [] as FlagEvent[],
  /** The service announces that flags have changed. */
  change(changed: Record<string, unknown>) {
    flags = changed;
    for (const listener of listeners.values()) listener();
  },
};

export const featureFlagService: FeatureFlagService = {
  async start(_mobileKey, user) {
    // The browser build opens without the pharmacy too, with every feature off.
    await featureFlagService.identify(user).catch(error => console.warn('No feature flags:', error.message));
    isStarted = true;
  },
  isStarted: () => isStarted,
  async identify(user) {
    featureFlagsStandIn.user = user;
    await fetchFlags();
  },
  allFlags: async () => flags,
  booleanFlag: async (key, fallback) => (typeof flags[key] === 'boolean' ? flags[key] : fallback),
  jsonFlag: async (key, fallback) => flags[key] ?? fallback,
  listen: (id, listener) => void listeners.set(id, listener),
  stopListening: id => void listeners.delete(id),
  track: event => void featureFlagsStandIn.events.push(event),
  async close() {
    isStarted = false;
  },
};

async function fetchFlags() {
  const answer = await fetch(new URL('/dev/flags', settings.apiBase));
  if (!answer.ok) throw new Error(`The pharmacy answered ${answer.status} for its flags`);
  flags = await answer.json();
}

onPharmacyEvent('flags', data => featureFlagsStandIn.change(JSON.parse(data)));
