import {model, modelValidator, opaqueText, text, type Validated} from '@kelvo/validation';

export const registerBiometricsModel = model({
  publicKey: text(),
  deviceId: text(),
});
export type RegisterBiometrics = Validated<typeof registerBiometricsModel>;
export const validateCustomerBiometricsRequest = modelValidator(registerBiometricsModel);

export const verifyBiometricsLoginModel = model({
  /** Of `payload`, by the key that the device registered. */
  signature: opaqueText(),
  payload: opaqueText(),
  userId: opaqueText(),
  client_id: opaqueText(),
  scope: opaqueText(),
  deviceId: opaqueText(),
});
export type VerifyBiometricsLogin = Validated<typeof verifyBiometricsLoginModel>;
export const validateVerifyBiometricsLogin = modelValidator(verifyBiometricsLoginModel);

export const removeBiometricsLoginModel = model({
  deviceId: opaqueText(),
  client_id: opaqueText(),
});
export type RemoveBiometricsLogin = Validated<typeof removeBiometricsLoginModel>;
export const validateRemoveBiometricsLogin = modelValidator(removeBiometricsLoginModel);
