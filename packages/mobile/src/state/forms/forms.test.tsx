import type {Validator} from '@kelvo/validation';
import {act, renderHook, waitFor} from '@testing-library/react-native';
import {validateChangePassword, validateSetPasswordForm, validateSetPasswordGuest} from './passwordForms';
import {
  validateContactNumber,
  validateDob,
  validateEnterNames,
  validateNhsNumber,
  validateNhsNumberRequired,
  validateRegisterAddress,
  validateRegisterForm,
  validateRegisterNomination,
} from './registrationForms';
import {useValidatedForm} from './useValidatedForm';
import {useValidationResolver} from './useValidationResolver';

const resolve = (validator: Validator, record: object) =>
  renderHook(() => useValidationResolver(validator)).result.current(record);

const home = {addressLine1: '1 High Street', addressPostTown: 'London', addressPostcode: 'n1 1aa'};
const agreed = {agreedTermsAndConditions: true, agreedSurgery: true};

test.each<[string, Validator, object, object]>([
  [
    'names are trimmed, and take the apostrophe that a phone writes',
    validateEnterNames,
    {familyNames: ' O’Brien ', givenNames: 'Ann'},
    {familyNames: "O'Brien", givenNames: 'Ann'},
  ],
  [
    'a date of birth becomes a date',
    validateDob,
    {dateOfBirth: '1980-02-01'},
    {dateOfBirth: new Date('1980-02-01T00:00:00Z')},
  ],
  [
    'phone numbers get one form, and the marketing box is left out',
    validateContactNumber,
    {mobile: '07700 900123', landline: '', agreedMarketingComms: true},
    {mobile: '+447700900123', landline: ''},
  ],
  ['no phone number will do', validateContactNumber, {mobile: null}, {mobile: null}],
  ['the NHS number may be skipped', validateNhsNumber, {nhsNumber: ''}, {nhsNumber: ''}],
  [
    'town and postcode are upper-cased',
    validateRegisterAddress,
    {...home, addressLine2: ''},
    {addressLine1: '1 High Street', addressLine2: '', addressPostTown: 'LONDON', addressPostcode: 'N1 1AA'},
  ],
  [
    'a ticked nomination is a yes',
    validateRegisterNomination,
    {agreedNomination: 'on', agreedMarketingComms: false},
    {agreedNomination: true, agreedMarketingComms: false},
  ],
  [
    'a sign-up needs an address and both agreements',
    validateRegisterForm,
    {email: ' ann@example.com ', givenNames: '', ...agreed},
    {email: 'ann@example.com', ...agreed},
  ],
  [
    'passwords are trimmed',
    validateSetPasswordForm(),
    {password: ' correct horse ', confirmPassword: 'correct horse'},
    {password: 'correct horse', confirmPassword: 'correct horse'},
  ],
])('%s', (_rule, validator, record, values) => expect(resolve(validator, record)).toEqual({values, errors: {}}));

test.each<[Validator, object, object]>([
  [
    validateEnterNames,
    {familyNames: 'L€€', givenNames: ''},
    {familyNames: 'Special characters not allowed', givenNames: 'Required'},
  ],
  [validateContactNumber, {mobile: '0207'}, {mobile: 'Enter a valid UK mobile number'}],
  [validateNhsNumber, {nhsNumber: '9434765918'}, {nhsNumber: 'Expected valid NHS number'}],
  [validateNhsNumberRequired, {nhsNumber: ''}, {nhsNumber: 'Expected valid NHS number'}],
  [validateRegisterAddress, {...home, addressLine1: ' '}, {addressLine1: 'Required'}],
  [
    validateRegisterNomination,
    {agreedNomination: false},
    {agreedNomination: 'You must nominate Kelvo - Digital Pharmacy to benefit from Kelvo.'},
  ],
  [
    validateRegisterForm,
    {email: 'ann@', agreedTermsAndConditions: false, agreedSurgery: true},
    {email: 'Enter a valid email address', agreedTermsAndConditions: 'Expected one of true'},
  ],
  [
    validateSetPasswordForm(),
    {password: 'correct horse', confirmPassword: 'correct horsf'},
    {confirmPassword: 'Passwords must match'},
  ],
  // Two errors of one field: the later is shown.
  [
    validateSetPasswordForm(),
    {password: '123456789 ', confirmPassword: ''},
    {password: 'Must be at least 10 characters', confirmPassword: 'Passwords must match'},
  ],
  [
    validateSetPasswordForm(),
    {password: '', confirmPassword: 'correct horse'},
    {password: 'Must be at least 10 characters'},
  ],
  [validateSetPasswordGuest(), {password: '123456789'}, {password: 'Must be at least 10 characters'}],
  [
    validateChangePassword,
    {currentPassword: 'correct horse', newPassword: 'horse'},
    {newPassword: 'Must be at least 10 characters'},
  ],
])('a form says what is wrong %#', (validator, record, errors) =>
  expect(resolve(validator, record)).toEqual({values: {}, errors}),
);

test('a form shows the text of each field until it is right, and submits the converted record', async () => {
  const {result} = renderHook(() =>
    useValidatedForm(validateRegisterAddress, {
      mode: 'onChange',
      defaultValues: {...home, addressLine1: ''},
    }),
  );
  const submit = jest.fn();
  await act(() => result.current.handleSubmit(submit)());
  expect(result.current.errors).toEqual({addressLine1: 'Required'});
  expect(submit).not.toHaveBeenCalled();

  act(() => result.current.setValue('addressLine1', '1 High Street', {shouldValidate: true}));
  await waitFor(() => expect(result.current.errors.addressLine1).toBeUndefined());
  await act(() => result.current.handleSubmit(({addressPostcode}) => submit(addressPostcode))());
  expect(submit).toHaveBeenCalledWith('N1 1AA');
});

test('an error can be put in other words on its way to the form', () => {
  const mapError = jest.fn(error => ({...error, text: `${error.id}!`}));
  const {result, rerender} = renderHook(() => useValidationResolver(validateNhsNumberRequired, mapError));
  const resolver = result.current;
  expect(resolver({nhsNumber: 'x'}).errors).toEqual({nhsNumber: 'EXPECTED_NHS_NUMBER!'});
  rerender({});
  expect(result.current).toBe(resolver);
});
