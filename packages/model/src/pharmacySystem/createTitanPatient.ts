import {model, modelValidator, opaqueText, type Validated} from '@kelvo/validation';

export const createTitanPatientRequestModel = model({
  customerId: opaqueText(),
});
export type CreateTitanPatientRequest = Validated<typeof createTitanPatientRequestModel>;
export const validateCreateTitanPatientRequest = modelValidator(createTitanPatientRequestModel);
