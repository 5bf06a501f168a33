/*
 * Checks the rules that read a customer's status from the record, and the identity check against a
 * provider. The status rules are pure functions over partial records, so the tables pass just the
 * fields that matter to a row. The identity check gets its provider and its store as functions,
 * which lets the tests replace both and look at what would be stored.
 */
import type {Customer} from './customer';
import {
  getCustomerFullName,
  getCustomerIdentityVerification,
  isCustomerAwaitingNhsVerification,
  isCustomerExempt,
  isCustomerNhsPatient,
  isCustomerNhsPatientOnlyWithoutNhsLogin,
  isCustomerNominated,
  isCustomerNotificationsPermitted,
  isCustomerPrivatePatientOnly,
  isIdentificationUploadRequired,
} from './customerStatus';
import {verifyIdentity} from './identityVerification';

const nhs = {id: 'NHS'};
const clinic = {id: 'Didozer'};

// An empty record stands for a registration that has barely begun: nothing is confirmed, so a
// proof of identity is required.
test('no rule fails on an empty record', () => {
  expect(isCustomerExempt({})).toBe(false);
  expect(isCustomerNhsPatient({})).toBe(false);
  expect(isCustomerNominated({})).toBe(false);
  expect(isIdentificationUploadRequired({})).toBe(true);
  expect(getCustomerFullName({})).toBeUndefined();
});

test.each<[string | null | undefined, boolean]>([
  ['F', true],
  ['U', true],
  ['W', false],
  ['none', false],
  [null, false],
  [undefined, false],
])('a customer with the exemption %s is exempt: %s', (exemptionCode, isExempt) => {
  // The cast lets the table hold texts such as 'none' that aren't exemption codes.
  expect(isCustomerExempt({exemptionCode} as Partial<Customer>)).toBe(isExempt);
});

// The list must hold exactly one provider, and that one the NHS. The empty list shows why the
// length is checked: every() alone is true for it.
test.each([
  [[nhs], false, true],
  [[nhs], true, false],
  [[nhs, clinic], false, false],
  [[clinic], false, false],
  [[], false, false],
])('providers %j with NHS login %s: NHS only without NHS login is %s', (providers, hasNhsLogin, expected) => {
  expect(isCustomerNhsPatientOnlyWithoutNhsLogin(providers, hasNhsLogin)).toBe(expected);
});

// Having no provider at all counts as private, because the rule is simply the opposite of being an
// NHS patient.
test.each([
  [[nhs], false],
  [[nhs, clinic], false],
  [[clinic], true],
  [[], true],
])('a customer of the providers %j is a private patient only: %s', (healthcareProviders, expected) => {
  expect(isCustomerPrivatePatientOnly({healthcareProviders})).toBe(expected);
});

// One blocking tag is enough, whatever other tags stand beside it; a customer without tags may be
// notified.
test.each<[Customer['tags'], boolean]>([
  [undefined, true],
  [['talkhealth', 'erd'], true],
  [['erd', 'dosette'], false],
  [['hovasta legacy'], false],
])('a customer with the tags %j may get notifications: %s', (tags, expected) => {
  expect(isCustomerNotificationsPermitted({tags})).toBe(expected);
});

// A file or an NHS login counts as showing who one is. The first row has both, but the NHS has
// confirmed it already; the last has neither, so there is nothing to wait for yet.
test.each<[Partial<Customer>, boolean]>([
  [{isNhsVerified: true, isNhsLoginVerified: true, proofOfIdentityFileId: 'file'}, false],
  [{isNhsVerified: false, proofOfIdentityFileId: 'file'}, true],
  [{isNhsLoginVerified: true}, true],
  [{externalIdentityVerificationStatus: 'Failed', isTruliooVerified: false}, false],
])('%j: awaits the verification by the NHS: %s', (customer, expected) => {
  expect(isCustomerAwaitingNhsVerification(customer)).toBe(expected);
});

// Any one positive source is enough, so a failed or false check doesn't cancel a later true one.
// An uploaded file never makes the customer verified, it only ends the demand for an upload, and
// an empty file id counts as no file.
test.each<[Partial<Customer>, true | null, boolean]>([
  [{externalIdentityVerificationStatus: 'Passed'}, true, false],
  [{externalIdentityVerificationStatus: 'Failed'}, null, true],
  [{externalIdentityVerificationStatus: 'Failed', isTruliooVerified: true}, true, false],
  [{externalIdentityVerificationStatus: 'Failed', proofOfIdentityFileId: 'file'}, null, false],
  [{isTruliooVerified: false, isNhsLoginVerified: true}, true, false],
  [{isNhsLoginVerified: false, proofOfIdentityFileId: ''}, null, true],
])('%j: verified is %s, must upload a proof of identity: %s', (customer, isVerified, mustUpload) => {
  expect(getCustomerIdentityVerification(customer)).toBe(isVerified);
  expect(isIdentificationUploadRequired(customer)).toBe(mustUpload);
});

test('a full name needs both names', () => {
  expect(getCustomerFullName({givenNames: 'Ann', familyNames: 'Lee'})).toBe('Ann Lee');
  expect(getCustomerFullName({givenNames: 'Ann', familyNames: ''})).toBeUndefined();
});

// Passing takes a match of both names with the date of birth and a match of both names with the
// postcode. These may come from two results or from one.
describe('the identity check', () => {
  const byBirth = {givenNames: true, familyNames: true, dateOfBirth: true};
  const byPostcode = {givenNames: true, familyNames: true, addressPostcode: true};

  // In the fourth row the results together cover every field, yet the check fails: the postcode
  // matched without the names, and fields aren't combined across results.
  test.each([
    [[byBirth, byPostcode], true],
    [[{...byBirth, ...byPostcode}], true],
    [[byBirth], false],
    [[byBirth, {addressPostcode: true}], false],
    [[], false],
  ])('%j gives %s, and is stored', async (results, passes) => {
    const store = jest.fn().mockResolvedValue(undefined);
    const outcome = await verifyIdentity('user', 'input', {
      verifyIdentityWithVerificationProvider: async () => ({results}),
      storeIdentityVerificationResult: store,
    });
    expect(outcome).toBe(passes);
    // A failed check is stored as well, with the same outcome that the caller gets and the
    // provider's results.
    expect(store).toHaveBeenCalledWith('Trulioo', {userId: 'user', result: passes, data: {results}});
  });

  test('stores nothing when the provider gives no answer', async () => {
    const store = jest.fn();
    // Not awaited here, so that the rejection can be asserted below.
    const check = verifyIdentity('user', 'input', {
      verifyIdentityWithVerificationProvider: () => Promise.reject(new Error('No answer')),
      storeIdentityVerificationResult: store,
    });
    await expect(check).rejects.toThrow('No answer');
    // An error from the provider reaches the caller and must not be recorded as a failed check.
    expect(store).not.toHaveBeenCalled();
  });
});
