import {FeatureFlags} from '@kelvo/feature-flags';
import type {RegistrationDetails} from '@kelvo/model';
import {type PropsWithChildren, useEffect, useMemo, useRef} from 'react';
import {SessionEnded} from '../../api/authStore';
import {useFeatureFlags} from '../../api/FeatureFlagContext';
import {isRefused} from '../../api/isRefused';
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
import {currentSession, useSessionState} from '../../state/session/session';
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
  const {auth, customers} = useStores();
  const {activeFlags} = useFeatureFlags();
  const {authorized} = useUsers().userState;
  const [registration, setRegistration] = useSessionState(newRegistration, {
    ...newRegistration,
    onboardingState: initialValue,
  });
  const [postcodeChecker, setPostcodeChecker] = useSessionState(nothingChecked, postCodeCheckerInitialValue);
  const [currentExperiments, setCurrentExperiments] = useSessionState(noExperiments);
  const [currentStep, setCurrentStep] = useSessionState(1);

  // A sign-in identifies the patient to the flag service first, and a save waits for the one before: what counts is the
  // flags and the answers after that.
  const {onboardingState} = registration;
  const latest = useRef({activeFlags, onboardingState});
  useEffect(() => {
    latest.current = {activeFlags, onboardingState};
  });

  const operations = useMemo(() => {
    const newest = new NewestAnswer<RegistrationDetails | null | undefined>();
    const dispatchOnboarding = (action: OnboardingAction) => {
      // The next save doesn't wait until the screens have it.
      latest.current.onboardingState = onboardingReducer(latest.current.onboardingState, action);
      setRegistration(held => ({...held, onboardingState: onboardingReducer(held.onboardingState, action)}));
    };

    /** Whose it is, and at its end the answers that got lost: the next one sends them too. */
    let lastSave = {holder: auth.holder, lost: Promise.resolve<OnboardingState>({})};

    return {
      dispatchOnboarding,
      async getCurrentRegistrationDetails(customer) {
        const record = await newest.load(() => customers.getRegistration());
        if (record) setRegistration(held => takeOver(held, record));
        // A patient whose own record could not be read has no registration either, and isn't new.
        const isNew = record === null && customer === null;
        const registrationDetailsFull = isNew ? {id: currentSession().userId ?? ''} : record;
        if (!registrationDetailsFull) return {};
        return {
          mappedRegistrationDetails: mapCurrentRegistrationDetails(registrationDetailsFull),
          registrationDetailsFull,
        };
      },
      saveRegistration(answers, send = all => customers.updateRegistration(all)) {
        const {holder} = auth;
        // Nobody waits for somebody who has signed out, whose save may never end.
        const turn = lastSave.holder === holder ? lastSave.lost : Promise.resolve({});
        const unsaved = turn.then(lost => ({...lost, ...answers}));
        const save = unsaved.then(async unsaved => {
          if (auth.holder !== holder) throw new SessionEnded();
          const all = {...latest.current.onboardingState, ...unsaved};
          const record = await send(all).finally(() => newest.noteChange());
          dispatchOnboarding({type: OnboardingActionTypes.update, payload: {updatedState: {...answers, ...record}}});
          return record;
        });
        const findLost = (error: unknown) => (isRefused(error) ? {} : unsaved);
        lastSave = {holder, lost: save.then(() => ({}), findLost)};
        return save;
      },
      setNhsLoginGpDetailsManuallyEntered: nhsLoginGpDetailsManuallyEntered =>
        setRegistration(held => ({...held, nhsLoginGpDetailsManuallyEntered})),
      fetchOnboardingExperiments: () =>
        setCurrentExperiments({nominationJourney: latest.current.activeFlags[FeatureFlags.NominationJourney]}),
      setCurrentStep,
      setPostcodeChecker,
      RegistrationProgress,
    } satisfies Partial<OnboardingContextValue>;
  }, [auth, customers, setRegistration, setCurrentExperiments, setCurrentStep, setPostcodeChecker]);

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
