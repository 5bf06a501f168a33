import type {OnboardingState} from './onboardingReducer';
import {RegistrationSteps} from './onboardingTypes';
import {
  getNextRegistrationStep,
  getPrivateToNhsRegistrationBackNavigationDestination,
  getRegistrationBackNavigationDestination,
  mapStepToOnboardingNavigation,
  registrationStepNumbers,
} from './registrationSteps';

const complete: OnboardingState = {
  givenNames: 'Ann',
  familyNames: 'Lee',
  dateOfBirth: '1980-02-01',
  mobile: '+447700900123',
  addressLine1: '1 High Street',
  addressPostTown: 'LONDON',
  addressPostcode: 'N1 1AA',
  gp: 12,
  nhsNumber: '9434765919',
  exemptionUpdated: '2024-03-05T10:00:00Z',
};

test.each<[string | undefined, Partial<OnboardingState>]>([
  ['EnterName', {givenNames: undefined}],
  ['EnterName', {familyNames: ''}],
  ['EnterDob', {dateOfBirth: undefined}],
  ['EnterContactNumber', {mobile: null}],
  ['Nomination', {mobile: null, landline: '+442079460123'}],
  ['EnterHomeAddress', {addressLine1: undefined}],
  ['EnterHomeAddress', {addressPostTown: undefined}],
  ['EnterHomeAddress', {addressPostcode: ''}],
  ['GPDetails', {gp: 0}],
  ['EnterNhsNumber', {nhsNumber: null, exemptionUpdated: null}],
  // The NHS number may be skipped, and then isn't asked for again.
  ['Nomination', {nhsNumber: null}],
  ['NHSExemptions', {exemptionUpdated: null}],
  ['Nomination', {}],
])('registration goes on at %s when all is given but for %j', (route, missing) => {
  const next = getNextRegistrationStep({...complete, ...missing});
  expect(next && mapStepToOnboardingNavigation[next]).toBe(route);
});

test('registration goes on at the name when nothing is given', () =>
  expect(getNextRegistrationStep({})).toBe('fullName'));

test('the steps are numbered as they come', () =>
  expect(Object.values(RegistrationSteps).map(step => registrationStepNumbers[step].step)).toEqual([
    1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11,
  ]));

/** The screens one comes to by going back, again and again. */
function wayBack(name: string, back: (route: {name: string}) => string | undefined): string[] {
  const previous = back({name});
  return previous && previous !== 'Login' ? [name, ...wayBack(previous, back)] : [name];
}

test('the arrow leads back through the questions', () => {
  const back = getRegistrationBackNavigationDestination;
  const toAddress = ['EnterHomeAddress', 'EnterContactNumber', 'EnterDob', 'EnterName'];
  expect(wayBack('Nomination', back)).toEqual([
    'Nomination',
    'NHSExemptions',
    'EnterNhsNumber',
    'GPDetails',
    ...toAddress,
  ]);
  expect(wayBack('EnterManualAddress', back)).toEqual(['EnterManualAddress', ...toAddress]);
  expect(back({name: 'ForgotPassword'})).toBe('Login');
});

test('the arrow leads back through the switch to the NHS, and out of it at its start', () => {
  const back = getPrivateToNhsRegistrationBackNavigationDestination;
  const toAddress = ['EnterHomeAddressPrivate', 'EnterContactNumberPrivate'];
  expect(wayBack('NominationPrivate', back)).toEqual([
    'NominationPrivate',
    'NHSExemptionsPrivate',
    'EnterNhsNumberPrivate',
    'GPDetailsPrivate',
    ...toAddress,
  ]);
  expect(wayBack('EnterManualAddressPrivate', back)).toEqual(['EnterManualAddressPrivate', ...toAddress]);
});
