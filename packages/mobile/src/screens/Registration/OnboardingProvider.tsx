import {FeatureFlags} from '@kelvo/feature-flags';
import type {RegistrationDetails} from '@kelvo/model';
import {type PropsWithChildren, useEffect, useMemo, useRef} from 'react';
import {useFeatureFlags} from '../../api/FeatureFlagContext';
import {useStores} from '../../api/StoresContext';
import {
  OnboardingContext,
  type OnboardingContextValue,
  type OnboardingExperiments,
  type PostcodeChecker,
} from '../../state/onboarding/OnboardingContext';
import {noAnswers, type OnboardingState, onboardingReducer} from '../../state/onboarding/onboardingReducer';
import {OnboardingActionTypes} from '../../state/onboarding/onboardingTypes';
import {mapCurrentRegistrationDetails} from '../../state/onboarding/registrationAnswers';
import {useSessionState} from '../../state/session/session';
import {RegistrationProgress, RegistrationProgressProvider} from './RegistrationProgress';

/** All that belongs to one person's registration. */
interface Registration
  extends Pick<
    OnboardingContextValue,
    'onboardingState' | 'registrationDetailsFull' | 'nhsLoginGpDetailsManuallyEntered'
  > {}

const newRegistration: Registration = {onboardingState: noAnswers, nhsLoginGpDetailsManuallyEntered: false};
const nothingChecked: PostcodeChecker = {};
const noExperiments: OnboardingExperiments = {};

function takeOver(held: Registration, record: RegistrationDetails): Registration {
  const heldId = held.registrationDetailsFull?.id ?? held.onboardingState.id;
  const {onboardingState, ...rest} = heldId === record.id ? held : newRegistration;
  const update = {type: OnboardingActionTypes.update, payload: {updatedState: mapCurrentRegistrationDetails(record)}};
  return {...rest, onboardingState: onboardingReducer(onboardingState, update), registrationDetailsFull: record};
}

interface OnboardingProviderProps {
  initialValue?: OnboardingState;
  postCodeCheckerInitialValue?: PostcodeChecker;
}

/** Lives as long as the app, so that the answers outlast a sign-in in between. */
export function OnboardingProvider({
  children,
  initialValue = noAnswers,
  postCodeCheckerInitialValue,
}: PropsWithChildren<OnboardingProviderProps>) {
  const {customers} = useStores();
  const {activeFlags} = useFeatureFlags();
  const [registration, setRegistration] = useSessionState(newRegistration, {
    ...newRegistration,
    onboardingState: initialValue,
  });
  const [postcodeChecker, setPostcodeChecker] = useSessionState(nothingChecked, postCodeCheckerInitialValue);
  const [currentExperiments, setCurrentExperiments] = useSessionState(noExperiments);
  const [currentStep, setCurrentStep] = useSessionState(1);

  // A sign-in identifies the patient to the flag service first: what counts is the flags after that.
  const latestFlags = useRef(activeFlags);
  useEffect(() => {
    latestFlags.current = activeFlags;
  }, [activeFlags]);

  const operations = useMemo(
    () =>
      ({
        dispatchOnboarding: action =>
          setRegistration(held => ({...held, onboardingState: onboardingReducer(held.onboardingState, action)})),
        async getCurrentRegistrationDetails() {
          const registrationDetailsFull = await customers.getRegistration();
          if (!registrationDetailsFull) return {};
          setRegistration(held => takeOver(held, registrationDetailsFull));
          return {
            mappedRegistrationDetails: mapCurrentRegistrationDetails(registrationDetailsFull),
            registrationDetailsFull,
          };
        },
        startNewRegistration: () => setRegistration(newRegistration),
        setNhsLoginGpDetailsManuallyEntered: nhsLoginGpDetailsManuallyEntered =>
          setRegistration(held => ({...held, nhsLoginGpDetailsManuallyEntered})),
        fetchOnboardingExperiments: () =>
          setCurrentExperiments({nominationJourney: latestFlags.current[FeatureFlags.NominationJourney]}),
        setCurrentStep,
        setPostcodeChecker,
        RegistrationProgress,
      }) satisfies Partial<OnboardingContextValue>,
    [customers, setRegistration, setCurrentExperiments, setCurrentStep, setPostcodeChecker],
  );

  const value = useMemo(
    () => ({...operations, ...registration, currentExperiments, postcodeChecker}),
    [operations, registration, currentExperiments, postcodeChecker],
  );
  return (
    <OnboardingContext value={value}>
      <RegistrationProgressProvider step={currentStep}>{children}</RegistrationProgressProvider>
    </OnboardingContext>
  );
}
