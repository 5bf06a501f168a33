/*
 * Runs the consent validators on good and bad input and compares the errors they return.
 */
import {validateCustomerConsentUpdateRequest} from './customerConsent';
import {validateDataConsent} from './dataConsent';

const change = {consentType: 'nomination', consentState: true};

// Both fields are optional, so an empty request passes. A single change under updates is refused,
// not wrapped into a list.
test.each([
  [{update: change}, []],
  [{updates: [change]}, []],
  [{}, []],
  [{update: {...change, consentType: 'marketing'}}, ['EXPECTED_VALUE']],
  [{update: {consentType: 'nomination'}}, ['EXPECTED_BOOLEAN']],
  [{updates: change}, ['EXPECTED_ARRAY']],
])('the consent change %j is answered with %j', (value, ids) => {
  expect(validateCustomerConsentUpdateRequest({value}).errors.map(({id}) => id)).toEqual(ids);
});

test('data consents are booleans, any of them', () => {
  expect(validateDataConsent({value: {share_with_nhs: false}})).toEqual({value: {share_with_nhs: false}, errors: []});
  expect(validateDataConsent({value: {share_with_nhs: 'yes'}}).errors).toMatchObject([{field: 'share_with_nhs'}]);
  // A key that the model doesn't know is an error, not silently dropped.
  expect(validateDataConsent({value: {share_with_everybody: true}}).errors).toHaveLength(1);
});
