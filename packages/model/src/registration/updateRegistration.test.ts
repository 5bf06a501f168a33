/*
 * Checks the rules that depend on several fields at once: an address needs its main parts and a
 * contact number, and names come with the terms. A second table checks that three other validators
 * ask for a contact number in the same way.
 */
import type {Validator} from '@kelvo/validation';
import {validateContactDetails, validateUpdateContactDetails} from '../customers/contactDetails';
import {validateUpdateCustomerStaffRequest} from '../customers/updateCustomer';
import {faults} from '../testing';
import {validateUpdateCustomerRegistration} from './updateRegistration';

/**
 * Sorting makes the comparison independent of the order in which rules report, so expected lists
 * must be in alphabetical order.
 */
const check = (validate: Validator, value: object) => faults(validate, value, {parse: true}).sort();

/**
 * Without any number both fields are reported, since either of them would settle it.
 */
const noNumber = ['landline EXPECTED_AT_LEAST_ONE_NUMBER', 'mobile EXPECTED_MOBILE_NUMBER'];
const address = {addressLine1: '1 High Street', addressPostTown: 'Leeds', addressPostcode: 'LS1 1AA'};

// Each row is a partial registration and its faults. A lone postcode calls for the first line, the
// town and a number. A mobile number that is too short is reported for its form alone, because a
// number was given. Refused terms don't ask for names, as false doesn't count as an answer.
test.each([
  [{}, []],
  [{nhsNumber: '943 476 5919', isFirstVisit: true}, []],
  [{...address, landline: '0113 496 0123'}, []],
  [address, noNumber],
  [{addressPostcode: 'LS1 1AA'}, ['addressLine1 EXPECTED_STRING', 'addressPostTown EXPECTED_STRING', ...noNumber]],
  [{...address, mobile: '07700 900'}, ['mobile EXPECTED_UK_MOBILE']],
  [{givenNames: 'Ann', familyNames: 'Lee', agreedTermsAndConditions: true}, []],
  [{givenNames: 'Ann'}, ['agreedTermsAndConditions EXPECTED_VALUE', 'familyNames EXPECTED_STRING']],
  [{agreedTermsAndConditions: true}, ['familyNames EXPECTED_STRING', 'givenNames EXPECTED_STRING']],
  [{agreedTermsAndConditions: false}, ['agreedTermsAndConditions REQUIRED']],
])('a registration that goes on with %j misses %j', (value, errors) => {
  expect(check(validateUpdateCustomerRegistration, value)).toEqual(errors);
});

/**
 * The other fields that a staff change needs, so that the faults below concern the numbers alone.
 */
const staffUpdate = {
  givenNames: 'Ann',
  familyNames: 'Lee',
  dateOfBirth: '1980-02-29',
  email: 'ann@lee.uk',
  healthcareProviderIds: ['NHS'],
  autoOrderingStatus: false,
};

test.each([
  ['new contact details', validateUpdateContactDetails, {}],
  ['the contact details of a registration', validateContactDetails, {agreedTermsAndConditions: true}],
  ["staff's change of a customer", validateUpdateCustomerStaffRequest, staffUpdate],
])('%s need a number, whichever', (_what, validate, value) => {
  // Null and an empty text both count as no number.
  expect(check(validate, {...value, mobile: null, landline: ''})).toEqual(noNumber);
  expect(check(validate, {...value, mobile: '07700 900123'})).toEqual([]);
  expect(check(validate, {...value, landline: '0113 496 0123'})).toEqual([]);
});
