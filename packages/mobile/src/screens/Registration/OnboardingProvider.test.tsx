import {FeatureFlags} from '@kelvo/feature-flags';
import {act, render, screen, waitFor} from '@testing-library/react-native';
import {type PropsWithChildren, useLayoutEffect} from 'react';
import {AppState, credentials, openApp} from '../../../testing/AppState';
import {pharmacy} from '../../../testing/pharmacy';
import {useFeatureFlags} from '../../api/FeatureFlagContext';
import {useOnboarding} from '../../state/onboarding/OnboardingContext';
import {noAnswers, type OnboardingState} from '../../state/onboarding/onboardingReducer';
import {registrationStepNumbers} from '../../state/onboarding/registrationSteps';
import {OnboardingProvider} from './OnboardingProvider';

const App = ({children}: PropsWithChildren) => (
  <AppState>
    <OnboardingProvider>{children}</OnboardingProvider>
  </AppState>
);

function openRegistration() {
  const app = openApp(() => ({...useFeatureFlags(), ...useOnboarding()}), App);
  return {
    app,
    get now() {
      return app.now.read;
    },
    signIn: () => act(() => app.now.signIn(credentials('half-registered'))),
    answer: (updatedState: OnboardingState) =>
      act(() => app.now.read.dispatchOnboarding({type: 'UPDATE', payload: {updatedState}})),
    read: () => act(() => app.now.read.getCurrentRegistrationDetails()),
  };
}

const answered = {nhsNumber: '9434765919', addressLine1: '1 High Street', delegationProvider: 'NHS_LOGIN'};

const READ = 'GET /registrations/me';
const KEEP = 'PATCH /registrations/me';

test('a registration is taken up again where it was left', async () => {
  Object.assign(pharmacy.person('half-registered').registration ?? {}, {addressBuildingNumber: '1'});
  const registration = openRegistration();
  await registration.signIn();
  await registration.answer(answered);
  const read = await registration.read();

  expect(read.mappedRegistrationDetails).toMatchObject({givenNames: 'Dev', gp: undefined});
  expect(registration.now.registrationDetailsFull).toMatchObject({id: 'half-registered'});
  // What someone else had answered before is gone, and nothing of the record is left out.
  expect(registration.now.onboardingState).toEqual({
    ...read.mappedRegistrationDetails,
    id: 'half-registered',
    addressBuildingNumber: '1',
  });

  act(() => registration.now.setNhsLoginGpDetailsManuallyEntered(true));
  await registration.read();
  expect(registration.now.nhsLoginGpDetailsManuallyEntered).toBe(true);

  const log = jest.spyOn(console, 'error').mockImplementation();
  const before = registration.now.onboardingState;
  pharmacy.next(READ, {status: 503});
  expect(await registration.read()).toEqual({});
  expect(registration.now.onboardingState).toBe(before);
  log.mockRestore();
});

test('what was asked for before the last change takes nothing back', async () => {
  const registration = openRegistration();
  await registration.signIn();
  await registration.read();
  const {getCurrentRegistrationDetails, saveRegistration} = registration.now;

  const old = {status: 200, body: {attributes: {id: 'half-registered', dateOfBirth: '1970-01-01'}}};
  const answer = pharmacy.hold(READ, old);
  const late = getCurrentRegistrationDetails();
  await act(() => saveRegistration({dateOfBirth: '1980-02-01'}));
  answer();
  await act(() => late);
  expect(registration.now.onboardingState.dateOfBirth).toMatch(/^1980-02-01/);
});

test.each(['still registering', 'a patient by now'])(
  'nobody waits for the answers of somebody who has signed out, %s, or sends them',
  async status => {
    pharmacy.person('private').registration = {id: 'private'};
    const registration = openRegistration();
    const {app} = registration;
    await registration.signIn();
    await registration.read();
    const answer = pharmacy.hold(KEEP);
    for (const answers of [{mobile: '+447700900123'}, {landline: '+442079460123'}])
      registration.now.saveRegistration(answers).catch(() => undefined);
    await waitFor(() => expect(pharmacy.received(KEEP)).toHaveLength(1));
    if (status === 'a patient by now') act(() => app.now.dispatchUsers({type: 'LOGIN', payload: {user: {}}}));

    act(() => app.now.signOut());
    await act(() => app.now.signIn(credentials('private')));
    await act(() => registration.now.saveRegistration({givenNames: 'Ann', familyNames: 'Lee'}));
    await act(async () => answer());
    await registration.read();
    expect(pharmacy.received(KEEP)).toHaveLength(2);
    expect(pharmacy.person('private').registration).not.toHaveProperty('dateOfBirth');
  },
);

test('the next person to register starts with nothing', async () => {
  const registration = openRegistration();
  await registration.signIn();
  await registration.read();
  await registration.answer(answered);
  act(() => {
    registration.now.setNhsLoginGpDetailsManuallyEntered(true);
    registration.now.setPostcodeChecker({postcode: 'N1 1AA'});
    registration.now.setPostcodeChecker(checked => ({...checked, gpNumber: 12}));
  });

  const held = () => {
    const {onboardingState, registrationDetailsFull, nhsLoginGpDetailsManuallyEntered} = registration.now;
    return {onboardingState, registrationDetailsFull, nhsLoginGpDetailsManuallyEntered};
  };
  const nothing = {onboardingState: noAnswers, nhsLoginGpDetailsManuallyEntered: false};
  const before = held();

  expect(registration.now.postcodeChecker).toEqual({postcode: 'N1 1AA', gpNumber: 12});

  // A patient's own screens know nothing of what a visitor has checked.
  act(() => registration.app.now.dispatchUsers({type: 'LOGIN', payload: {user: {}}}));
  expect(registration.now.onboardingState).toEqual(before.onboardingState);
  expect(registration.now.postcodeChecker).toEqual({});
  act(() => registration.app.now.signOut());
  expect(held()).toEqual(nothing);
  expect(registration.now.postcodeChecker).toEqual({});
});

test('a registration keeps the variant that it began with', async () => {
  pharmacy.records.flags = {[FeatureFlags.NominationJourney]: true};
  const registration = openRegistration();
  const {identifyPatient, fetchOnboardingExperiments} = registration.now;
  await act(() => identifyPatient('half-registered'));
  expect(registration.now.currentExperiments).toEqual({});
  act(fetchOnboardingExperiments);
  expect(registration.now.currentExperiments).toEqual({nominationJourney: true});
  pharmacy.records.flags = {};
  await act(() => identifyPatient());
  expect(registration.now.currentExperiments).toEqual({nominationJourney: true});
});

function Step({number}: {number: number}) {
  const {RegistrationProgress, setCurrentStep} = useOnboarding();
  useLayoutEffect(() => setCurrentStep(number), [number, setCurrentStep]);
  return <RegistrationProgress />;
}

test('the bar moves on with each step and is never full', () => {
  const {rerender} = render(<Step number={1} />, {wrapper: App});
  expect(JSON.stringify(screen.toJSON())).toMatch(/"width":"8\.33\d*%"/);
  rerender(<Step number={registrationStepNumbers.nomination.step} />);
  expect(JSON.stringify(screen.toJSON())).toMatch(/"width":"91\.66\d*%"/);
});
