import {email, fail, model, modelValidator, pass, type Validator} from '@kelvo/validation';

export const newEmailModel = model({
  newEmail: email(),
  confirmNewEmail: email(),
});

const equalTo =
  (newEmail: string): Validator<string> =>
  input =>
    input.value === newEmail
      ? pass(newEmail)
      : fail(input, 'NEW_EMAIL_MATCH', 'Please ensure both email addresses match.');

export const validateNewEmailAddress = () =>
  modelValidator(newEmailModel, ({newEmail}) => (newEmail ? {confirmNewEmail: equalTo(newEmail)} : {}));
