import {model, modelValidator, opaqueText, optional, type Validated} from '@kelvo/validation';

export const registerApiUserRequestModel = model({
  healthcareProviderId: optional(opaqueText()),
  name: opaqueText(),
});
export type RegisterApiUserRequest = Validated<typeof registerApiUserRequestModel>;
export const validateRegisterApiUserRequest = modelValidator(registerApiUserRequestModel);
