import {array, bool, isoDateTime, model, modelValidator, opaqueText, optional, type Validated} from '@kelvo/validation';
import {validateAddress} from '../addresses/address';
import {CDType} from '../medicines/controlledDrug';
import {type OrderItemPricing, validateOrderItemPricingModel} from '../pricing/orderItemPricing';
import type {DeliveryOptionRecord} from './deliveryOption';

/** What an order needs of its delivery. */
export const OrderClassification = {
  Standard: 'Standard',
  Refrigerated: 'Refrigerated',
  ScheduleOne: 'ScheduleOne',
  ScheduleTwo: 'ScheduleTwo',
  ScheduleThree: 'ScheduleThree',
  SafeCustodyControlled: 'SafeCustodyControlled',
  NonSafeCustodyControlled: 'NonSafeCustodyControlled',
  Acute: 'Acute',
} as const;
export type OrderClassification = (typeof OrderClassification)[keyof typeof OrderClassification];

export const ReasonDeliveryOptionNotAvailable = {
  AddressOutsideOfDeliveryRadius: 'AddressOutsideOfDeliveryRadius',
  AddressInsideOfDeliveryRadius: 'AddressInsideOfDeliveryRadius',
  OrderContainsControlledDrugs: 'OrderContainsControlledDrugs',
  OrderRequiresRefrigeration: 'OrderRequiresRefrigeration',
  OrderOnlyRequiresStandardDelivery: 'OrderOnlyRequiresStandardDelivery',
  OrderNotWithinAdvertisedWindows: 'OrderNotWithinAdvertisedWindows',
} as const;
export type ReasonDeliveryOptionNotAvailable =
  (typeof ReasonDeliveryOptionNotAvailable)[keyof typeof ReasonDeliveryOptionNotAvailable];

const reasonTexts = new Map<string, string>([
  [ReasonDeliveryOptionNotAvailable.AddressOutsideOfDeliveryRadius, 'Address is outside the available delivery radius'],
  [ReasonDeliveryOptionNotAvailable.AddressInsideOfDeliveryRadius, 'Address is inside the available delivery radius'],
  [ReasonDeliveryOptionNotAvailable.OrderContainsControlledDrugs, 'Order contains controlled medication'],
  [ReasonDeliveryOptionNotAvailable.OrderRequiresRefrigeration, 'Order requires refrigeration'],
  [ReasonDeliveryOptionNotAvailable.OrderOnlyRequiresStandardDelivery, 'Order only requires standard delivery'],
  [
    ReasonDeliveryOptionNotAvailable.OrderNotWithinAdvertisedWindows,
    'Delivery Option is only available on selected advertised days',
  ],
]);

export const formattedReasonDeliveryOptionNotAvailable = (reason: string | undefined) => reasonTexts.get(reason ?? '');

export interface DeliveryOptionAvailability {
  isAvailable: boolean;
  /** Pence, quoted by the courier for this order. */
  quotedCost?: number;
  reasonNotAvailable?: ReasonDeliveryOptionNotAvailable;
  distance?: number;
}

export interface DeliveryOptionWithAvailability {
  deliveryOption: DeliveryOptionRecord;
  availability: DeliveryOptionAvailability;
  /** Set on the postal options that are offered: true for the paid one. */
  isExpress?: boolean;
}

/** What delivery has to know of an order's item. */
export type DeliveredItem = Pick<OrderItemPricing, 'cdType' | 'isRefrigerated'>;

/** The strictest need of any item decides. An item only marked as controlled, without a schedule, counts as not. */
export function resolveOrderClassification(
  orderItems: readonly DeliveredItem[],
  isAcute?: boolean,
): OrderClassification {
  const hasSchedule = (schedule: CDType) => orderItems.some(({cdType}) => cdType === schedule);
  if (hasSchedule(CDType.One)) return OrderClassification.ScheduleOne;
  if (hasSchedule(CDType.Two)) return OrderClassification.ScheduleTwo;
  if (hasSchedule(CDType.Three)) return OrderClassification.ScheduleThree;
  if (hasSchedule(CDType.TwoOrThree)) return OrderClassification.SafeCustodyControlled;
  if (orderItems.some(({isRefrigerated}) => isRefrigerated)) return OrderClassification.Refrigerated;
  if (hasSchedule(CDType.FourOrFive)) return OrderClassification.NonSafeCustodyControlled;
  return isAcute ? OrderClassification.Acute : OrderClassification.Standard;
}

export function deliveryOptionAvailableForOrderClassification(
  orderItems: readonly DeliveredItem[],
  deliveryOption: DeliveryOptionRecord,
  quotedCost?: number,
  distance?: number,
): DeliveryOptionAvailability {
  const [isAvailable, reason] = carries(deliveryOption, resolveOrderClassification(orderItems));
  return {isAvailable, reasonNotAvailable: isAvailable ? undefined : reason, quotedCost, distance};
}

/** Whether the option takes such orders, and the reason if it doesn't. */
function carries(
  option: DeliveryOptionRecord,
  classification: OrderClassification,
): [boolean, ReasonDeliveryOptionNotAvailable] {
  const {OrderContainsControlledDrugs, OrderRequiresRefrigeration, OrderOnlyRequiresStandardDelivery} =
    ReasonDeliveryOptionNotAvailable;
  switch (classification) {
    case OrderClassification.ScheduleOne:
      return [false, OrderContainsControlledDrugs];
    case OrderClassification.ScheduleTwo:
      return [option.isScheduleTwoControlledAvailable, OrderContainsControlledDrugs];
    case OrderClassification.ScheduleThree:
      return [option.isScheduleThreeControlledAvailable, OrderContainsControlledDrugs];
    case OrderClassification.SafeCustodyControlled:
      return [option.isSafeCustodyControlledAvailable, OrderContainsControlledDrugs];
    case OrderClassification.NonSafeCustodyControlled:
      return [option.isNonSafeCustodyControlledAvailable, OrderContainsControlledDrugs];
    case OrderClassification.Refrigerated:
      return [option.isRefrigeratedAvailable, OrderRequiresRefrigeration];
    case OrderClassification.Standard:
    case OrderClassification.Acute:
      return [option.isStandardAvailable, OrderOnlyRequiresStandardDelivery];
  }
}

const orderItems = array(validateOrderItemPricingModel);

/** Which options has this basket at this address? */
export const checkDeliveryOptionAvailabilityModel = model({
  address: validateAddress,
  orderItems,
  healthcareProviderId: opaqueText(),
  customerId: optional(opaqueText()),
  orderId: optional(opaqueText()),
  onlyPostal: optional(bool()),
});
export type CheckDeliveryOptionAvailability = Validated<typeof checkDeliveryOptionAvailabilityModel>;
export const validateCheckDeliveryOptionAvailability = modelValidator(checkDeliveryOptionAvailabilityModel);

/** The same question for a given time and branch. */
export const testDeliveryOptionAvailabilityModel = model({
  currentTime: isoDateTime(),
  deliveryAddress: validateAddress,
  orderItems,
  healthcareProviderId: opaqueText(),
  pharmacyBranchId: opaqueText(),
});
export type TestDeliveryOptionAvailability = Validated<typeof testDeliveryOptionAvailabilityModel>;
export const validateTestDeliveryOptionAvailability = modelValidator(testDeliveryOptionAvailabilityModel);
