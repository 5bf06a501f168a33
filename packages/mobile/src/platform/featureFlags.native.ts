import {AutoEnvAttributes, BasicLogger, ReactNativeLDClient} from '@launchdarkly/react-native-client-sdk';
import type {FeatureFlagService} from './featureFlags';

let client: ReactNativeLDClient | undefined;
let isStarted = false;
const listeners = new Map<string, () => void>();

function running() {
  if (!client) throw new Error('The feature-flag service has not been started');
  return client;
}

export const featureFlagService: FeatureFlagService = {
  async start(mobileKey, user) {
    // Its own log would hold the patient's name and e-mail address.
    client = new ReactNativeLDClient(mobileKey, AutoEnvAttributes.Enabled, {logger: new BasicLogger({level: 'none'})});
    client.on('error', (_user, error: Error) => console.error('The feature-flag service failed:', error.message));
    await client.identify(user);
    isStarted = true;
  },
  isStarted: () => isStarted,
  identify: user => running().identify(user),
  allFlags: async () => running().allFlags(),
  booleanFlag: async (key, fallback) => running().boolVariation(key, fallback),
  jsonFlag: async (key, fallback) => running().jsonVariation(key, fallback),
  listen(id, listener) {
    featureFlagService.stopListening(id);
    listeners.set(id, listener);
    running().on('change', listener);
  },
  stopListening(id) {
    const listener = listeners.get(id);
    if (listener) client?.off('change', listener);
    listeners.delete(id);
  },
  track({eventName, data, metricValue}) {
    running().track(eventName, data, metricValue);
    running().flush();
  },
  async close() {
    isStarted = false;
    await client?.close();
  },
};
