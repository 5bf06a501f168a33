import {useCallback} from 'react';
import {useStores} from '../../api/StoresContext';
import {AsyncCallStatus, useAsync} from '../async/useAsync';
import {useUsers} from '../user/UserContext';
import {useProfile} from './ProfileContext';
import {ProfileReducerActionType} from './profileReducer';

/** The patient's GP practice. It is there since they signed in, unless the pharmacy didn't answer then. */
export function usePractice() {
  const {gp: practices} = useStores();
  const {profileState, dispatchProfile} = useProfile();
  const id = useUsers().userState.customer?.gp;
  const {gp} = profileState;

  const load = useCallback(async () => {
    if (id) dispatchProfile({type: ProfileReducerActionType.setData, payload: {gp: await practices.get(id)}});
  }, [id, practices, dispatchProfile]);
  const isMissing = Boolean(id) && !gp;
  const {status, execute} = useAsync(load, isMissing);

  // An answer without a practice has failed too.
  const hasFailed = isMissing && (status === AsyncCallStatus.error || status === AsyncCallStatus.success);
  return {gp, isLoading: isMissing && !hasFailed, tryAgain: hasFailed && (() => void execute())};
}
