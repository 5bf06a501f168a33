import type {DateTime} from 'luxon';
import {calculateOrderDeliveryCost} from '../pricing/deliveryCost';
import type {OrderDiscountType} from '../pricing/orderDiscount';
import {DeliveryCategory} from './deliveryCategory';
import {getDeliveryConfigurationForDay} from './deliveryConfiguration';
import type {DeliveryProvider} from './deliveryProvider';
import {atTimeOfDay, getWeekday, type Instant, toLondonTime} from './londonTime';
import type {DeliveredItem, DeliveryOptionWithAvailability} from './orderClassification';

type Entry = DeliveryOptionWithAvailability;

interface Basket {
  orderItems: readonly DeliveredItem[];
  discountType?: OrderDiscountType;
  currentTime: Instant;
  /** Carriers, most preferred first. */
  deliveryOptionPrecedence?: readonly DeliveryProvider[];
}

/**
 * What the patient is offered: every available courier, then "Standard delivery" and "Express delivery", each by
 * whichever postal option fits best now. The records of those two are renamed.
 */
export function getVirtualDeliveryOptions({
  deliveryOptions,
  ...basket
}: Basket & {deliveryOptions: readonly Entry[]}): Entry[] {
  const available = (category: DeliveryCategory) =>
    deliveryOptions.filter(
      ({deliveryOption, availability}) => availability.isAvailable && deliveryOption.category === category,
    );
  const postal = available(DeliveryCategory.Postal);
  const free = getFreePostalOption(postal, basket);
  const express = getExpressPostalOption(postal, basket, free);
  return [...available(DeliveryCategory.Realtime), ...(free ? [free] : []), ...(express ? [express] : [])];
}

export function getFreePostalOption(postal: readonly Entry[], basket: Basket): Entry | undefined {
  const {orderItems, discountType, currentTime, deliveryOptionPrecedence} = basket;
  const free = postal.filter(
    ({deliveryOption}) => calculateOrderDeliveryCost({orderItems, deliveryOption, discountType}) === 0,
  );
  return offerAs('Standard delivery', false, getPreferredDeliveryOption(currentTime, free, deliveryOptionPrecedence));
}

/** Paid for without the discount; an option without a price counts as paid. */
export function getExpressPostalOption(postal: readonly Entry[], basket: Basket, free?: Entry): Entry | undefined {
  const {orderItems, currentTime, deliveryOptionPrecedence} = basket;
  const paid = postal.filter(
    ({deliveryOption}) =>
      deliveryOption.id !== free?.deliveryOption.id && calculateOrderDeliveryCost({orderItems, deliveryOption}) !== 0,
  );
  return offerAs('Express delivery', true, getPreferredDeliveryOption(currentTime, paid, deliveryOptionPrecedence));
}

function offerAs(name: string, isExpress: boolean, entry: Entry | undefined): Entry | undefined {
  if (entry) {
    entry.deliveryOption.name = name;
    entry.isExpress = isExpress;
  }
  return entry;
}

/** By carrier if the provider has a preference, else the one that leaves first. */
export function getPreferredDeliveryOption(
  now: Instant,
  entries: readonly Entry[],
  carriers?: readonly DeliveryProvider[],
): Entry | undefined {
  for (const carrier of carriers ?? []) {
    const preferred = entries.find(({deliveryOption}) => deliveryOption.provider === carrier);
    if (preferred) return preferred;
  }
  const inTime = getDeliveryOptionsBeforeTheirCutOff(now, entries);
  const rank = ({deliveryOption}: Entry) => deliveryOption.precedence || Number.MAX_SAFE_INTEGER;
  return getDeliveryOptionsWithEarliestCutoff(now, inTime.length > 0 ? inTime : entries).sort(
    (a, b) => rank(a) - rank(b),
  )[0];
}

export const getDeliveryOptionsBeforeTheirCutOff = (now: Instant, entries: readonly Entry[]): Entry[] =>
  entries.filter(entry => beforeDeliveryProviderCutoffTime(now, entry));

/** Those without a cut-off count only when none has one. */
export function getDeliveryOptionsWithEarliestCutoff(now: Instant, entries: readonly Entry[]): Entry[] {
  const cutOffs = entries.map(entry => getDeliveryOptionCutoffTime(now, entry)?.valueOf() ?? Number.POSITIVE_INFINITY);
  const earliest = Math.min(...cutOffs);
  return entries.filter((_, index) => cutOffs[index] === earliest);
}

export function beforeDeliveryProviderCutoffTime(now: Instant, entry: Entry): boolean {
  const cutOff = getDeliveryOptionCutoffTime(now, entry);
  return cutOff !== undefined && now.valueOf() < cutOff.valueOf();
}

/** Until when an order still leaves on the day of `now`. */
export function getDeliveryOptionCutoffTime(now: Instant, {deliveryOption}: Entry): DateTime | undefined {
  const day = toLondonTime(now);
  const cutOff = getDeliveryConfigurationForDay(deliveryOption, getWeekday(day))?.lastBookingTimeForSameDayDispatch;
  return cutOff ? atTimeOfDay(day, cutOff) : undefined;
}
