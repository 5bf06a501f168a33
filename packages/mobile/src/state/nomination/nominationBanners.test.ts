import type {Customer} from '@kelvo/model';
import {showNominationRemoved, showVerificationInProgressBanner} from './nominationBanners';

const nhs = {id: 'NHS', isPrivateProvider: false};
const clinic = {id: 'clinic', isPrivateProvider: true};

test.each<[boolean, Partial<Customer>]>([
  [true, {nominationConsent: false, isNhsVerified: true, healthcareProviders: [clinic, nhs]}],
  [true, {nominationConsent: false, isNhsVerified: true, healthcareProviders: [{id: 'NHS'}]}],
  [false, {nominationConsent: true, isNhsVerified: true, healthcareProviders: [nhs]}],
  [false, {isNhsVerified: true, healthcareProviders: [nhs]}],
  [false, {nominationConsent: false, healthcareProviders: [nhs]}],
  [false, {nominationConsent: false, isNhsVerified: true, healthcareProviders: [clinic]}],
  [false, {nominationConsent: false, isNhsVerified: true}],
])('the nomination was removed: %s for %j', (removed, customer) =>
  expect(showNominationRemoved({id: 'patient', ...customer})).toBe(removed),
);

test('nobody has removed nothing', () => expect(showNominationRemoved()).toBe(false));

test.each<[boolean, boolean | undefined, Partial<Customer>]>([
  [true, true, {nominationConsent: true}],
  [false, true, {nominationConsent: true, isNhsVerified: true}],
  [false, true, {nominationConsent: false}],
  [false, true, {}],
  [false, false, {nominationConsent: true}],
  [false, undefined, {nominationConsent: true}],
])('the verification is in progress: %s for private: %s, %j', (inProgress, isPrivate, customer) =>
  expect(showVerificationInProgressBanner({isPrivate, customer: {id: 'patient', ...customer}})).toBe(inProgress),
);
