import {bool, model, modelValidator, nullable, opaqueText, optional, text, type Validated} from '@kelvo/validation';
import {addressModel} from '../addresses/address';
import {validatePaymentInfo} from '../payments/paymentInfo';

export const OrderCheckoutRequestType = {
  Get: 'get',
  Preview: 'preview',
  Save: 'save',
  Commit: 'commit',
} as const;
export type OrderCheckoutRequestType = (typeof OrderCheckoutRequestType)[keyof typeof OrderCheckoutRequestType];

export const orderCheckoutAddressModel = model({
  hash: optional(text()),
  ...addressModel,
  line2: optional(nullable(text())),
  line3: optional(nullable(text())),
});
export type OrderCheckoutAddress = Validated<typeof orderCheckoutAddressModel>;
export const validateOrderCheckoutAddress = modelValidator(orderCheckoutAddressModel);

const orderCheckoutSettableDataModel = model({
  /** Of the checkout record as the last answer gave it. */
  hash: opaqueText(),
  selectedAddress: optional(validateOrderCheckoutAddress),
  selectedDeliveryOptionId: optional(opaqueText()),
  selectedTimeslotId: optional(opaqueText()),
  selectedPaymentInfo: optional(validatePaymentInfo),
  selectedDeliveryInstructions: optional(text()),
  selectedCancellationReasonId: optional(opaqueText()),
  selectedCancellationReasonNote: optional(text()),
  selectedTermsAndConditionsAgreed: optional(bool()),
  selectedMarketingPreference: optional(bool()),
});
export type OrderCheckoutSettableData = Validated<typeof orderCheckoutSettableDataModel>;
export const validateOrderCheckoutSettableDataModel = modelValidator(orderCheckoutSettableDataModel);
