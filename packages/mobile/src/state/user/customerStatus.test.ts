import {type Customer, CustomerType} from '@kelvo/model';
import {capitalizeCustomerNames, getCurrentCustomerStatus} from './customerStatus';

const nhs = {id: 'NHS'};
const clinic = {id: 'KELVO_CLINIC', isPrivateProvider: true};
const nominated: Partial<Customer> = {nomination: {}, nominationConsent: true, isNhsVerified: true, isEnroled: true};

test.each<[string, Partial<Customer>, string[]]>([
  ['of the NHS', {healthcareProviders: [nhs], ...nominated}, ['isEnrolled', 'isNominated', 'customerHasNhsProvider']],
  [
    'not yet checked',
    {healthcareProviders: [nhs], nominationConsent: true},
    ['idUploadRequired', 'awaitingVerification', 'customerHasNhsProvider'],
  ],
  [
    'of a clinic and the NHS',
    {healthcareProviders: [nhs, clinic], ...nominated},
    ['isEnrolled', 'isPrivate', 'customerHasNhsProvider'],
  ],
  ['of a clinic alone', {healthcareProviders: [clinic]}, ['isPrivate', 'shouldShowPrivateToNhs']],
  ['who is a guest', {healthcareProviders: [clinic], customerType: CustomerType.GuestUser}, ['isGuest']],
  [
    'whose providers are null',
    JSON.parse('{"healthcareProviders": null, "nomination": {}}'),
    ['isNominated', 'idUploadRequired'],
  ],
  ['of nobody', {nomination: {}}, ['isNominated', 'idUploadRequired']],
])('a patient %s', (_who, fields, expected) => {
  const {customer, ...flags} = getCurrentCustomerStatus({id: 'patient', ...fields});
  expect(customer).toEqual({id: 'patient', ...fields});
  expect(
    Object.entries(flags)
      .flatMap(([flag, isOn]) => (isOn ? flag : []))
      .sort(),
  ).toEqual(expected.sort());
});

test('names begin with a capital and are otherwise left alone', () => {
  expect(capitalizeCustomerNames("ann  o'neil MC")).toBe("Ann  O'neil MC");
});
