import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {pharmacy} from '../../testing/pharmacy';
import {FeatureFlagProvider} from '../api/FeatureFlagContext';
import {StoresProvider, useStores} from '../api/StoresContext';
import {pushStandIn} from '../platform/push';
import {ServerStateProvider} from '../state/queries/ServerStateProvider';
import {AuthProvider, useAuth} from '../state/session/AuthContext';
import {getCurrentCustomerStatus} from '../state/user/customerStatus';
import {UserProvider, useUsers} from '../state/user/UserContext';
import {AuthNavigator} from './AuthNavigator';

let probe: {auth: ReturnType<typeof useAuth>; users: ReturnType<typeof useUsers>; stores: ReturnType<typeof useStores>};
function Probe() {
  probe = {auth: useAuth(), users: useUsers(), stores: useStores()};
  return null;
}
async function signIn(username: string) {
  await act(async () => {
    await probe.auth.signIn({username, password: 'Medicine-2027'}).catch(e => console.log(e.message));
    const customer = await probe.stores.customers.getCustomerWithLatestConsent();
    if (customer) probe.users.dispatchUsers({type: 'LOGIN', payload: {user: getCurrentCustomerStatus(customer)}});
  });
}

import {configure} from '@testing-library/react-native';

configure({asyncUtilTimeout: 5000});
test('x', async () => {
  render(
    <ServerStateProvider>
      <StoresProvider>
        <UserProvider>
          <FeatureFlagProvider>
            <AuthProvider>
              <Probe />
              <AuthNavigator />
            </AuthProvider>
          </FeatureFlagProvider>
        </UserProvider>
      </StoresProvider>
    </ServerStateProvider>,
  );
  await screen.findByText('Log in to your account');
  await signIn(pharmacy.records.people[0].email);
  await screen.findByText('Prompt biometrics use');
  fireEvent.press(screen.getByTestId('back-button'));
  await screen.findByText('Orders main');
  act(() => pushStandIn.open({data: {url: '/order/abc/track'}}));
  await screen.findByText('Details');
  act(() => probe.auth.signOut());
  await screen.findByText('Log in to your account');
});
