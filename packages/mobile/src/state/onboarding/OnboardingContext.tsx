import type {RegistrationDetails} from '@kelvo/model';
import {type ComponentType, createContext, type SetStateAction} from 'react';
import {useProvided} from '../../api/useProvided';
import {noAnswers, type OnboardingAction, type OnboardingState} from './onboardingReducer';
import type {MappedRegistrationDetails} from './registrationAnswers';

/** What the postcode checker learnt before the person registers. */
export interface PostcodeChecker {
  postcode?: string;
  /** The id of their GP practice. */
  gpNumber?: number;
}

export interface OnboardingExperiments {
  nominationJourney?: boolean;
}

/** Both are there, or neither. */
type CurrentRegistrationDetails =
  | {mappedRegistrationDetails: MappedRegistrationDetails; registrationDetailsFull: RegistrationDetails}
  | {mappedRegistrationDetails?: undefined; registrationDetailsFull?: undefined};

export interface OnboardingContextValue {
  onboardingState: OnboardingState;
  dispatchOnboarding(action: OnboardingAction): void;
  /**
   * Takes the answers over from the registration's record. Gives nothing when it can't be read.
   *
   * Null for the `customer` says that they are no patient. If they have no registration either, they begin one.
   */
  getCurrentRegistrationDetails(customer?: null): Promise<CurrentRegistrationDetails>;
  /**
   * Has the pharmacy keep these answers, with all others as they stand by then: one save follows the other. `send` is for
   * those that it keeps in another way.
   */
  saveRegistration(
    answers: OnboardingState,
    send?: (all: OnboardingState) => Promise<RegistrationDetails | undefined>,
  ): Promise<RegistrationDetails | undefined>;
  /** How far the patient has come; each step shows the same bar. */
  RegistrationProgress: ComponentType;
  setCurrentStep(step: number): void;
  registrationDetailsFull?: RegistrationDetails;
  /** The patient, who came through NHS login, has seen the step that asks for their GP. */
  nhsLoginGpDetailsManuallyEntered: boolean;
  setNhsLoginGpDetailsManuallyEntered(entered: boolean): void;
  currentExperiments: OnboardingExperiments;
  /** The variants of a registration stay as they are when this is called. */
  fetchOnboardingExperiments(): void;
  postcodeChecker: PostcodeChecker;
  setPostcodeChecker(change: SetStateAction<PostcodeChecker>): void;
}

export const OnboardingContext = createContext<OnboardingContextValue>({
  onboardingState: noAnswers,
  dispatchOnboarding() {},
  getCurrentRegistrationDetails: async () => ({}),
  saveRegistration: async () => undefined,
  RegistrationProgress: () => null,
  setCurrentStep() {},
  nhsLoginGpDetailsManuallyEntered: false,
  setNhsLoginGpDetailsManuallyEntered() {},
  currentExperiments: {},
  fetchOnboardingExperiments() {},
  postcodeChecker: {},
  setPostcodeChecker() {},
});

export const useOnboarding = () => useProvided(OnboardingContext, 'Onboarding');
