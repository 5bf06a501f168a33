import {AutoEnvAttributes, BasicLogger, ReactNativeLDClient} from '@launchdarkly/react-native-client-sdk';
import type {FeatureFlagService} from './featureFlags';

/** Absent in a build without a key: every flag is then off. */
let client: ReactNativeLDClient | undefined;
let isStarted = false;
const listeners = new Map<string, () => void>();

export const featureFlagService: FeatureFlagService = {
  async start(mobileKey, user) {
    if (!mobileKey) return;
    // Its own log would hold the patient's name and e-mail address.
    client = new ReactNativeLDClient(mobileKey, AutoEnvAttributes.Enabled, {logger: new BasicLogger({level: 'none'})});
    client.on('error', (_user, error: Error) => console.error('The feature-flag service failed:', error.message));
    // The app opens without an answer too, with the flags of last time; those of today then arrive as a change.
    const {status} = await client.identifyResult(user);
    if (status !== 'completed') console.warn('No answer from the feature-flag service:', status);
    isStarted = true;
  },
  isStarted: () => isStarted,
  async identify(user) {
    await client?.identify(user);
  },
  allFlags: async () => client?.allFlags() ?? {},
  booleanFlag: async (key, fallback) => client?.boolVariation(key, fallback) ?? fallback,
  jsonFlag: async (key, fallback) => client?.jsonVariation(key, fallback) ?? fallback,
  listen(id, listener) {
    featureFlagService.stopListening(id);
    listeners.set(id, listener);
    client?.on('change', listener);
  },
  stopListening(id) {
    const listener = listeners.get(id);
    if (listener) client?.off('change', listener);
    listeners.delete(id);
  },
  track({eventName, data, metricValue}) {
    client?.track(eventName, data, metricValue);
    client?.flush();
  },
  async close() {
    isStarted = false;
    await client?.close();
  },
};
