import {enumValue, modelValidator, opaqueText, optional, text, type Validated} from '@kelvo/validation';
import {OrderState} from './orderState';

export const validateUpdateOrderState = modelValidator({
  state: enumValue(OrderState),
  note: optional(text()),
  deliveryId: optional(opaqueText()),
  cancellationReasonId: optional(opaqueText()),
  cancellationReasonNote: optional(opaqueText()),
  refundReasonNote: optional(text()),
  orderToCombineId: optional(text()),
});
export type UpdateOrderState = Validated<typeof validateUpdateOrderState>;
