import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {AppState, openApp} from '../../testing/AppState';
import {pharmacy} from '../../testing/pharmacy';
import {useUsers} from '../state/user/UserContext';
import {KelvoToast} from './KelvoToast';
import {Nominate} from './Nominate';

/** As the tabs show it. */
const Tab = () => useUsers().userState.customer?.nominationConsent === false && <Nominate />;
const App = ({children}: PropsWithChildren) => (
  <AppState>
    {children}
    <Tab />
    <KelvoToast />
  </AppState>
);

async function openTab() {
  const app = openApp(() => {}, App);
  await app.signIn('not-nominated');
  return app;
}

const consent = 'PATCH /customers/me/consent';
const nominate = () => fireEvent.press(screen.getByTestId('nominate-button'));
const thanks = 'Your nomination has been activated';

test('a nomination keeps what else has changed in the record meanwhile', async () => {
  const app = await openTab();
  const letGo = pharmacy.hold(consent);
  nominate();
  await waitFor(() => expect(pharmacy.received(consent)).toHaveLength(1));
  expect(pharmacy.received(consent)[0].body).toEqual({
    attributes: {update: {consentType: 'nomination', consentState: true}},
  });
  act(() =>
    app.now.dispatchUsers({type: 'SET_CUSTOMER', payload: customer => ({...customer, mobile: '07700 900123'})}),
  );
  letGo();
  await screen.findByText(thanks);
  expect(app.now.userState.customer).toMatchObject({nominationConsent: true, mobile: '07700 900123'});
  expect(screen.queryByTestId('nominate-button')).toBeNull();
});

test('a patient can try again after a failure', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const app = await openTab();
  pharmacy.next(consent, {status: 503});
  nominate();
  expect(screen.getByRole('button', {busy: true})).toBeOnTheScreen();
  await screen.findByRole('button', {busy: false});
  expect(log.mock.calls).toEqual([[expect.stringMatching(/^Failed to update customer consent: [^{]*: 503$/)]]);
  expect(app.now.userState.customer?.nominationConsent).toBe(false);
  log.mockRestore();

  nominate();
  await screen.findByText(thanks);
});

test('an answer for a patient who has signed out says nothing to the next', async () => {
  const app = await openTab();
  const letGo = pharmacy.hold(consent);
  nominate();
  await waitFor(() => expect(pharmacy.received(consent)).toHaveLength(1));
  act(() => app.now.signOut());
  await app.signIn('not-nominated');
  letGo();
  await waitFor(() => expect(pharmacy.person('not-nominated').customer?.nominationConsent).toBe(true));
  await act(() => app.now.stores.customers.getCustomer());
  expect(screen.queryByText(thanks)).toBeNull();
  expect(app.now.userState.customer?.nominationConsent).toBe(false);
});
