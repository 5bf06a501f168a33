import {createContext, type PropsWithChildren, useContext, useMemo} from 'react';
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

export function useProfile(): ProfileValue {
  const found = useContext(ProfileContext);
  if (!found) throw new Error('Profile context not initialised at root');
  return found;
}
