import {PASSWORD} from '@kelvo/local-pharmacy';
import {act, render} from '@testing-library/react-native';
import type {ComponentType, PropsWithChildren} from 'react';
import {FeatureFlagProvider} from '../src/api/FeatureFlagContext';
import {type AllStores, useStores} from '../src/api/StoresContext';
import {ErrorProvider} from '../src/state/error/ErrorContext';
import {ServerStateProvider} from '../src/state/queries/ServerStateProvider';
import {AuthProvider, useAuth} from '../src/state/session/AuthContext';
import {getCurrentCustomerStatus} from '../src/state/user/customerStatus';
import {UserProvider, useUsers} from '../src/state/user/UserContext';

/** What stands around every screen of the running app. */
export const AppState = ({children}: PropsWithChildren) => (
  <ServerStateProvider>
    <UserProvider>
      <FeatureFlagProvider>
        <AuthProvider>
          <ErrorProvider>{children}</ErrorProvider>
        </AuthProvider>
      </FeatureFlagProvider>
    </UserProvider>
  </ServerStateProvider>
);

export const credentials = (person: string) => ({username: `${person}@example.com`, password: PASSWORD});

/**
 * Reads what a screen would, and signs people of the local pharmacy in. A signed-in screen opens only once somebody has
 * signed in, as it does in the app.
 */
export function openApp<Read>(
  useRead: () => Read,
  Wrapper: ComponentType<PropsWithChildren> = AppState,
  isSignedInScreen = false,
) {
  const now = {} as ReturnType<typeof useAuth> & ReturnType<typeof useUsers> & {stores: AllStores; read: Read};

  function Screen() {
    now.read = useRead();
    return null;
  }

  function Root() {
    Object.assign(now, useAuth(), useUsers(), {stores: useStores()});
    return now.userState.authorized || !isSignedInScreen ? <Screen /> : null;
  }

  render(<Root />, {wrapper: Wrapper});
  return {
    now,
    signIn: (person: string) =>
      act(async () => {
        await now.signIn(credentials(person));
        const customer = await now.stores.customers.getCustomerWithLatestConsent();
        if (customer) now.dispatchUsers({type: 'LOGIN', payload: {user: getCurrentCustomerStatus(customer)}});
      }),
  };
}
