import {registrationBack} from './registrationBack';

test.each([
  // route, ordinary, through NHS login, the same with a GP entered by hand
  ['VerifyEmail', 'Login', 'Login', 'Login'],
  ['EnterDob', 'EnterName', undefined, undefined],
  ['EnterContactNumber', 'EnterDob', undefined, undefined],
  ['EnterHomeAddress', 'EnterContactNumber', 'EnterContactNumber', 'EnterContactNumber'],
  ['EnterManualAddress', 'EnterHomeAddress', 'EnterHomeAddress', 'EnterHomeAddress'],
  ['GPDetails', 'EnterHomeAddress', 'EnterHomeAddress', 'EnterHomeAddress'],
  ['EnterNhsNumber', 'GPDetails', 'GPDetails', 'GPDetails'],
  ['NHSExemptions', 'EnterNhsNumber', 'EnterHomeAddress', 'GPDetails'],
  ['Nomination', 'NHSExemptions', 'NHSExemptions', 'NHSExemptions'],
])('the arrow of %s leads to %s, after NHS login to %s or %s', (route, ordinary, nhsLogin, byHand) => {
  expect(registrationBack(route, {isNhsLogin: false, gpIsEnteredByHand: false})).toBe(ordinary);
  expect(registrationBack(route, {isNhsLogin: true, gpIsEnteredByHand: false})).toBe(nhsLogin);
  expect(registrationBack(route, {isNhsLogin: true, gpIsEnteredByHand: true})).toBe(byHand);
});
