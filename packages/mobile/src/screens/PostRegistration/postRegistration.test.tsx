import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {AppState, openApp} from '../../../testing/AppState';
import {seeFirstScreen} from '../../../testing/firstScreen';
import {pharmacy} from '../../../testing/pharmacy';
import {AuthNavigator} from '../../app/AuthNavigator';
import {imagePickerStandIn} from '../../platform/imagePicker';
import {openOnceThere} from '../../state/navigation/navigation';

const Screens = ({children}: PropsWithChildren) => (
  <AppState>
    <AuthNavigator />
    {children}
  </AppState>
);

async function openOrders(person: string) {
  const app = openApp(() => undefined, Screens);
  await screen.findByTestId('login-screen');
  await app.signIn(person);
  await seeFirstScreen();
  await act(() => openOnceThere('Main', {screen: 'OrdersMain'}));
  return app;
}

const UPLOAD = 'PUT /registrations/me/identity/upload';

test('a new patient shows who they are, and then waits for the pharmacy', async () => {
  await openOrders('not-verified');
  const button = await screen.findByTestId('select-id');
  imagePickerStandIn.photo = undefined;
  await act(async () => fireEvent.press(button));
  expect(pharmacy.received(UPLOAD)).toEqual([]);

  imagePickerStandIn.photo = {uri: 'data:image/jpeg;base64,AAAA'};
  fireEvent.press(button);
  await screen.findByTestId('verification-details');
  expect(pharmacy.received(UPLOAD)).toHaveLength(1);
});

test.each(['private', 'regular'])('a %s patient is asked for nothing', async person => {
  await openOrders(person);
  await screen.findByTestId('orders-screen');
  await waitFor(() => expect(pharmacy.received('GET /customers/me/consent')).toHaveLength(2));
});
