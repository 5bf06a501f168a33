import {DelegatedAuthIdentityProviderCustomer, type RegistrationDetails} from '@kelvo/model';
import {useIsFocused} from '@react-navigation/native';
import {useCallback, useLayoutEffect, useRef} from 'react';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {AsyncCallStatus, useAsync} from '../../state/async/useAsync';
import {useFailedRequest} from '../../state/error/ErrorContext';
import {type Place, useAppNavigation} from '../../state/navigation/navigation';
import {useOnboarding} from '../../state/onboarding/OnboardingContext';
import type {OnboardingState} from '../../state/onboarding/onboardingReducer';
import type {RegistrationSteps} from '../../state/onboarding/onboardingTypes';
import {
  getNextRegistrationStep,
  mapStepToOnboardingNavigation,
  registrationStepNumbers,
} from '../../state/onboarding/registrationSteps';
import {useUsers} from '../../state/user/UserContext';

interface Step {
  step: RegistrationSteps;
  /** Absent where the way on depends on what the step has learnt. */
  next?: Place;
  /** The same for a private patient, who is signed in and switches to the NHS. */
  nextPrivate?: Place;
  /** What comes next may be answered already, above all by NHS login: they go on at the first open step. */
  skipsAnswered?: 'afterNhsLogin' | 'always';
  /** NHS login has told what comes next. */
  nextAfterNhsLogin?: Place;
  /** A failure offers to try again. Elsewhere the sheet in which the patient confirmed closes, and that is all. */
  offersRetry?: boolean;
}

const steps = {
  CreateAccount: {step: 'createAccount', offersRetry: true},
  VerifyEmail: {step: 'verifyEmail'},
  SetPassword: {step: 'createPassword', offersRetry: true},
  EnterName: {step: 'fullName', next: ['EnterDob'], offersRetry: true},
  EnterDob: {step: 'dateOfBirth', next: ['EnterContactNumber'], offersRetry: true},
  EnterContactNumber: {
    step: 'contactNumber',
    next: ['EnterHomeAddress'],
    nextPrivate: ['Private', {screen: 'EnterHomeAddressPrivate'}],
    skipsAnswered: 'afterNhsLogin',
    offersRetry: true,
  },
  EnterHomeAddress: {
    step: 'homeAddress',
    next: ['GPDetails'],
    nextPrivate: ['Private', {screen: 'GPDetailsPrivate'}],
    skipsAnswered: 'afterNhsLogin',
  },
  EnterManualAddress: {
    step: 'homeAddress',
    next: ['GPDetails'],
    nextPrivate: ['Private', {screen: 'GPDetailsPrivate'}],
    skipsAnswered: 'always',
  },
  GPDetails: {
    step: 'GP',
    next: ['EnterNhsNumber'],
    nextAfterNhsLogin: ['NHSExemptions'],
    nextPrivate: ['Private', {screen: 'EnterNhsNumberPrivate'}],
  },
  EnterNhsNumber: {
    step: 'nhsNumber',
    next: ['NHSExemptions'],
    nextPrivate: ['Private', {screen: 'NHSExemptionsPrivate'}],
    skipsAnswered: 'afterNhsLogin',
    offersRetry: true,
  },
  NHSExemptions: {
    step: 'exemptions',
    next: ['Nomination'],
    nextPrivate: ['Private', {screen: 'NominationPrivate'}],
    offersRetry: true,
  },
  Nomination: {
    step: 'nomination',
    next: ['WelcomeToKelvo'],
    nextPrivate: ['Main', {screen: 'OrdersMain'}],
    offersRetry: true,
  },
} satisfies Record<string, Step>;

/**
 * What the steps of a registration share. The same screens serve who registers and a private patient who switches to the
 * NHS; the answers of the first are kept in the registration, those of the second in their own record.
 */
export function useRegistrationStep(screen: keyof typeof steps) {
  const {step, next, nextPrivate, skipsAnswered, nextAfterNhsLogin, offersRetry}: Step = steps[screen];
  const {customers} = useStores();
  const {userState, changeCustomer} = useUsers();
  const {saveRegistration, setCurrentStep} = useOnboarding();
  const {openFailedRequestModal} = useFailedRequest();
  const {navigate, isFocused} = useAppNavigation();
  const isPrivate = Boolean(userState.isPrivate);

  // The steps before stay there underneath: whoever goes back sees the bar go back too.
  const isShown = useIsFocused();
  useLayoutEffect(() => {
    if (isShown) setCurrentStep(registrationStepNumbers[step].step);
  }, [isShown, setCurrentStep, step]);

  function placeAfter(record?: RegistrationDetails) {
    if (isPrivate && nextPrivate) return nextPrivate;
    const isFromNhsLogin = record?.delegationProvider === DelegatedAuthIdentityProviderCustomer.NHSLogin;
    if (record && (skipsAnswered === 'always' || (skipsAnswered && isFromNhsLogin))) return openStep(record) ?? next;
    return isFromNhsLogin && nextAfterNhsLogin ? nextAfterNhsLogin : next;
  }

  /** Leads on from the step, unless the patient has left it meanwhile. */
  function goOn(record?: RegistrationDetails) {
    const place = placeAfter(record);
    if (place && isFocused()) navigate(...place);
  }

  async function keep(answers: OnboardingState) {
    if (isPrivate) {
      await changeCustomer(
        () => customers.updatePrivateToNhsOnboarding(answers),
        customer => customer,
      );
      return undefined;
    }
    return saveRegistration(answers);
  }

  // The sheet can be closed while it tries again: what is pressed then waits for that.
  const retry = useRef<Promise<void>>(undefined);
  const attempt = useCallback(
    async (work: () => Promise<void>) => {
      await retry.current?.catch(() => undefined);
      try {
        await work();
        return true;
      } catch (error) {
        logFailure(`Could not save the step ${step}`, error);
        if (!offersRetry) return false;
        // Whoever has left the step, or was signed out by the pharmacy, isn't asked to repeat it.
        if (isFocused()) {
          openFailedRequestModal(() => {
            retry.current = work();
            return retry.current;
          });
        }
        return false;
      }
    },
    [openFailedRequestModal, isFocused, step, offersRetry],
  );
  const {status, execute} = useAsync(attempt, false);

  // Whatever it is that was pressed: one answer at a time.
  const isRunning = useRef(false);
  async function run(work: () => Promise<void>) {
    if (isRunning.current) return false;
    isRunning.current = true;
    const isDone = await execute(work);
    isRunning.current = false;
    return isDone;
  }

  return {
    isPrivate,
    /** Until the pharmacy has answered and the patient has been led on, or has been offered to try again. */
    isSaving: status === AsyncCallStatus.pending,
    /** Lays the answers over those before, has the pharmacy keep them and leads on. Tells whether it did; never fails. */
    save: (answers: OnboardingState) => run(async () => goOn(await keep(answers))),
    /** The same for a step that the pharmacy keeps in another way. */
    run,
    goOn,
  };
}

function openStep(record: RegistrationDetails): Place | undefined {
  const step = getNextRegistrationStep(record);
  const route = step && mapStepToOnboardingNavigation[step];
  return route && [route];
}
