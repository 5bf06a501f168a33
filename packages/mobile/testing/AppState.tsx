import {PASSWORD} from '@kelvo/local-pharmacy';
import {act, renderHook} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {FeatureFlagProvider} from '../src/api/FeatureFlagContext';
import {useStores} from '../src/api/StoresContext';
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

/** Reads what a screen would, and signs people of the local pharmacy in. */
export function openApp<Read>(useRead: () => Read, Wrapper = AppState) {
  const {result} = renderHook(() => ({...useAuth(), ...useUsers(), stores: useStores(), read: useRead()}), {
    wrapper: Wrapper,
  });
  return {
    get now() {
      return result.current;
    },
    signIn: (person: string) =>
      act(async () => {
        const {signIn, stores, dispatchUsers} = result.current;
        await signIn(credentials(person));
        const customer = await stores.customers.getCustomerWithLatestConsent();
        if (customer) dispatchUsers({type: 'LOGIN', payload: {user: getCurrentCustomerStatus(customer)}});
      }),
  };
}
