import type {OnboardingState} from './onboardingReducer';
import {RegistrationSteps} from './onboardingTypes';

type OnboardingRoute =
  | 'EnterName'
  | 'EnterDob'
  | 'EnterContactNumber'
  | 'EnterHomeAddress'
  | 'GPDetails'
  | 'EnterNhsNumber'
  | 'NHSExemptions'
  | 'Nomination';

/** The steps of the account itself are never gone back to, so they have no route. */
export const mapStepToOnboardingNavigation: Readonly<Record<RegistrationSteps, OnboardingRoute | undefined>> = {
  createAccount: undefined,
  verifyEmail: undefined,
  createPassword: undefined,
  fullName: 'EnterName',
  dateOfBirth: 'EnterDob',
  contactNumber: 'EnterContactNumber',
  homeAddress: 'EnterHomeAddress',
  GP: 'GPDetails',
  nhsNumber: 'EnterNhsNumber',
  exemptions: 'NHSExemptions',
  nomination: 'Nomination',
};

export const registrationStepNumbers: Readonly<Record<RegistrationSteps, {step: number}>> = {
  createAccount: {step: 1},
  verifyEmail: {step: 2},
  createPassword: {step: 3},
  fullName: {step: 4},
  dateOfBirth: {step: 5},
  contactNumber: {step: 6},
  homeAddress: {step: 7},
  GP: {step: 8},
  nhsNumber: {step: 9},
  exemptions: {step: 10},
  nomination: {step: 11},
};

/** In percent. */
export const calculateRegistrationBarWidth = (step: number, total: number): number => (step / total) * 100;

/** A registration exists only once the account has been created, and ends with the nomination. */
export const getCompleteRegistrationSteps = (details: OnboardingState): Record<RegistrationSteps, boolean> => ({
  createAccount: true,
  createPassword: true,
  verifyEmail: true,
  fullName: Boolean(details.givenNames && details.familyNames),
  dateOfBirth: Boolean(details.dateOfBirth),
  contactNumber: Boolean(details.mobile || details.landline),
  homeAddress: Boolean(details.addressLine1 && details.addressPostTown && details.addressPostcode),
  GP: Boolean(details.gp),
  // Asked before the exemptions, and may be skipped.
  nhsNumber: Boolean(details.nhsNumber || details.exemptionUpdated),
  exemptions: Boolean(details.exemptionUpdated),
  nomination: false,
});

export function getNextRegistrationStep(details: OnboardingState): RegistrationSteps | undefined {
  const complete = getCompleteRegistrationSteps(details);
  return Object.values(RegistrationSteps).find(step => !complete[step]);
}

const backFromRegistration: Readonly<Partial<Record<string, OnboardingRoute | 'Login'>>> = {
  EnterName: 'Login',
  EnterDob: 'EnterName',
  EnterContactNumber: 'EnterDob',
  EnterHomeAddress: 'EnterContactNumber',
  EnterManualAddress: 'EnterHomeAddress',
  GPDetails: 'EnterHomeAddress',
  EnterNhsNumber: 'GPDetails',
  NHSExemptions: 'EnterNhsNumber',
  Nomination: 'NHSExemptions',
};

export const getRegistrationBackNavigationDestination = ({name}: {name: string}): OnboardingRoute | 'Login' =>
  backFromRegistration[name] ?? 'Login';

type PrivateToNhsRoute = `${Exclude<OnboardingRoute, 'EnterName' | 'EnterDob' | 'Nomination'>}Private`;

const backFromPrivateToNhs: Readonly<Partial<Record<string, PrivateToNhsRoute>>> = {
  EnterHomeAddressPrivate: 'EnterContactNumberPrivate',
  EnterManualAddressPrivate: 'EnterHomeAddressPrivate',
  GPDetailsPrivate: 'EnterHomeAddressPrivate',
  EnterNhsNumberPrivate: 'GPDetailsPrivate',
  NHSExemptionsPrivate: 'EnterNhsNumberPrivate',
  NominationPrivate: 'NHSExemptionsPrivate',
};

/** Nothing where the switch to the NHS begins. */
export const getPrivateToNhsRegistrationBackNavigationDestination = ({
  name,
}: {
  name: string;
}): PrivateToNhsRoute | undefined => backFromPrivateToNhs[name];
