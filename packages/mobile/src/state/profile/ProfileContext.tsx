import {createContext, type PropsWithChildren, useMemo} from 'react';
import {useProvided} from '../../api/useProvided';
import {useSessionReducer} from '../session/session';
import {emptyProfile, type ProfileAction, type ProfileState, profileReducer} from './profileReducer';

interface ProfileValue {
  profileState: ProfileState;
  dispatchProfile(action: ProfileAction): void;
}

export const ProfileContext = createContext<ProfileValue>({
  profileState: emptyProfile,
  dispatchProfile() {},
});

export function ProfileProvider({children, initialValue}: PropsWithChildren<{initialValue?: ProfileState}>) {
  const [profileState, dispatchProfile] = useSessionReducer(profileReducer, emptyProfile, initialValue);
  const value = useMemo(() => ({profileState, dispatchProfile}), [profileState, dispatchProfile]);
  return <ProfileContext value={value}>{children}</ProfileContext>;
}

export const useProfile = () => useProvided(ProfileContext, 'Profile');
