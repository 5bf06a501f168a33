import {useEffect} from 'react';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {useProfile} from '../../state/profile/ProfileContext';
import {ProfileReducerActionType} from '../../state/profile/profileReducer';
import {useUsers} from '../../state/user/UserContext';
import {useNominationReasons} from './useNominationReasons';

/** Loads what the screens behind the account's rows show: the patient's GP practice, and why patients leave. */
export function useProfileDetails() {
  const {gp: practices} = useStores();
  const {profileState, dispatchProfile} = useProfile();
  const {customer} = useUsers().userState;
  const {reasons, getNominationRemovalReasons} = useNominationReasons();

  // The practice may have changed with anything else in the record.
  useEffect(() => {
    if (!customer?.gp) return;
    practices
      .get(customer.gp)
      .then(gp => gp && dispatchProfile({type: ProfileReducerActionType.setData, payload: {gp}}))
      .catch(error => logFailure('Failed to load the GP practice', error));
  }, [customer, practices, dispatchProfile]);

  const needsReasons = profileState.gp !== undefined && reasons === undefined;
  useEffect(() => {
    if (needsReasons) getNominationRemovalReasons();
  }, [needsReasons, getNominationRemovalReasons]);
}
