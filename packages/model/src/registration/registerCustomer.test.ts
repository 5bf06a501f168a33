/*
 * Checks the validators for registering a customer, for the GP step and for completing a guest's
 * registration. A sample registration with values as text shows what is converted, and altered
 * copies of it show which faults are reported and in what order.
 */
import {password} from '@kelvo/password-strength-validator';
import {
  validateCompleteGuestCustomerRegistrationCmd,
  validateRegisterCustomerRequest,
  validateRegisterGp,
} from './registerCustomer';

/**
 * With `parse`, text is converted to the type of its field, such as '12' to the number 12.
 */
const options = {parse: true};

/**
 * The names cover an accent, an apostrophe and a hyphen, and the birthday is a leap day. The terms
 * are not agreed to, which this request allows, since it asks for a boolean and not for true.
 */
const registration = {
  gp: '12',
  nhsNumber: '1234567890',
  dateOfBirth: '1980-02-29',
  addressPostTown: 'leeds',
  addressPostcode: 'ls1 1aa',
  addressLine1: '1 High Street',
  givenNames: 'José',
  familyNames: "O'Neil-Smith",
  agreedTermsAndConditions: false,
};

test('a registration is accepted as the screens send it, and converted', () => {
  // Town and postcode come back in capitals and the mobile number in international form. The empty
  // landline is accepted and kept as it is.
  expect(
    validateRegisterCustomerRequest({value: {...registration, mobile: '07700 900123', landline: ''}, options}),
  ).toEqual({
    value: {
      ...registration,
      gp: 12,
      dateOfBirth: expect.any(Date),
      addressPostTown: 'LEEDS',
      addressPostcode: 'LS1 1AA',
      mobile: '+447700900123',
      landline: '',
    },
    errors: [],
  });
});

test('a registration names each wrong field, in the order of the form', () => {
  const value = {
    ...registration,
    nickname: 'Joe',
    crowdCubeStatus: 'bored',
    exemptionCode: 'none',
    gp: '',
    mobile: '1',
  };
  const {errors} = validateRegisterCustomerRequest({value, options});
  // Faults follow the order of the model, not of the value: `gp` is reported before
  // `exemptionCode` although it was set later. The unknown `nickname` comes last.
  expect(errors.map(({field}) => field)).toEqual(['mobile', 'gp', 'exemptionCode', 'crowdCubeStatus', 'nickname']);
});

test('the GP step checks the NHS number when there is one', () => {
  expect(validateRegisterGp({value: {gp: '12'}, options})).toEqual({value: {gp: 12}, errors: []});
  // The weighted sum of the first nine digits is 210, which leaves 1 when divided by 11 and calls
  // for a check digit of 10, which can't exist. The full registration accepts the same number, as
  // it takes any text there.
  const {errors} = validateRegisterGp({value: {gp: '12', nhsNumber: registration.nhsNumber}, options});
  expect(errors.map(({id}) => id)).toEqual(['EXPECTED_NHS_NUMBER']);
});

test('a guest becomes a full user with a password and the terms', () => {
  // The rule for passwords is passed in, as the validator has none of its own.
  const validate = validateCompleteGuestCustomerRegistrationCmd(password());
  expect(validate({value: {password: 'long enough', agreedTermsAndConditions: true}}).errors).toEqual([]);
  expect(validate({value: {password: 'long enough', agreedTermsAndConditions: false}}).errors).toEqual([
    {id: 'REQUIRED', field: 'agreedTermsAndConditions', text: 'You must agree to the terms and conditions'},
  ]);
});
