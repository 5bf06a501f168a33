import {password} from '@kelvo/password-strength-validator';
import type {Validator} from '@kelvo/validation';
import {
  overridePasswordValidationErrorText,
  validateChangePasswordForm,
  validateSetPasswordPreverifiedNhsPatientForm,
} from './passwordForms';

const change = validateChangePasswordForm(password());
const setAndConfirm = validateSetPasswordPreverifiedNhsPatientForm(password(), true);
const set = validateSetPasswordPreverifiedNhsPatientForm(password(), false);

const short = 'Password must be 10 characters long';
const different = 'Passwords must match';
const terms = 'You must agree to the terms and conditions';

const matching = {password: 'long enough', confirmPassword: 'long enough'};
const unconfirmed = {password: 'long enough'};

test.each<[string, object, Record<string, string>, Validator]>([
  ['change', matching, {}, change],
  ['change', {...matching, confirmPassword: 'Long enough'}, {confirmPassword: different}, change],
  ['change', unconfirmed, {confirmPassword: different}, change],
  ['change', {password: 'short', confirmPassword: 'other'}, {password: short}, change],
  ['set and confirm', {...unconfirmed, agreedTermsAndConditions: true}, {confirmPassword: different}, setAndConfirm],
  ['set', {...unconfirmed, agreedTermsAndConditions: true}, {}, set],
  ['set', {...matching, agreedTermsAndConditions: false}, {agreedTermsAndConditions: terms}, set],
])('to %s a password with %j is answered with %j', (_form, value, expected, validate) => {
  const {errors} = validate({value});
  expect(Object.fromEntries(errors.map(({field, text}) => [field, text]))).toEqual(expected);
});

test.each([
  [undefined, 'Too weak'],
  [{warning: 'A common word.'}, 'Password must meet security requirements. A common word.'],
  [{warning: 'A common word.', suggestions: []}, 'Password must meet security requirements. A common word.'],
  [
    {warning: 'A common word.', suggestions: ['Add more words', 'Avoid dates']},
    'Password must meet security requirements. A common word. (Add more words)',
  ],
])('with the feedback %j a weak password is explained as "%s"', (feedback, text) => {
  const error = {
    id: 'EXPECTED_SECURE_PASSWORD',
    text: 'Too weak',
    field: 'password',
    ...(feedback && {extra: {feedback}}),
  };
  expect(overridePasswordValidationErrorText(error)).toEqual({...error, text});
});
