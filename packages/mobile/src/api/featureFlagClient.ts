import type {FeatureFlags} from '@kelvo/feature-flags';
import {type Customer, isCustomerNhsPatientOnlyWithoutNhsLogin} from '@kelvo/model';
import {device} from '../platform/device';
import {type FeatureFlagService, type FlagEvent, type FlagUser, featureFlagService} from '../platform/featureFlags';
import {settings} from '../platform/settings';
import {type ActiveFlags, knownFlagValueTypes} from './activeFlags';
import {logFailure} from './logFailure';

/** A patient, by their id alone while they have no record yet. */
export type FlagPatient = string | Customer;

const ALL_FLAGS_LISTENER = 'LD-ALL-FLAGS_LISTENER-ID';

const custom = {appVersion: device.appVersion, platform: device.platform};

function toFlagUser(patient?: FlagPatient): FlagUser {
  if (!patient) return {kind: 'user', key: 'rn-anonymous', anonymous: true, custom};
  if (typeof patient === 'string') return {kind: 'user', key: patient, anonymous: false, custom};
  const isNhsLogin = Boolean(patient.isNhsLoginVerified);
  return {
    kind: 'user',
    key: patient.id,
    anonymous: false,
    email: patient.email,
    firstName: patient.givenNames,
    lastName: patient.familyNames,
    name: patient.combinedNames,
    custom: {
      ...custom,
      isCustomerNhsPatientOnlyWithoutNhsLogin: isCustomerNhsPatientOnlyWithoutNhsLogin(
        patient.healthcareProviders ?? [],
        isNhsLogin,
      ),
      isNhsLogin,
    },
  };
}

/** Asks the flag service which features are on for the current user. */
export class Client {
  readonly client = featureFlagService;

  mapFlagsToTypes(allFlags: Record<string, unknown>): ActiveFlags {
    const known: readonly string[] = knownFlagValueTypes;
    return Object.fromEntries([
      ...Object.entries(allFlags).filter(([key]) => !known.includes(key)),
      ...known.map(key => [key, allFlags[key]]),
    ]);
  }

  configure(): Promise<void> {
    return this.client.start(settings.featureFlagKey, toFlagUser());
  }

  /** Never fails. Without a patient the user is anonymous. */
  async identifyPatient(patient?: FlagPatient): Promise<void> {
    const user = toFlagUser(patient);
    try {
      await this.client.identify(user);
    } catch (error) {
      logFailure(`Failed to identify patient with LD: ${user.key}`, error);
    }
  }

  isFeatureEnabled(key: FeatureFlags): Promise<boolean> {
    return this.client.booleanFlag(key, false);
  }

  getFeatureJson(key: FeatureFlags): Promise<unknown> {
    return getFeatureFlagJsonValue(key, this.client);
  }

  /** Tells the listener all flags whenever one has changed; nothing when they couldn't be read. */
  async listen(listener: (flags: ActiveFlags | undefined) => void): Promise<void> {
    if (!this.client.isStarted()) return;
    this.client.listen(ALL_FLAGS_LISTENER, async () => listener(await this.fetchAllFlags()));
  }

  async close(): Promise<void> {
    if (this.client.isStarted()) await this.client.close();
  }

  stopListening(): void {
    this.client.stopListening(ALL_FLAGS_LISTENER);
  }

  /** Never fails: nothing depends on an event. */
  trackEvent(event: FlagEvent): void {
    try {
      this.client.track(event);
    } catch (error) {
      logFailure('Could not send an event', error);
    }
  }

  /** Never fails: gives nothing when the flags couldn't be read. */
  async fetchAllFlags(): Promise<ActiveFlags | undefined> {
    try {
      return this.mapFlagsToTypes(await this.client.allFlags());
    } catch (error) {
      logFailure('Could not fetch all LD flags', error);
      return undefined;
    }
  }
}

/** Nothing for an empty value. */
export async function getFeatureFlagJsonValue(key: FeatureFlags, client: FeatureFlagService): Promise<unknown> {
  const value = await client.jsonFlag(key, {});
  return Object.keys(Object(value)).length > 0 ? value : undefined;
}

export const featureFlagClient = new Client();
