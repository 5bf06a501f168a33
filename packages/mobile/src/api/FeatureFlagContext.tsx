import {createContext, type PropsWithChildren, useCallback, useEffect, useMemo, useRef, useState} from 'react';
import type {FlagEvent} from '../platform/featureFlags';
import type {ActiveFlags} from './activeFlags';
import {type FlagPatient, featureFlagClient} from './featureFlagClient';
import {useProvided} from './useProvided';

interface FeatureFlagValue {
  activeFlags: ActiveFlags;
  /** Reads the flags of this patient, or without one those of everybody. */
  identifyPatient(patient?: FlagPatient): Promise<void>;
  trackEvent(event: FlagEvent): void;
}

export const FeatureFlagContext = createContext<FeatureFlagValue>({
  activeFlags: {},
  identifyPatient: async () => {},
  trackEvent: () => {},
});

const trackEvent = (event: FlagEvent) => featureFlagClient.trackEvent(event);

export function FeatureFlagProvider({children, initialFlags}: PropsWithChildren<{initialFlags?: ActiveFlags}>) {
  const [activeFlags, setActiveFlags] = useState<ActiveFlags>(initialFlags ?? {});

  useEffect(() => {
    featureFlagClient.listen((flags = {}) => setActiveFlags(flags));
    return () => {
      featureFlagClient.stopListening();
      featureFlagClient.close();
    };
  }, []);

  const identified = useRef(0);
  const identifyPatient = useCallback(async (patient?: FlagPatient) => {
    const turn = ++identified.current;
    await featureFlagClient.identifyPatient(patient);
    const flags = await featureFlagClient.fetchAllFlags();
    // Who has signed out by now leaves their flags to nobody.
    if (turn === identified.current) setActiveFlags(flags ?? {});
  }, []);

  const value = useMemo(() => ({activeFlags, identifyPatient, trackEvent}), [activeFlags, identifyPatient]);
  return <FeatureFlagContext value={value}>{children}</FeatureFlagContext>;
}

export const useFeatureFlags = () => useProvided(FeatureFlagContext, 'Feature Flag');
