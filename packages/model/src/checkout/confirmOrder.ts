import {bool, model, modelValidator, optional, type Validated} from '@kelvo/validation';
import {validatePaymentInfo} from '../payments/paymentInfo';

export const ConfirmOrderRequestModel = model({
  /** Left out when there is nothing to pay. */
  paymentInfo: optional(validatePaymentInfo),
  isMarketingPreferenceEnabled: optional(bool()),
  isTermsAndConditionAccepted: optional(bool()),
});
export type ConfirmOrderRequest = Validated<typeof ConfirmOrderRequestModel>;
export const validateConfirmOrderRequest = modelValidator(ConfirmOrderRequestModel);
