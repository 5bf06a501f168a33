import {email, model, modelValidator, type Validator} from '@kelvo/validation';

export const newEmailModel = model({
  newEmail: email(),
  confirmNewEmail: email(),
});

const repeats =
  (newEmail: string): Validator =>
  ({value, field}) => ({
    value,
    errors:
      value === newEmail ? [] : [{id: 'NEW_EMAIL_MATCH', field, text: 'Please ensure both email addresses match.'}],
  });

export const validateNewEmailAddress = () =>
  modelValidator(newEmailModel, ({newEmail}) => (newEmail ? {confirmNewEmail: repeats(newEmail)} : {}));
