import {array, model, modelValidator, opaqueText, type Validated} from '@kelvo/validation';
import {validateCreateOrderItem, validateEditOrderItem} from './orderItem';
import {orderTermsModel} from './orderTerms';

export const editOrderModel = model({
  addedItems: array(validateCreateOrderItem),
  removedItemIds: array(opaqueText()),
  ...orderTermsModel,
  modifiedItems: array(validateEditOrderItem),
});
export type EditOrder = Validated<typeof editOrderModel>;
export const validateEditOrder = modelValidator(editOrderModel);
