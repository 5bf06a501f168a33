import {useCallback} from 'react';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {useProfile} from '../../state/profile/ProfileContext';
import {ProfileReducerActionType} from '../../state/profile/profileReducer';

/** Why patients leave the pharmacy. Absent until loaded. */
export function useNominationReasons() {
  const {customers} = useStores();
  const {profileState, dispatchProfile} = useProfile();

  const getNominationRemovalReasons = useCallback(async () => {
    try {
      const nominationDeactivationReasons = await customers.getDeactivationReasons();
      dispatchProfile({
        type: ProfileReducerActionType.setNominationDeactivationReasons,
        payload: {nominationDeactivationReasons},
      });
    } catch (error) {
      logFailure('Failed to load the reasons for removing a nomination', error);
    }
  }, [customers, dispatchProfile]);

  return {reasons: profileState.nominationDeactivationReasons, getNominationRemovalReasons};
}
