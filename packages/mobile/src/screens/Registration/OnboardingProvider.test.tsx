import {FeatureFlags} from '@kelvo/feature-flags';
import {act, render, screen} from '@testing-library/react-native';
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

test('a registration is taken up again where it was left', async () => {
  const registration = openRegistration();
  await registration.signIn();
  await registration.answer(answered);
  const read = await registration.read();

  expect(read.mappedRegistrationDetails).toMatchObject({givenNames: 'Dev', gp: undefined});
  expect(registration.now.registrationDetailsFull).toMatchObject({id: 'half-registered'});
  // What someone else had answered before is gone.
  expect(registration.now.onboardingState).toEqual({...read.mappedRegistrationDetails});

  // The same registration keeps what its record doesn't tell.
  await registration.answer({delegationProvider: 'NHS_LOGIN'});
  act(() => registration.now.setNhsLoginGpDetailsManuallyEntered(true));
  await registration.read();
  expect(registration.now.onboardingState.delegationProvider).toBe('NHS_LOGIN');
  expect(registration.now.nhsLoginGpDetailsManuallyEntered).toBe(true);

  const log = jest.spyOn(console, 'error').mockImplementation();
  const before = registration.now.onboardingState;
  pharmacy.next('GET /registrations/me', {status: 503});
  expect(await registration.read()).toEqual({});
  expect(registration.now.onboardingState).toBe(before);
  log.mockRestore();
});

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

  // A new account keeps what the person has just checked.
  act(() => registration.now.startNewRegistration());
  expect(held()).toEqual(nothing);
  expect(registration.now.postcodeChecker).toEqual({postcode: 'N1 1AA', gpNumber: 12});

  await registration.answer(before.onboardingState);
  act(() => registration.app.now.dispatchUsers({type: 'LOGIN', payload: {user: {}}}));
  expect(registration.now.onboardingState).toEqual(before.onboardingState);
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
