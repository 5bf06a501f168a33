import {createContext, type PropsWithChildren, useLayoutEffect, useMemo} from 'react';
import {useFeatureFlags} from '../../api/FeatureFlagContext';
import {useStores} from '../../api/StoresContext';
import {useProvided} from '../../api/useProvided';
import {backgroundTimer} from '../../platform/backgroundTimer';
import {beginAtLogin} from '../navigation/navigation';
import {useUsers} from '../user/UserContext';
import {UserActionTypes} from '../user/userReducer';
import {type AuthOperations, authOperations} from './authOperations';
import {AutoLogoutReason} from './autoLogoutReason';
import {installRequestStages} from './requestStages';
import {currentSession, endSession} from './session';

export const AuthContext = createContext<AuthOperations>({
  signIn: async () => undefined,
  signInWithBiometrics: async () => ({success: false}),
  signOut() {},
  tokenGrantSignIn: async () => ({}),
  checkPassword: async () => ({accessToken: ''}),
  checkBiometrics: async () => ({success: false}),
  changePassword: async () => undefined,
  removeBiometrics: async () => ({success: false}),
});

export function AuthProvider({children}: PropsWithChildren) {
  const {auth} = useStores();
  const {dispatchUsers} = useUsers();
  const {identifyPatient} = useFeatureFlags();

  const operations = useMemo(
    () =>
      authOperations(auth, reason => {
        identifyPatient();
        dispatchUsers({type: UserActionTypes.Logout, payload: reason});
      }),
    [auth, dispatchUsers, identifyPatient],
  );

  return (
    <AuthContext value={operations}>
      <SessionRequests />
      {children}
    </AuthContext>
  );
}

/** An element of its own, before all others: so its effect runs before any screen can send a request. */
function SessionRequests() {
  const {auth, apiClient} = useStores();
  const {dispatchUsers} = useUsers();
  const {identifyPatient} = useFeatureFlags();
  const {signOut} = useAuth();

  useLayoutEffect(() => {
    const remove = installRequestStages(apiClient.client, auth, () => {
      const {userId} = currentSession();
      signOut(AutoLogoutReason.unauthorized);
      identifyPatient();
      // A registration can't go on without a new sign-in, which leads back to where it was.
      if (userId) beginAtLogin();
    });
    const leave = () => {
      backgroundTimer.stop();
      dispatchUsers({type: UserActionTypes.Logout});
      endSession();
    };
    // A session goes on when its person signs in again. Somebody else's tokens are in place already: they stay.
    const ignore = auth.onSignIn(userId => {
      const before = currentSession().userId;
      if (before && before !== userId) leave();
      currentSession().userId = userId;
    });
    return () => {
      auth.logout();
      leave();
      ignore();
      remove();
    };
  }, [apiClient, auth, dispatchUsers, identifyPatient, signOut]);

  return null;
}

export const useAuth = () => useProvided(AuthContext, 'Auth');
