import {act, fireEvent, screen} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {AppState, openApp} from '../../../testing/AppState';
import {seeFirstScreen} from '../../../testing/firstScreen';
import '../../../testing/pharmacy';
import {AuthNavigator} from '../../app/AuthNavigator';
import {openOnceThere} from '../../state/navigation/navigation';

const Screens = ({children}: PropsWithChildren) => (
  <AppState>
    <AuthNavigator />
    {children}
  </AppState>
);

const unchanged = {
  userHasMigratedFromPrimaryCredentials: false,
  userDataSyncedWithDelegationProvider: false,
  userEmailSyncedWithDelegationProvider: true,
  userMobileSyncedWithDelegationProvider: true,
};
const migrated = {...unchanged, userHasMigratedFromPrimaryCredentials: true};

test.each([
  [undefined, 'You have logged in with NHS login.', 'Continue', 'No current orders'],
  [migrated, 'You have switched to using NHS login as your sign-in method.', 'Continue', 'No current orders'],
  [
    {...migrated, userDataSyncedWithDelegationProvider: true},
    'You have switched to using NHS login as your sign-in method. We have updated your contact details to match your NHS account.',
    'Continue to Profile',
    'Personal details',
  ],
])('a patient is told once what NHS login has changed: %#', async (nhsLoginContext, message, button, leadsTo) => {
  const app = openApp(() => undefined, Screens);
  await screen.findByTestId('login-screen');
  await app.signIn('nhs-login');
  await seeFirstScreen();
  act(() => app.now.dispatchUsers({type: 'UPDATE_STATUS', payload: {nhsLoginContext}}));
  await act(() => openOnceThere('General', {screen: 'NhsLoginInfo'}));
  await screen.findByText(message);
  expect(app.now.userState.hasSeenNhsLoginDetailsUpdatedScreen).toBe(true);
  fireEvent.press(screen.getByText(button));
  await screen.findByText(leadsTo);
});
