/*
 * Works out what the delivery of an order costs. The order's items are resolved to a
 * classification, which selects one of the cost fields of the delivery option, and the discount is
 * applied last. The second function decides first whether a courier's quote counts, and hands over
 * to the first when the fixed costs apply. In both, undefined means that there is no price, which
 * differs from a free delivery at 0.
 */
import {DeliveryCategory} from '../delivery/deliveryCategory';
import {DeliveryCostModel, type DeliveryOptionRecord} from '../delivery/deliveryOption';
import {
  type DeliveredItem,
  type DeliveryOptionWithAvailability,
  OrderClassification,
  resolveOrderClassification,
} from '../delivery/orderClassification';
import {KnownHealthcareProviderId} from '../healthcareProviders/knownHealthcareProviderId';
import {getDeliveryCostWithDiscount, type OrderDiscountType} from './orderDiscount';

interface PricedDelivery {
  orderItems: readonly DeliveredItem[];
  discountType?: OrderDiscountType;
  isAcuteCustomer?: boolean;
}

/**
 * Maps to names of fields, not to prices. Because of `satisfies`, a new classification without a
 * cost field fails to compile.
 */
const costOfClassification = {
  Standard: 'standardCost',
  Refrigerated: 'refrigeratedCost',
  ScheduleOne: 'standardCost',
  ScheduleTwo: 'scheduleTwoControlledCost',
  ScheduleThree: 'scheduleThreeControlledCost',
  SafeCustodyControlled: 'safeCustodyControlledCost',
  NonSafeCustodyControlled: 'nonSafeCustodyControlledCost',
  Acute: 'acuteCost',
} as const satisfies Record<OrderClassification, keyof DeliveryOptionRecord>;

/** Pence; absent when the option has no price for such an order. */
export function calculateOrderDeliveryCost({
  orderItems,
  deliveryOption,
  discountType,
  isAcuteCustomer = false,
}: PricedDelivery & {deliveryOption?: DeliveryOptionRecord}): number | undefined {
  if (!deliveryOption) return 0;
  const {category, healthcareProviderId} = deliveryOption;
  // Acute prices need all three: an acute patient, a realtime courier and an option of the NHS.
  const isAcute =
    isAcuteCustomer && category === DeliveryCategory.Realtime && healthcareProviderId === KnownHealthcareProviderId.NHS;
  const classification = resolveOrderClassification(orderItems, isAcute);
  // Acute comes before the other classifications, so a refrigerated order costs the acute price
  // too. Schedule 1 is the exception and keeps the standard cost.
  const cost =
    isAcute && classification !== OrderClassification.ScheduleOne ? 'acuteCost' : costOfClassification[classification];
  return getDeliveryCostWithDiscount(deliveryOption[cost], category, discountType);
}

/** As above, but couriers without fixed costs cost what they quoted for the order. */
export function calculateOrderDeliveryCostWithRealtimeQuotedCost({
  orderItems,
  deliveryOptionWithAvailability,
  discountType,
  isAcuteCustomer,
  isRedelivery,
}: PricedDelivery & {
  deliveryOptionWithAvailability: DeliveryOptionWithAvailability;
  isRedelivery?: boolean;
}): number | undefined {
  const {deliveryOption, availability} = deliveryOptionWithAvailability;
  const {category} = deliveryOption;
  // Being acute isn't passed on, since it only matters for realtime options.
  if (category !== DeliveryCategory.Realtime) {
    return calculateOrderDeliveryCost({orderItems, deliveryOption, discountType});
  }
  // A quote of 0 is none.
  const quotedCost = availability.quotedCost || undefined;
  // Comes before the check for fixed costs, so a redelivery follows the quote even with a courier
  // that has them. The quote is cut to whole pounds and 95p added: 1450 becomes 1400 + 95 = 1495,
  // and 1299 becomes 1295, less than was quoted.
  if (isRedelivery && quotedCost) {
    const wholePounds = Math.floor(quotedCost / 100) * 100;
    return getDeliveryCostWithDiscount(wholePounds + 95, category, discountType);
  }
  if (deliveryOption.costModel === DeliveryCostModel.Fixed) {
    return calculateOrderDeliveryCost({orderItems, deliveryOption, discountType, isAcuteCustomer});
  }
  if (quotedCost) return getDeliveryCostWithDiscount(quotedCost, category, discountType);
  // The error thrown next doesn't say which option lacked its quote, so the log holds it in full.
  console.error(`Could not find quoted cost for delivery option: ${JSON.stringify(deliveryOptionWithAvailability)}`);
  throw new Error('Expected quotedCost on deliveryOptionWithAvailability to be defined.');
}
