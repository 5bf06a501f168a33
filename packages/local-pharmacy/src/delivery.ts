import {
  type Address,
  type CheckoutDeliveryOption,
  calculateOrderDeliveryCost,
  DeliveryCategory,
  deliveryOptionAvailableForOrderClassification,
  formatEstimatedDeliveryDates,
  getAvailableTimeslotsPerDayForDeliveryOptions,
  getDeliveryOptionCutoffTime,
  getVirtualDeliveryOptions,
  isLondonPostcode,
  type OrderCheckoutDeliveryOption,
  parseTimeslot,
  type RealtimeInfo,
  type TimeslotDay,
} from '@kelvo/model';
import {penceToPriceWithCurrencySymbol} from '@kelvo/utilities';
import {DateTime} from 'luxon';
import type {OrderItem} from './records';
import {seedDeliveryOptions} from './seed/deliveryOptions';

const OUTSIDE_ENGLAND = /^(AB|BT|CF|DD|DG|EH|FK|G|GY|HS|IM|IV|JE|KA|KW|KY|LD|LL|ML|NP|PA|PH|SA|TD|ZE)\d/;

export function whereIs(postcode: string): RealtimeInfo {
  const inCapitals = postcode.toUpperCase();
  const isSameDayZone = isLondonPostcode(inCapitals);
  return {isSameDayZone, isEnglandAndNotSameDayZone: !isSameDayZone && !OUTSIDE_ENGLAND.test(inCapitals)};
}

export const cost = (amount: number) => ({amount, amountText: penceToPriceWithCurrencySymbol(amount)});

export const isTimeslotOver = (timeslotId: string): boolean => parseTimeslot(timeslotId).start < new Date();

/** A way in which one order can be delivered, at its price. */
export interface Offer {
  id: string;
  name: string;
  category: DeliveryCategory;
  isExpress?: boolean;
  price: number;
  /** Before a free delivery was taken off. */
  fullPrice: number;
  /** Of a courier. */
  days: TimeslotDay[];
  /** Until when the order still leaves today. */
  cutOff?: DateTime;
  /** By post. */
  arrival: {earliest: Date; latest: Date};
}

export async function offersFor(address: Address | undefined, items: OrderItem[], isFree: boolean): Promise<Offer[]> {
  const now = DateTime.now();
  const options = seedDeliveryOptions().map(deliveryOption => {
    const isNear = address && whereIs(address.postcode).isSameDayZone;
    const availability = deliveryOptionAvailableForOrderClassification(items, deliveryOption);
    const isReached = deliveryOption.category === DeliveryCategory.Postal || isNear;
    return {
      deliveryOption,
      availability: {...availability, isAvailable: availability.isAvailable && Boolean(isReached)},
    };
  });
  const days = await getAvailableTimeslotsPerDayForDeliveryOptions({
    deliveryOptions: options,
    date: now,
    isAHoliday: () => false,
    isSamedayDeliveriesAllowedAtWeekend: true,
  });
  return getVirtualDeliveryOptions({deliveryOptions: options, orderItems: items, currentTime: now}).map(entry => {
    const {deliveryOption, isExpress} = entry;
    const {id, name, category, provider, maxExpectedDeliveryTimeFrameInHours: hours} = deliveryOption;
    const fullPrice = calculateOrderDeliveryCost({orderItems: items, deliveryOption}) ?? 0;
    return {
      id,
      name,
      category,
      isExpress,
      price: isFree ? 0 : fullPrice,
      fullPrice,
      days: category === DeliveryCategory.Realtime ? (days[provider] ?? []) : [],
      cutOff: getDeliveryOptionCutoffTime(now, entry),
      arrival: {earliest: now.plus({hours: hours / 2}).toJSDate(), latest: now.plus({hours}).toJSDate()},
    };
  });
}

/** In the checkout of many steps. */
export const toOrderCheckoutOption = (offer: Offer): OrderCheckoutDeliveryOption => ({
  id: offer.id,
  name: offer.name,
  category: offer.category,
  isExpress: offer.isExpress,
  cost: cost(offer.price),
  previousCost: offer.fullPrice > offer.price ? cost(offer.fullPrice) : undefined,
  estimatedDeliveryDates: datesOf(offer),
  lastBookingTimeForSameDayDispatch: offer.cutOff && {timestamp: offer.cutOff.toJSDate().toISOString()},
  deliveryDays: offer.days,
});

/** In the checkout of three steps, where a courier today and on a later day are two choices. */
export function toCheckoutOptions(offer: Offer): CheckoutDeliveryOption[] {
  const {id, name, category, days} = offer;
  const option = {
    category,
    cost: {baseCost: cost(offer.price), isPromotionApplied: offer.fullPrice > offer.price},
    estimatedDeliveryDates: datesOf(offer),
  };
  if (category === DeliveryCategory.Postal) return [{...option, id, name}];
  const today = days.filter(day => day.name === 'Today');
  const later = days.filter(day => day.name !== 'Today');
  const choices: CheckoutDeliveryOption[] = [
    {...option, id: `${id}-today`, name: 'Today', isToday: true, isFastest: true, deliveryDays: today},
    {...option, id, name: 'On a day of your choice', isTomorrow: true, isFlexible: true, deliveryDays: later},
  ];
  return choices.filter(({deliveryDays = []}) => deliveryDays.length > 0);
}

export function datesOf({arrival, cutOff}: Offer) {
  const {earliestDelDate, latestDelDate} = formatEstimatedDeliveryDates(arrival);
  return {
    earliest: {timestamp: arrival.earliest.toISOString(), shortText: earliestDelDate},
    latest: {timestamp: arrival.latest.toISOString(), shortText: latestDelDate},
    cutOff: cutOff && {timestamp: cutOff.toJSDate().toISOString()},
  };
}
