/*
 * Checks when new details call for an electronic identity check. Each row gives the stored
 * customer, the update and the expected answer.
 */
import {shouldCustomerIdentityBeVerifiedByTrulioo} from './electronicIdentityCheck';

const ann = {
  givenNames: 'Ann',
  familyNames: 'Lee',
  dateOfBirth: '1980-02-29',
  addressPostcode: 'LS1 1AA',
  addressStreetName: 'High Street',
  addressStreetNumber: '1',
};
/**
 * With an empty number and no building name, the address isn't complete.
 */
const houseless = {...ann, addressStreetNumber: ''};

// Values are compared exactly, so a postcode in another case counts as a move. An empty street in
// the update replaces the stored one and leaves the details incomplete, while adding a building
// name both completes the address and changes it.
test.each([
  ['a new street', ann, {addressStreetName: 'Low Street'}, true],
  ['a postcode in another case', ann, {addressPostcode: 'ls1 1aa'}, true],
  ['the same postcode', ann, {addressPostcode: 'LS1 1AA'}, false],
  ['a new name', ann, {givenNames: 'Anne'}, false],
  ['a new street, with NHS login', {...ann, isNhsLoginVerified: true}, {addressStreetName: 'Low Street'}, false],
  ['a new postcode and no street', ann, {addressPostcode: 'LS2 2BB', addressStreetName: ''}, false],
  ['a new postcode without a house', houseless, {addressPostcode: 'LS2 2BB'}, false],
  ['the house that was missing', houseless, {addressBuildingName: 'The Mill'}, true],
])('an electronic check for %s', (_change, customer, update, expected) => {
  expect(shouldCustomerIdentityBeVerifiedByTrulioo(customer, update)).toBe(expected);
});

// Forcing replaces only the need for a changed address.
test('staff can have complete details checked again, though not those from NHS login', () => {
  expect(shouldCustomerIdentityBeVerifiedByTrulioo(ann, {}, true)).toBe(true);
  expect(shouldCustomerIdentityBeVerifiedByTrulioo(houseless, {}, true)).toBe(false);
  expect(shouldCustomerIdentityBeVerifiedByTrulioo({...ann, isNhsLoginVerified: true}, {}, true)).toBe(false);
});
