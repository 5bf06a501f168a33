import {model, modelValidator, opaqueText, text} from '@kelvo/validation';

export const passwordLoginModel = model({
  username: text(),
  password: opaqueText(),
});
export const validatePasswordLogin = modelValidator(passwordLoginModel);

export const emailLoginCheckModel = model({username: text()});

/** The patient enters the password once more before a change of the account. */
export const confirmPasswordModel = model({password: opaqueText()});
export const validateConfirmPassword = modelValidator(confirmPasswordModel);
