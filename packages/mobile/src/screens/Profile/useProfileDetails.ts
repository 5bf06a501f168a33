import {useCallback, useEffect} from 'react';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {useProfile} from '../../state/profile/ProfileContext';
import {ProfileReducerActionType} from '../../state/profile/profileReducer';
import {useUsers} from '../../state/user/UserContext';

/** The patient's GP practice, and why patients leave the pharmacy. */
export function useProfileDetails() {
  const {gp: practices, customers} = useStores();
  const {profileState, dispatchProfile} = useProfile();
  const {customer} = useUsers().userState;
  const {gp, nominationDeactivationReasons} = profileState;

  // The practice may have changed with anything else in the record.
  useEffect(() => {
    if (!customer?.gp) return;
    practices
      .get(customer.gp)
      .then(gp => gp && dispatchProfile({type: ProfileReducerActionType.setData, payload: {gp}}))
      .catch(error => logFailure('Failed to load the GP practice', error));
  }, [customer, practices, dispatchProfile]);

  const getNominationRemovalReasons = useCallback(
    () =>
      customers
        .getDeactivationReasons()
        .then(reasons =>
          dispatchProfile({
            type: ProfileReducerActionType.setNominationDeactivationReasons,
            payload: {nominationDeactivationReasons: reasons},
          }),
        )
        .catch(error => logFailure('Failed to load the reasons for removing a nomination', error)),
    [customers, dispatchProfile],
  );

  const needsReasons = gp !== undefined && nominationDeactivationReasons === undefined;
  useEffect(() => {
    if (needsReasons) getNominationRemovalReasons();
  }, [needsReasons, getNominationRemovalReasons]);

  return {gp, nominationDeactivationReasons, getNominationRemovalReasons};
}
