import {act, screen} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {AuthNavigator} from '../src/app/AuthNavigator';
import {KelvoToast} from '../src/components/KelvoToast';
import {FailedNetworkRequestModal} from '../src/screens/FailedRequest/FailedNetworkRequestModal';
import {openOnceThere, type Place} from '../src/state/navigation/navigation';
import {AppState, openApp} from './AppState';
import {seeFirstScreen} from './firstScreen';

const Screens = ({children}: PropsWithChildren) => (
  <AppState>
    <AuthNavigator />
    <FailedNetworkRequestModal />
    {children}
    <KelvoToast />
  </AppState>
);

/** Signs the person in and opens the place. */
export async function openScreen(person: string, ...place: Place) {
  const app = openApp(() => undefined, Screens);
  await screen.findByTestId('login-screen');
  await app.signIn(person);
  await seeFirstScreen();
  await act(() => openOnceThere(...place));
  return app;
}
