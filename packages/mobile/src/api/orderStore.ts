import type {
  Address,
  ApplePayPaymentData,
  GooglePayPaymentData,
  OrderCheckoutSettableData,
  OrderCheckoutState,
  OrderSummaryRecord,
  PatientOrder,
} from '@kelvo/model';
import {fileDownload} from '../platform/fileDownload';
import {settings} from '../platform/settings';
import {type ApiClient, path} from './apiClient';

export type ServiceableAddress = Pick<Address, 'line1' | 'line2' | 'line3' | 'postTown' | 'postcode'>;

/** Why a 3-D Secure challenge failed. */
export interface ThreeDsErrorDetails {
  errorCode: string;
  errorMsg: string;
}

export interface WalletTokenConversionResult {
  /** The card processor's. */
  token: string;
  /** "applepay", or anything else for Google Pay. */
  type: string;
}

type DeliveryChoice = Pick<OrderCheckoutSettableData, 'hash' | 'selectedDeliveryOptionId' | 'selectedTimeslotId'>;

/** The orders, and the checkout of many steps. */
export class OrderStore {
  constructor(readonly api: ApiClient) {}

  getOrders(sort: string): Promise<OrderSummaryRecord[]> {
    return this.api.getMultiple({
      url: '/order-summaries',
      query: {sort, filter: {estimatedDeliveryDates: 'true', secureDeliveryCode: 'true'}},
    });
  }

  isAddressServiceable(address: ServiceableAddress): Promise<{isServiceable: boolean}> {
    return this.api.create({url: '/orders/is-address-serviceable', attributes: {...address}});
  }

  getCheckoutState(orderId: string): Promise<OrderCheckoutState> {
    return this.api.get({url: path`/orders/${orderId}/checkout`});
  }

  previewDeliveryMethods(orderId: string, choice: DeliveryChoice): Promise<OrderCheckoutState> {
    return this.api.create({url: path`/orders/${orderId}/checkout/preview`, attributes: {...choice}});
  }

  commit(orderId: string, choices: OrderCheckoutSettableData): Promise<OrderCheckoutState> {
    const {commitUrl, additionalHeader} = getCommitOrderUrl('/orders', orderId);
    return this.api.create({url: commitUrl, attributes: {...choices}, headers: additionalHeader});
  }

  saveCheckoutProgress(orderId: string, choices: OrderCheckoutSettableData): Promise<OrderCheckoutState> {
    return this.api.create({url: path`/orders/${orderId}/checkout`, attributes: {...choices}});
  }

  get3dsError(orderId: string): Promise<ThreeDsErrorDetails> {
    return this.api.get({url: path`/orders/${orderId}/cko-3ds-error`});
  }

  convertApplePayToToken(payment: ApplePayPaymentData): Promise<WalletTokenConversionResult> {
    return this.api.create({url: '/orders/convertApplePay', attributes: payment});
  }

  convertGooglePayToToken(payment: GooglePayPaymentData): Promise<WalletTokenConversionResult> {
    return this.api.create({url: '/orders/convertGooglePay', attributes: payment});
  }

  /** Fetched by the device's own downloader, so the session's stages don't apply. */
  getInvoice(orderId: string, attempt: string, accessToken: string): Promise<void> {
    return downloadPdfToStorage({
      url: `${settings.apiBase}${path`orders/invoice/${orderId}/${attempt}`}`,
      title: path`invoice-${orderId}-${attempt}`,
      headers: {Authorization: `Bearer ${accessToken}`},
    });
  }

  getDetail(orderId: string): Promise<PatientOrder> {
    return this.api.get({url: path`/orders/${orderId}`});
  }
}

export const getCommitOrderUrl = (base: string, orderId: string) => ({
  commitUrl: `${base}${path`/${orderId}/checkout/commit`}`,
  additionalHeader: {},
});

export const downloadPdfToStorage = fileDownload.savePdf;
