import {act, screen, waitFor} from '@testing-library/react-native';
import {press, turnOn} from '../../../testing/hand';
import {openScreen} from '../../../testing/openScreen';
import {pharmacy} from '../../../testing/pharmacy';
import {answerPhone} from '../../../testing/phone';
import {biometricKeys, biometricKeysStandIn} from '../../platform/biometricKeys';
import {phoneScreen} from '../../platform/phoneScreen';
import {appNavigation} from '../../state/navigation/navigation';
import {readLastLogin} from '../../state/user/lastLoginRecord';

const SWITCH = 'fingerprint-login-slider';
const SET_UP = 'Biometrics login setup successful';
const REMOVED = 'Biometrics login removed successfully';
const FAILED = 'Biometrics login setup unsuccessful - please try again';

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());
afterEach(() => {
  phoneScreen.clear();
  biometricKeysStandIn.isSensorAvailable = true;
});

const open = (person = 'regular') => openScreen(person, 'More', {screen: 'SecurityData'});
const turnOff = () => turnOn(SWITCH, false);
const isOn = () => screen.getByTestId(SWITCH).props.value;
const isUsable = (testId = SWITCH) => waitFor(() => expect(screen.getByTestId(testId).props.disabled).toBe(false));

async function setUp() {
  await turnOn(SWITCH);
  await answerPhone('Touch the sensor');
  await screen.findByText(SET_UP);
  await isUsable();
}

test.each([
  ['POST /customers/me/biometrics', {status: 400}],
  ['POST /customers/me/biometrics', {answerLost: true}],
  ['POST /auth/biometrics/verify', {status: 401}],
  ['POST /auth/biometrics/verify', {answerLost: true}],
])('a set-up whose %s ends with %j leaves no keys behind, and works at the next try', async (request, incident) => {
  const app = await open();
  pharmacy.next(request, incident);
  const {accessToken} = app.now.stores.auth;
  await turnOn(SWITCH);
  if (request.includes('verify')) await answerPhone('Touch the sensor');
  await screen.findByText(FAILED);
  await isUsable();
  expect(isOn()).toBe(false);
  expect(await biometricKeys.exist()).toBe(false);

  await setUp();
  expect(isOn()).toBe(true);
  expect(await readLastLogin()).toEqual({id: 'regular', username: 'regular@example.com', method: 'BIOMETRICS'});
  expect(app.now.stores.auth.accessToken).toBe(accessToken);
});

test.each([{status: 403}, {answerLost: true}])(
  'a removal that ends with %j is off on the phone, and can be set up again',
  async incident => {
    const app = await open('nhs-login');
    await setUp();
    pharmacy.next('POST /auth/biometrics/remove', incident);
    await turnOff();
    await screen.findByText(FAILED);
    await isUsable();
    expect(isOn()).toBe(false);
    expect(await biometricKeys.exist()).toBe(false);
    expect((await readLastLogin())?.method).toBe('NHS_LOGIN_BIOMETRICS');

    await setUp();
    await turnOff();
    await screen.findByText(REMOVED);
    expect((await readLastLogin())?.method).toBe('EMAIL');
    expect(pharmacy.person('nhs-login').biometricKeys.size).toBe(0);
    expect(pharmacy.sessions.of(`Bearer ${app.now.stores.auth.accessToken}`)?.userId).toBe('nhs-login');
  },
);

test('a set-up goes on when the patient leaves, and no second one begins beside it', async () => {
  await openScreen('regular', 'More', {screen: 'Settings'});
  await press('security-settings-row');
  const answer = pharmacy.hold('POST /customers/me/biometrics');
  await turnOn(SWITCH);
  act(() => appNavigation.goBack());
  await press('security-settings-row');
  await screen.findByTestId(SWITCH);
  expect(screen.getByTestId(SWITCH).props.disabled).toBe(true);
  await act(async () => answer());
  await answerPhone('Touch the sensor');
  await isUsable();
  await waitFor(() => expect(isOn()).toBe(true));
});

test('a finger that comes after the patient has signed out sets nothing up', async () => {
  const app = await open();
  await turnOn(SWITCH);
  await waitFor(() => expect(phoneScreen.words()).toHaveLength(1));
  act(() => app.now.signOut());
  await screen.findByTestId('login-screen');
  await answerPhone('Touch the sensor');
  expect(pharmacy.received('POST /auth/biometrics/verify')).toEqual([]);
  expect(await readLastLogin()).toBeUndefined();
  expect(screen.queryByText(FAILED)).toBeNull();
});

test('without a sensor there is no switch, and with NHS login no password to change', async () => {
  biometricKeysStandIn.isSensorAvailable = false;
  await open('nhs-login');
  await screen.findByTestId('share_with_nhs');
  expect(screen.queryByTestId(SWITCH)).toBeNull();
  expect(screen.queryByTestId('change-password-button')).toBeNull();
  expect(screen.queryByTestId('marketing_emails')).toBeNull();
});

describe('a consent', () => {
  const CHANGE = 'PATCH /customers/me/dataconsent';
  const RESEARCH = 'patient_research_group';
  const isGiven = () => screen.getByTestId(RESEARCH).props.value;
  const isHeld = () => pharmacy.person('regular').dataConsent.patient_research_group;

  test.each([
    ['is refused', {status: 400}, false],
    ['has lost its answer', {answerLost: true}, true],
  ])('that %s shows as the pharmacy holds it, and can be changed again', async (_how, incident, held) => {
    await open();
    pharmacy.next(CHANGE, incident);
    await turnOn(RESEARCH);
    expect(screen.getByTestId(RESEARCH).props).toMatchObject({value: true, disabled: true});
    await isUsable(RESEARCH);
    expect([isGiven(), isHeld()]).toEqual([held, held]);

    await turnOn(RESEARCH, !held);
    await isUsable(RESEARCH);
    expect([isGiven(), isHeld()]).toEqual([!held, !held]);
  });

  test('that is on its way shows as it was given to whoever opens the page again', async () => {
    await openScreen('regular', 'More', {screen: 'Settings'});
    await press('security-settings-row');
    await screen.findByTestId(RESEARCH);
    const answer = pharmacy.hold(CHANGE);
    await turnOn(RESEARCH);
    act(() => appNavigation.goBack());
    await press('security-settings-row');
    await screen.findByTestId(RESEARCH);
    expect(screen.getByTestId(RESEARCH).props).toMatchObject({value: true, disabled: true});
    await act(async () => answer());
    await isUsable(RESEARCH);
    expect([isGiven(), isHeld()]).toEqual([true, true]);
  });
});
