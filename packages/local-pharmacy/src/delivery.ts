import {
  type CheckoutDeliveryOption,
  calculateOrderDeliveryCostWithRealtimeQuotedCost,
  DeliveryCategory,
  type DeliveryOptionAvailability,
  type DeliveryOptionRecord,
  type DeliveryOptionWithAvailability,
  DeliveryProvider,
  deliveryOptionAvailableForOrderClassification,
  formatEstimatedDeliveryDates,
  getAvailableTimeslotsPerDayForDeliveryOptions,
  getDeliveryConfigurationForDay,
  getDeliveryOptionCutoffTime,
  getDeliveryOptions,
  getVirtualDeliveryOptions,
  getWeekday,
  type HealthcareProvider,
  type Instant,
  isAddressExcludedFromDPD,
  isPostalDeliveryAvailableToday,
  type OrderCheckoutDeliveryOption,
  parseTimeslot,
  type RealtimeInfo,
  ReasonDeliveryOptionNotAvailable,
  type TimeslotDay,
  toLondonTime,
  validateTimeslot,
} from '@kelvo/model';
import {penceToPriceWithCurrencySymbol} from '@kelvo/utilities';
import type {DateTime} from 'luxon';
import type {Order, Records} from './records';
import {bankHolidays, courierAreas} from './seed/deliveryOptions';

const OUTSIDE_ENGLAND = /^(AB|BT|CF|DD|DG|EH|FK|G|GY|HS|IM|IV|JE|KA|KW|KY|LD|LL|ML|NP|PA|PH|SA|TD|ZE)\d/;

const findCourierArea = (postcode: string) => courierAreas.find(({isServed}) => isServed(postcode.toUpperCase()));

export function whereIs(postcode: string): RealtimeInfo {
  const isSameDayZone = Boolean(findCourierArea(postcode));
  return {
    isSameDayZone,
    isEnglandAndNotSameDayZone: !isSameDayZone && !OUTSIDE_ENGLAND.test(postcode.toUpperCase()),
  };
}

export const cost = (amount: number) => ({
  amount,
  amountText: amount === 0 ? 'FREE' : penceToPriceWithCurrencySymbol(amount),
});

const isAHoliday = (day: DateTime) => bankHolidays.includes(day.toFormat('yyyy-MM-dd'));

/** A way in which an order can be delivered, as the checkout of many steps shows it, and a little more. */
export type DeliveryOffer = OrderCheckoutDeliveryOption &
  Pick<CheckoutDeliveryOption, 'subtitle' | 'estimatedDeliveryDates'>;

/** What the patient can choose from now. */
export async function offerDeliveries(
  {address, items: orderItems}: Order,
  provider: HealthcareProvider,
  records: Records,
  hasFreeDelivery: boolean,
): Promise<DeliveryOffer[]> {
  const postcode = address?.postcode ?? '';
  const now = new Date();
  const deliveryOptions = await getDeliveryOptions({
    provider,
    pharmacyBranchId: (findCourierArea(postcode) ?? courierAreas[0]).pharmacyBranchId,
    getHealthcareProvider: async id => records.providers.find(provider => provider.id === id),
    listDeliveryOptions: async ({healthcareProviderId, pharmacyBranchId}) =>
      records.deliveryOptions.filter(
        option => option.healthcareProviderId === healthcareProviderId && option.pharmacyBranchId === pharmacyBranchId,
      ),
  });
  const offered = getVirtualDeliveryOptions({
    // Copies, because the chosen ones are renamed.
    deliveryOptions: deliveryOptions.map(option => ({
      deliveryOption: {...option},
      availability: checkAvailability(option, orderItems, postcode, now),
    })),
    orderItems,
    currentTime: now,
    deliveryOptionPrecedence: provider.configuration?.deliveryOptionPrecedence,
  });
  const courierDays = await getAvailableTimeslotsPerDayForDeliveryOptions({
    deliveryOptions: offered,
    date: now,
    isAHoliday,
    isSamedayDeliveriesAllowedAtWeekend: true,
  });

  const namesOfDays = new Set<string>();
  return offered.flatMap(entry => {
    const {id, name, category, provider: carrier, maxExpectedDeliveryTimeFrameInHours: hours} = entry.deliveryOption;
    const order = {orderItems, deliveryOptionWithAvailability: entry};
    const price = calculateOrderDeliveryCostWithRealtimeQuotedCost(order) ?? 0;
    const isFree = hasFreeDelivery && price > 0;
    const offer = {id, name, category, cost: cost(isFree ? 0 : price), previousCost: isFree ? cost(price) : undefined};
    if (category === DeliveryCategory.Postal) {
      return {
        ...offer,
        subtitle: `${hours} hour tracked delivery`,
        isExpress: entry.isExpress,
        estimatedDeliveryDates: estimateArrival(entry, now),
      };
    }
    // Where two couriers have the same day, it is the first one's.
    const deliveryDays = courierDays[carrier]?.filter(({name}) => !namesOfDays.has(name)) ?? [];
    for (const {name} of deliveryDays) namesOfDays.add(name);
    const cutOff = getDeliveryOptionCutoffTime(now, entry);
    return deliveryDays.length > 0
      ? {...offer, deliveryDays, lastBookingTimeForSameDayDispatch: cutOff && {timestamp: writeInstant(cutOff)}}
      : [];
  });
}

