import type {Customer} from '../customers/customer';
import {isCustomerExempt, isCustomerNhsPatient} from '../customers/customerStatus';
import {DeliveryCategory} from '../delivery/deliveryCategory';
import type {CustomerAddressType} from './customerAddressType';
import type {CustomerDeliveryAddress} from './customerDeliveryAddress';

export const getCustomerDeliveryAddress = (
  customer: Pick<Customer, 'deliveryAddresses'>,
  addressType: CustomerAddressType,
): CustomerDeliveryAddress | undefined =>
  customer.deliveryAddresses?.find(address => address.addressType === addressType);

/** Express checkout is offered where no courier delivers on the same day, to NHS patients who pay nothing. */
export const showAutoCheckoutBannerInProfile = ({
  realtimeInfo,
  customer,
}: {
  realtimeInfo?: {isSameDayZone?: boolean} | null;
  customer: Partial<Customer>;
}): boolean => realtimeInfo?.isSameDayZone === false && isCustomerExempt(customer) && isCustomerNhsPatient(customer);

export const showAutoCheckoutBannerAtCheckout = ({
  isAutoCheckoutTogglesEnabled,
  isExpressCheckoutEligible,
  realtimeDeliveryAvailable,
  selectedDeliveryOption,
  deliveryAddressIsDefault,
}: {
  isAutoCheckoutTogglesEnabled: boolean;
  isExpressCheckoutEligible: boolean;
  realtimeDeliveryAvailable: boolean;
  selectedDeliveryOption?: {category?: string; isExpress?: boolean} | null;
  deliveryAddressIsDefault: boolean;
}): boolean =>
  isAutoCheckoutTogglesEnabled &&
  isExpressCheckoutEligible &&
  !realtimeDeliveryAvailable &&
  selectedDeliveryOption?.category === DeliveryCategory.Postal &&
  !selectedDeliveryOption.isExpress &&
  deliveryAddressIsDefault;
