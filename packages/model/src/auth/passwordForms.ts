import {
  any,
  fail,
  model,
  modelValidator,
  opaqueText,
  optional,
  pass,
  type ValidationError,
  type Validator,
} from '@kelvo/validation';
import {termsAgreed} from '../consents/agreements';

// Who shows or receives a form brings the rule for passwords.

const equalTo =
  (password: string): Validator<string> =>
  ({value}) =>
    value === password
      ? pass(password)
      : fail({value, field: 'confirmPassword'}, 'PASSWORD_MATCH', 'Passwords must match');

const passwordRepeated = ({password}: {password?: string}) => (password ? {confirmPassword: equalTo(password)} : {});

export const validateChangePasswordForm = (password: Validator<string>) =>
  modelValidator({password, confirmPassword: any()}, passwordRepeated);

/** The first password of a patient whom the NHS has already verified. */
export const validateSetPasswordPreverifiedNhsPatientForm = (password: Validator<string>, mustConfirm: boolean) =>
  modelValidator(
    {
      password,
      confirmPassword: mustConfirm ? any() : optional(any()),
      agreedTermsAndConditions: termsAgreed,
      agreedMarketingComms: any(),
    },
    form => (mustConfirm ? passwordRepeated(form) : {}),
  );

export const validateSimplifiedChangePasswordForm = (password: Validator<string>) => modelValidator({password});

export const updateUserRequestModel = (password: Validator<string>) =>
  model({
    password,
    grantCode: optional(opaqueText()),
  });

export const validateUpdateUserRequest = (password: Validator<string>) =>
  modelValidator(updateUserRequestModel(password));

interface PasswordFeedback {
  warning: string;
  suggestions?: string[];
}

/** Says what the strength check found, with its first suggestion. */
export function overridePasswordValidationErrorText(error: ValidationError): ValidationError {
  if (!error.extra) return error;
  const {warning, suggestions = []} = error.extra.feedback as PasswordFeedback;
  const suggestion = suggestions.length > 0 ? ` (${suggestions[0]})` : '';
  return {...error, text: `Password must meet security requirements. ${warning}${suggestion}`};
}
