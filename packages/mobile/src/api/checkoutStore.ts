import type {
  CheckoutDeliveryAddresses,
  CheckoutDeliveryOption,
  CheckoutMetaData,
  CheckoutOrderSummary,
  CheckoutReviewItem,
  ConfirmDeliveryOptionRequest,
  ConfirmOrderRequest,
  ConfirmOrderResult,
  RequestCancellation,
  SetDeliveryAddressRequest,
} from '@kelvo/model';
import {unlessBlank} from '@kelvo/utilities';
import {type ApiClient, path} from './apiClient';

interface OfOrder {
  orderId: string;
}

/** The checkout in three steps. */
export class CheckoutStore {
  constructor(readonly api: ApiClient) {}

  getReviewItems({orderId}: OfOrder): Promise<CheckoutReviewItem[]> {
    return this.api.getMultiple({url: path`/checkout/${orderId}/review-items`});
  }

  getMetaData({orderId}: OfOrder): Promise<CheckoutMetaData> {
    return this.api.get({url: path`/checkout/${orderId}/meta`});
  }

  getDeliveryAddresses({orderId}: OfOrder): Promise<CheckoutDeliveryAddresses> {
    return this.api.get({url: path`/checkout/${orderId}/delivery-address`});
  }

  setSelectedDeliveryAddress({
    orderId,
    setDeliveryAddressRequest,
  }: OfOrder & {setDeliveryAddressRequest: SetDeliveryAddressRequest}): Promise<unknown> {
    return this.api.create({url: path`/checkout/${orderId}/delivery-address`, attributes: setDeliveryAddressRequest});
  }

  getSummary({orderId}: OfOrder): Promise<CheckoutOrderSummary> {
    return this.api.get({url: path`/checkout/${orderId}/summary`});
  }

  getDeliveryOptions({orderId}: OfOrder): Promise<CheckoutDeliveryOption[]> {
    return this.api.get({url: path`/checkout/${orderId}/delivery-options`});
  }

  confirmDeliveryOption({
    orderId,
    deliveryOptionId,
    timeslotId,
    deliveryInstructions,
  }: OfOrder & ConfirmDeliveryOptionRequest): Promise<unknown> {
    return this.api.create({
      url: path`/checkout/${orderId}/delivery-option/confirm`,
      attributes: {
        deliveryOptionId,
        ...(timeslotId && {timeslotId}),
        ...(unlessBlank(deliveryInstructions) && {deliveryInstructions}),
      },
    });
  }

  confirmOrder({
    orderId,
    paymentInfo,
    isMarketingPreferenceEnabled,
    isTermsAndConditionAccepted,
  }: OfOrder & ConfirmOrderRequest): Promise<ConfirmOrderResult> {
    return this.api.create({
      url: path`/checkout/${orderId}/confirm-order`,
      attributes: {paymentInfo, isMarketingPreferenceEnabled, isTermsAndConditionAccepted},
    });
  }

  requestCancellation({
    orderId,
    requestCancellation: {reasonId, reasonNote},
  }: OfOrder & {requestCancellation: RequestCancellation}): Promise<unknown> {
    return this.api.create({url: path`/checkout/${orderId}/cancel`, attributes: {reasonId, reasonNote}});
  }
}
