import {FeatureFlags} from '@kelvo/feature-flags';
import type {RegistrationDetails} from '@kelvo/model';
import {type PropsWithChildren, useEffect, useMemo, useRef} from 'react';
import {useFeatureFlags} from '../../api/FeatureFlagContext';
import {useStores} from '../../api/StoresContext';
import {NewestAnswer} from '../../state/async/newestAnswer';
import {
  OnboardingContext,
  type OnboardingContextValue,
  type OnboardingExperiments,
  type PostcodeChecker,
} from '../../state/onboarding/OnboardingContext';
import {
  noAnswers,
  type OnboardingAction,
  type OnboardingState,
  onboardingReducer,
} from '../../state/onboarding/onboardingReducer';
import {OnboardingActionTypes} from '../../state/onboarding/onboardingTypes';
import {mapCurrentRegistrationDetails} from '../../state/onboarding/registrationAnswers';
import {useSessionState} from '../../state/session/session';
import {useUsers} from '../../state/user/UserContext';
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

const takeOver = (held: Registration, record: RegistrationDetails): Registration => ({
  ...(held.onboardingState.id === record.id ? held : newRegistration),
  onboardingState: {...record, ...mapCurrentRegistrationDetails(record)},
  registrationDetailsFull: record,
});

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
  const {authorized} = useUsers().userState;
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

  const operations = useMemo(() => {
    // The pharmacy answers a change with the whole record, as it does a question.
    const newest = new NewestAnswer<RegistrationDetails | null | undefined>();
    const dispatchOnboarding = (action: OnboardingAction) =>
      setRegistration(held => ({...held, onboardingState: onboardingReducer(held.onboardingState, action)}));
    return {
      dispatchOnboarding,
      async getCurrentRegistrationDetails() {
        const registrationDetailsFull = await newest.load(() => customers.getRegistration());
        if (!registrationDetailsFull) return {registrationDetailsFull};
        setRegistration(held => takeOver(held, registrationDetailsFull));
        return {
          mappedRegistrationDetails: mapCurrentRegistrationDetails(registrationDetailsFull),
          registrationDetailsFull,
        };
      },
      async saveRegistration(answers) {
        const record = await newest.load(() => customers.updateRegistration(answers));
        if (record)
          dispatchOnboarding({type: OnboardingActionTypes.update, payload: {updatedState: {...answers, ...record}}});
        return record ?? undefined;
      },
      setNhsLoginGpDetailsManuallyEntered: nhsLoginGpDetailsManuallyEntered =>
        setRegistration(held => ({...held, nhsLoginGpDetailsManuallyEntered})),
      fetchOnboardingExperiments: () =>
        setCurrentExperiments({nominationJourney: latestFlags.current[FeatureFlags.NominationJourney]}),
      setCurrentStep,
      setPostcodeChecker,
      RegistrationProgress,
    } satisfies Partial<OnboardingContextValue>;
  }, [customers, setRegistration, setCurrentExperiments, setCurrentStep, setPostcodeChecker]);

  const value = useMemo(
    () => ({
      ...operations,
      ...registration,
      currentExperiments,
      // Whoever has an account needn't be the visitor who asked before they signed in.
      postcodeChecker: authorized ? nothingChecked : postcodeChecker,
    }),
    [operations, registration, currentExperiments, authorized, postcodeChecker],
  );
  return (
    <OnboardingContext value={value}>
      <RegistrationProgressProvider step={currentStep}>{children}</RegistrationProgressProvider>
    </OnboardingContext>
  );
}
