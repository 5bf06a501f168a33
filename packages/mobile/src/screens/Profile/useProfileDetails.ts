import {useEffect} from 'react';
import {useProfile} from '../../state/profile/ProfileContext';
import {useNominationReasons} from './useNominationReasons';

/** Loads what a screen behind the account's rows shows: why patients leave. */
export function useProfileDetails() {
  const {gp} = useProfile().profileState;
  const {reasons, getNominationRemovalReasons} = useNominationReasons();

  const needsReasons = gp !== undefined && reasons === undefined;
  useEffect(() => {
    if (needsReasons) getNominationRemovalReasons();
  }, [needsReasons, getNominationRemovalReasons]);
}
