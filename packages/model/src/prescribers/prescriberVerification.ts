import {model, modelValidator, opaqueText, type Validated} from '@kelvo/validation';

// The code itself travels by another way: a request names only what is verified.

export const createPrescriberAuthCodeVerificationRequestModel = model({
  prescriberId: opaqueText(),
  verificationId: opaqueText(),
});
export type CreatePrescriberAuthCodeVerificationRequest = Validated<
  typeof createPrescriberAuthCodeVerificationRequestModel
>;
export const validateCreatePrescriberAuthCodeVerificationRequestModel = modelValidator(
  createPrescriberAuthCodeVerificationRequestModel,
);

/** For one prescription. */
export const createPrescriberCodeVerificationRequestModel = model({
  prescriptionId: opaqueText(),
  ...createPrescriberAuthCodeVerificationRequestModel,
});
export type CreatePrescriberCodeVerificationRequest = Validated<typeof createPrescriberCodeVerificationRequestModel>;
export const validateCreatePrescriberCodeVerificationRequestModel = modelValidator(
  createPrescriberCodeVerificationRequestModel,
);
