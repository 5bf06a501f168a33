import {fail, model, modelValidator, pass, text, type Validator} from '@kelvo/validation';

const password = () => text(undefined, 10);

export const setPasswordModel = model({password: password(), confirmPassword: text()});

const equalTo =
  (password: string): Validator<string> =>
  input =>
    input.value === password ? pass(password) : fail(input, 'PASSWORD_MATCH', 'Passwords must match');

export const validateSetPasswordForm = () =>
  modelValidator(setPasswordModel, ({password}) => (password ? {confirmPassword: equalTo(password)} : {}));

export const setGuestPasswordModel = model({password: password()});

export const validateSetPasswordGuest = () => modelValidator(setGuestPasswordModel);

export const changePasswordModel = model({currentPassword: password(), newPassword: password()});

export const validateChangePassword = modelValidator(changePasswordModel);
