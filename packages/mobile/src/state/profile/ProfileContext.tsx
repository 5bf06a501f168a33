import type {GeneralPractice} from '@kelvo/model';
import {createContext, type PropsWithChildren, useEffect, useMemo} from 'react';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {useProvided} from '../../api/useProvided';
import {useSessionReducer} from '../session/session';
import {useUsers} from '../user/UserContext';
import {
  emptyProfile,
  type ProfileAction,
  ProfileReducerActionType,
  type ProfileState,
  profileReducer,
} from './profileReducer';

interface ProfileValue {
  profileState: ProfileState;
  dispatchProfile(action: ProfileAction): void;
}

export const ProfileContext = createContext<ProfileValue>({
  profileState: emptyProfile,
  dispatchProfile() {},
});

/** The record may come to name another GP practice, which the pharmacy has detected or the patient has told. */
function usePracticeOfRecord({gp}: ProfileState, dispatchProfile: ProfileValue['dispatchProfile']) {
  const {gp: practices} = useStores();
  const id = useUsers().userState.customer?.gp;
  const isHeld = gp?.id === id;
  useEffect(() => {
    if (!id || isHeld) return;
    let isLeft = false;
    const hold = (gp?: GeneralPractice) => dispatchProfile({type: ProfileReducerActionType.setData, payload: {gp}});
    hold(undefined);
    practices
      .get(id)
      .then(gp => gp && !isLeft && hold(gp))
      .catch(error => logFailure('Failed to load the GP practice', error));
    return () => {
      isLeft = true;
    };
  }, [id, isHeld, practices, dispatchProfile]);
}

export function ProfileProvider({children, initialValue}: PropsWithChildren<{initialValue?: ProfileState}>) {
  const [profileState, dispatchProfile] = useSessionReducer(profileReducer, emptyProfile, initialValue);
  usePracticeOfRecord(profileState, dispatchProfile);
  const value = useMemo(() => ({profileState, dispatchProfile}), [profileState, dispatchProfile]);
  return <ProfileContext value={value}>{children}</ProfileContext>;
}

export const useProfile = () => useProvided(ProfileContext, 'Profile');
