import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {AppState, openApp} from '../../../testing/AppState';
import {pharmacy} from '../../../testing/pharmacy';
import {useStores} from '../../api/StoresContext';
import {KelvoText} from '../../components/KelvoText';
import {useFailedRequest} from '../../state/error/ErrorContext';
import {FailedNetworkRequestModal} from './FailedNetworkRequestModal';

const ASKED = 'GET /auth/users/nhs-login';

/** A screen of the app that leaves its failures to the modal. */
function Asks() {
  const {auth} = useStores();
  const {openFailedRequestModal} = useFailedRequest();
  const ask = () => auth.checkNhsLogin('ann@example.com');
  const askAgain = (): Promise<unknown> => ask().catch(() => openFailedRequestModal(askAgain));
  return (
    <>
      <KelvoText onPress={() => ask().catch(() => openFailedRequestModal(ask))}>Ask</KelvoText>
      <KelvoText onPress={askAgain}>Ask until it works</KelvoText>
    </>
  );
}

const fail = () => pharmacy.next(ASKED, {status: 500});
const press = (button: string) => fireEvent.press(screen.getByTestId(button));
const isOpen = () => screen.queryByTestId('failed-network-request-modal') !== null;
const shown = (state: boolean) => waitFor(() => expect(isOpen()).toBe(state));

const Screens = ({children}: PropsWithChildren) => (
  <AppState>
    <Asks />
    <FailedNetworkRequestModal />
    {children}
  </AppState>
);
let app: ReturnType<typeof openApp>;
beforeEach(() => {
  app = openApp(() => undefined, Screens);
});

test.each(['Ask', 'Ask until it works'])(
  '%s: a retry that fails can be repeated, one that succeeds closes',
  async ask => {
    fail();
    fireEvent.press(screen.getByText(ask));
    await shown(true);
    expect(screen.getByText('help@kelvo.example')).toBeOnTheScreen();

    fail();
    press('retry-button');
    expect(screen.getByTestId('retry-button')).toBeDisabled();
    await waitFor(() => expect(screen.getByTestId('retry-button')).toBeEnabled());

    press('retry-button');
    await shown(false);
    expect(pharmacy.received(ASKED)).toHaveLength(3);
  },
);

test('a retry that ends after the patient has closed the modal leaves it closed', async () => {
  fail();
  fireEvent.press(screen.getByText('Ask'));
  await shown(true);
  press('retry-button');
  press('close-button');
  await shown(false);
  await waitFor(() => expect(pharmacy.received(ASKED)).toHaveLength(2));
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  expect(isOpen()).toBe(false);
});

test('a second quick press on back leaves it closed', async () => {
  fail();
  fireEvent.press(screen.getByText('Ask'));
  await shown(true);
  const back = screen.getByTestId('close-button');
  act(() => {
    fireEvent.press(back);
    fireEvent.press(back);
  });
  await shown(false);
});

test('whoever signs in is not asked to repeat what somebody else tried', async () => {
  fail();
  fireEvent.press(screen.getByText('Ask'));
  await shown(true);
  await app.signIn('regular');
  await shown(false);
});