function checkAvailability(
  option: DeliveryOptionRecord,
  orderItems: Order['items'],
  postcode: string,
  now: Date,
): DeliveryOptionAvailability {
  const isOutOfReach =
    option.category === DeliveryCategory.Realtime
      ? !findCourierArea(postcode)
      : option.provider === DeliveryProvider.DPD && isAddressExcludedFromDPD({postcode});
  if (isOutOfReach) {
    return {isAvailable: false, reasonNotAvailable: ReasonDeliveryOptionNotAvailable.AddressOutsideOfDeliveryRadius};
  }
  if (option.category === DeliveryCategory.Postal && !isPostalDeliveryAvailableToday(option, now)) {
    return {isAvailable: false, reasonNotAvailable: ReasonDeliveryOptionNotAvailable.OrderNotWithinAdvertisedWindows};
  }
  return deliveryOptionAvailableForOrderClassification(orderItems, option);
}

const writeInstant = (instant: Instant) => new Date(instant.valueOf()).toISOString();

/** The post leaves and arrives on working days. */
function estimateArrival(entry: DeliveryOptionWithAvailability, now: Date) {
  const today = toLondonTime(now).startOf('day');
  const cutOff = isWorkingDay(today) ? getDeliveryOptionCutoffTime(now, entry) : undefined;
  const leavesToday = cutOff !== undefined && now.valueOf() < cutOff.valueOf();
  const leaves = leavesToday ? today : onWorkingDay(today.plus({days: 1}));
  const days = entry.deliveryOption.maxExpectedDeliveryTimeFrameInHours / 24;
  const earliest = onWorkingDay(leaves.plus({days}));
  const latest = onWorkingDay(earliest.plus({days: 1}));
  const labels = formatEstimatedDeliveryDates({earliest: earliest.toJSDate(), latest: latest.toJSDate()});
  return {
    earliest: {timestamp: writeInstant(earliest), shortText: labels.earliestDelDate},
    latest: {timestamp: writeInstant(latest), shortText: labels.latestDelDate},
    cutOff: leavesToday ? {timestamp: writeInstant(cutOff)} : undefined,
  };
}

const isWorkingDay = (day: DateTime) => day.weekday <= 5 && !isAHoliday(day);
const onWorkingDay = (day: DateTime): DateTime => (isWorkingDay(day) ? day : onWorkingDay(day.plus({days: 1})));

/** Today's courier day and the later ones, whoever delivers. */
export function categoriseDays(offers: DeliveryOffer[]) {
  const days = offers.flatMap(({deliveryDays = []}) => deliveryDays);
  return {today: days.find(({name}) => name === 'Today'), later: days.filter(({name}) => name !== 'Today')};
}

/** The same offers as the checkout of three steps shows them: one for today, one for any later day, then the post. */
export function toCheckoutOptions(offers: DeliveryOffer[]): CheckoutDeliveryOption[] {
  const {today, later} = categoriseDays(offers);
  const price = ({cost, previousCost}: DeliveryOffer) => ({
    baseCost: cost,
    isPromotionApplied: previousCost !== undefined,
  });
  const byCourier = (name: string, deliveryDays: TimeslotDay[]) =>
    offers
      .filter(({id}) => id === deliveryDays[0]?.deliveryOptionId)
      .map(offer => ({id: offer.id, category: offer.category, name, cost: price(offer), deliveryDays}));
  return [
    ...byCourier('Same day delivery', today ? [today] : []).map(option => ({
      ...option,
      subtitle: 'Within a four hour timeslot today',
      isToday: true,
      isFastest: true,
    })),
    ...byCourier('Preferred day delivery', later).map(option => ({
      ...option,
      subtitle: 'Within a four hour timeslot on a day of your choice',
      isTomorrow: true,
      isFastest: !today,
      isFlexible: true,
    })),
    ...offers
      .filter(({category}) => category === DeliveryCategory.Postal)
      .map(offer => ({
        id: offer.id,
        name: offer.name,
        subtitle: offer.subtitle,
        category: offer.category,
        cost: price(offer),
        estimatedDeliveryDates: offer.estimatedDeliveryDates,
      })),
  ];
}

/** Whether the courier can still be booked for the timeslot. The post takes no notice of one. */
export function isTimeslotBookable(timeslotId: string, deliveryOptionId: string | undefined, records: Records) {
  const option = records.deliveryOptions.find(({id}) => id === deliveryOptionId);
  if (option?.category === DeliveryCategory.Postal) return true;
  const weekday = getWeekday(toLondonTime(parseTimeslot(timeslotId).start));
  const configuration = option && getDeliveryConfigurationForDay(option, weekday);
  return Boolean(configuration && validateTimeslot(timeslotId, weekday, configuration));
}
