import type {RegistrationDetails} from '@kelvo/model';
import {OnboardingActionTypes} from './onboardingTypes';

/** The answers so far, under the names of the registration record. */
export interface OnboardingState extends Partial<Omit<RegistrationDetails, 'dateOfBirth'>> {
  /** A date as the patient entered it, or ISO text from the record. */
  dateOfBirth?: Date | string;
}

export const noAnswers: OnboardingState = {
  givenNames: '',
  familyNames: '',
  addressLine1: '',
  addressPostTown: '',
  addressPostcode: '',
  mobile: '',
  gp: undefined,
  nhsNumber: undefined,
};

export interface OnboardingAction {
  type: OnboardingActionTypes;
  payload: {updatedState: OnboardingState};
}

export const onboardingReducer = (state: OnboardingState, action: OnboardingAction): OnboardingState =>
  action.type === OnboardingActionTypes.update ? {...state, ...action.payload.updatedState} : state;
