import {FeatureFlags} from '@kelvo/feature-flags';
import {PASSWORD} from '@kelvo/local-pharmacy';
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {AccessibilityInfo} from 'react-native';
import {press, type} from '../../../../testing/hand';
import {pharmacy} from '../../../../testing/pharmacy';
import {App} from '../../../app/App';
import {linksStandIn} from '../../../platform/links';
import {storage, storageStandIn} from '../../../platform/storage';

const CHECK = 'GET /addresses/is-address-in-same-day-zone';

beforeEach(async () => {
  pharmacy.records.flags[FeatureFlags.PostcodeChecker] = true;
  await storage.set('seenLandingScreen', 'true');
});
afterEach(() => storageStandIn.clear());

async function open() {
  render(<App />);
  await screen.findByText('Log in to your account');
  act(() => linksStandIn.arrive('kelvo://register'));
  fireEvent.press(await screen.findByTestId('carousel-register-button'));
  await screen.findByTestId('postcode-checker-input');
}

function check(postcode: string) {
  fireEvent.changeText(screen.getByTestId('postcode-checker-input'), postcode);
  fireEvent.press(screen.getByTestId('postcode-checker-button'));
}

test('each refusal is read aloud, and of several checks the last one counts', async () => {
  await open();
  const readAloud = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mockClear();
  for (const refusals of [1, 2]) {
    check('nowhere');
    await waitFor(() => expect(readAloud).toHaveBeenCalledTimes(refusals));
  }
  screen.getByText(/^Enter a UK postcode/);
  pharmacy.next(CHECK, {status: 500});
  check('EC1R 4RN');
  await waitFor(() => expect(pharmacy.received(CHECK)).toHaveLength(1));

  const answer = pharmacy.hold(CHECK);
  check('EC1R 4RN');
  await waitFor(() => expect(pharmacy.received(CHECK)).toHaveLength(2));
  check(' tr182lt ');
  await screen.findByText('TR18 2LT');
  await act(async () => answer());
  screen.getByTestId('postal-banner');
  expect(pharmacy.received(CHECK).map(({query}) => query.postcode)).toEqual(['EC1R 4RN', 'EC1R 4RN', 'tr182lt']);
});

test('practices near the postcode come first, then those that match the last words', async () => {
  await open();
  check('EH1 1SG');
  fireEvent.press(await screen.findByTestId('confirm-gp-yes-button'));
  await screen.findByTestId('gp-4');
  const field = screen.getByTestId('gp-surgery-input');
  fireEvent.changeText(field, 'ha');
  await screen.findByText(/0 results which match the term 'ha'/);
  fireEvent.changeText(field, 'park');
  fireEvent.changeText(field, 'harbour');
  fireEvent.press(await screen.findByTestId('gp-5'));
  await screen.findByText('EH1 1SG');
  expect(pharmacy.received('GET /general-practices/paginated').map(({query}) => query.q)).toEqual(['harbour']);
});

async function goBackFrom(...left: string[]) {
  for (const testId of left) {
    await screen.findByTestId(testId);
    fireEvent.press(screen.getByLabelText('go back'));
  }
}

async function checkAnotherPostcode() {
  await screen.findByTestId('postcode-checker-input');
  check('EC1R 4RN');
  await screen.findByText('EC1R 4RN');
  const link = {personId: 'half-registered', scope: 'customer online_access', redirectUri: 'http://localhost:4010/'};
  pharmacy.records.signInLinks.set('link', {...link, isNhsLogin: false, isUsed: false});
  act(() => linksStandIn.arrive('kelvo://callback?state=link'));
}

async function signIn() {
  await goBackFrom('postcode-checker-input', 'carousel-register-button');
  await type('username', 'half-registered@example.com');
  await press('login-screen-continue-button');
  await type('password', PASSWORD);
  await press('login-screen-login-button');
}

test.each([
  ['was chosen for another postcode', checkAnotherPostcode],
  ['a visitor chose before they signed in', signIn],
])('a practice that %s is not offered to whoever registers', async (_words, goOn) => {
  jest.spyOn(console, 'error').mockImplementation();
  await open();
  check('EH1 1SG');
  fireEvent.press(await screen.findByTestId('confirm-gp-yes-button'));
  fireEvent.press(await screen.findByTestId('gp-4'));
  await goBackFrom('continue-button', 'gp-surgery-input', 'confirm-gp-yes-button');

  const home = {
    mobile: '+447700900123',
    addressLine1: '1 High Street',
    addressPostTown: 'LONDON',
    addressPostcode: 'N1 1AA',
  };
  Object.assign(pharmacy.person('half-registered').registration ?? {}, home);
  await goOn();
  await screen.findByTestId('near-gps');
  expect(pharmacy.received('GET /general-practices/4')).toEqual([]);
});

test('a waiting list that can’t be joined says so', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await open();
  check('EH1 1SG');
  fireEvent.press(await screen.findByTestId('confirm-gp-no-button'));
  fireEvent.changeText(await screen.findByTestId('email-address-input'), 'isla@example.com');
  pharmacy.next('POST /addresses/waiting-list', {status: 500});
  fireEvent.press(screen.getByTestId('join-waiting-list-button'));
  await screen.findByText('Failed to join the waiting list');
  fireEvent.press(screen.getByTestId('join-waiting-list-button'));
  await screen.findByText("You're on the list!");
  expect(screen.queryByText('Failed to join the waiting list')).toBeNull();
});
