import {isoDateTime, model, modelValidator, opaqueText, optional, type Validated} from '@kelvo/validation';

export const updateOrderRequestModel = model({
  consultationId: opaqueText(),
  consultationJoinDateTime: optional(isoDateTime()),
  additionalRequirements: optional(opaqueText()),
});
export type UpdateOrderRequest = Validated<typeof updateOrderRequestModel>;
export const validateUpdateOrderRequest = modelValidator(updateOrderRequestModel);
