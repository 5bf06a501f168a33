import {DeliveryCategory, type OrderCheckoutDeliveryOption, type TimeslotDay, type TimeslotOption} from '@kelvo/model';
import {
  format,
  formatPostalEstimatedDeliveryDate,
  getDeliveryTimeslotDays,
  getOrdinal,
  isDeliveringToday,
  isDeliveringTomorrow,
  isStillToCome,
  toLocalTime,
} from '../dates/deliveryDates';
import type {DeliveryMethodOption} from './deliveryMethods';

/** The two ways to choose a delivery: soon and by courier, or when the post brings it. */
export interface RealtimePostalSplit {
  fastestDeliveryMethodName: string;
  fastestDeliveryOptions: DeliveryMethodOption[];
  flexibleDeliveryMethodName: string;
  flexibleDeliveryOptions: DeliveryMethodOption[];
}

interface SplitOptions {
  sameDayOrderCheckoutDeliveryDay?: TimeslotDay | null;
  preferredDayOrderCheckoutDeliveryDays?: TimeslotDay[] | null;
  postalOptions: DeliveryMethodOption[];
  /** The id of the option that the order holds. */
  preSelectedDeliveryOption?: string;
  allDeliveryOptions: OrderCheckoutDeliveryOption[];
}

export const isRealtimeOrder = ({category}: Pick<OrderCheckoutDeliveryOption, 'category'>): boolean =>
  category === DeliveryCategory.Realtime;

/** "Tomorrow, 09:00 - 13:00" */
export function formatTimeslotRange({
  timeslot: {earliestDate, latestDate},
  isToday = false,
  isTomorrow = false,
}: {
  timeslot: Pick<TimeslotOption, 'earliestDate'> & Partial<Pick<TimeslotOption, 'latestDate'>>;
  isToday?: boolean;
  isTomorrow?: boolean;
}): string | undefined {
  if (!earliestDate) return undefined;
  const day = (isToday && 'Today') || (isTomorrow && 'Tomorrow') || format(earliestDate, 'EEEE');
  const end = latestDate ? ` - ${format(latestDate, 'T')}` : '';
  return `${day}, ${format(earliestDate, 'T')}${end}`;
}

/** "3rd Mar - 5th Mar" */
export const formatPostalRange = (dates: OrderCheckoutDeliveryOption['estimatedDeliveryDates']): string | undefined =>
  dates?.latest && formatPostalEstimatedDeliveryDate(dates.earliest.timestamp, dates.latest.timestamp);

const dayAndMonth = (date: Date | string) => `${getOrdinal(toLocalTime(date).day)} ${format(date, 'MMMM')}`;

/** "Order by 5pm today", or without a last moment any time. */
const whenToOrder = (lastMoment?: string) =>
  lastMoment ? `Order by ${format(lastMoment, 'ha')} today` : 'Order any time today';

export const priceTexts = ({cost, previousCost}: OrderCheckoutDeliveryOption) => ({
  cost: cost.amountText,
  previousCost: previousCost?.amountText,
});

export function mapPostalDeliveryMethodOptions(
  option: OrderCheckoutDeliveryOption,
  selectedDeliveryOptionId?: string,
): DeliveryMethodOption {
  const {id, name, isExpress, estimatedDeliveryDates} = option;
  const earliest = estimatedDeliveryDates?.earliest.timestamp;
  const cutOff = estimatedDeliveryDates?.cutOff?.timestamp;
  return {
    id,
    category: DeliveryCategory.Postal,
    isExpress,
    title: name,
    subtitle: whenToOrder(isStillToCome(cutOff) ? cutOff : undefined),
    expectedArrivalDay: earliest ? `Get it by ${dayAndMonth(earliest)}` : '',
    earliestPostalDate: earliest ? toLocalTime(earliest).toJSDate() : undefined,
    formattedDateRange: formatPostalRange(estimatedDeliveryDates),
    ...priceTexts(option),
    costAmount: option.cost.amount,
    selected: id === selectedDeliveryOptionId,
  };
}

const courierCard = (option: OrderCheckoutDeliveryOption, selected: boolean) => ({
  id: option.id,
  category: DeliveryCategory.Realtime,
  ...priceTexts(option),
  selected,
});

const BOOKABLE = 'Bookable timeslots';
const TRACKED = 'Live tracked';

const sameDayCard = (
  option: OrderCheckoutDeliveryOption,
  timeslot: TimeslotOption,
  selected: boolean,
  service = BOOKABLE,
): DeliveryMethodOption => ({
  ...courierCard(option, selected),
  isFastest: true,
  title: 'Same day delivery',
  subtitle: `${whenToOrder(option.lastBookingTimeForSameDayDispatch?.timestamp)} - ${service}`,
  expectedArrivalDay: 'Get it today',
  formattedDateRange: formatTimeslotRange({timeslot, isToday: true}),
});

function preferredDayCard(
  option: OrderCheckoutDeliveryOption,
  timeslot: TimeslotOption,
  selected: boolean,
  service = BOOKABLE,
): DeliveryMethodOption {
  const {isTomorrow, day} = getDeliveryTimeslotDays(timeslot.earliestDate);
  return {
    ...courierCard(option, selected),
    isPreferred: true,
    title: 'Preferred day delivery',
    subtitle: `${whenToOrder()} - ${service}`,
    expectedArrivalDay: `Get it from ${isTomorrow ? 'tomorrow' : day}`,
    formattedDateRange: isTomorrow ? formatTimeslotRange({timeslot, isTomorrow}) : undefined,
  };
}

function formatFastestDeliveryMethodName(earliestDate: string): string {
  const {isTomorrow, day} = getDeliveryTimeslotDays(earliestDate);
  return `From ${(isDeliveringToday(earliestDate) && 'today') || (isTomorrow && 'tomorrow') || day}`;
}

function formatFlexibleDeliveryMethodName(postalOptions: DeliveryMethodOption[]): string {
  const dates = postalOptions.flatMap(({earliestPostalDate}) => earliestPostalDate ?? []);
  const [earliest] = dates.sort((a, b) => a.getTime() - b.getTime());
  return earliest ? `From ${dayAndMonth(earliest)}` : 'Flexible delivery';
}

/** Gives nothing when no courier comes: the patient then chooses among the postal options alone. */
export function formatDeliveryOptionsRealtimePostalSplit({
  sameDayOrderCheckoutDeliveryDay: sameDay,
  preferredDayOrderCheckoutDeliveryDays: preferredDays,
  postalOptions,
  preSelectedDeliveryOption,
  allDeliveryOptions,
}: SplitOptions): RealtimePostalSplit | undefined {
  const nextDay = preferredDays?.[0];
  if (!nextDay) return undefined;

  const [nextTimeslot] = nextDay.timeslots;
  const [fastestTimeslot] = (sameDay ?? nextDay).timeslots;
  if (!fastestTimeslot?.earliestDate || !nextTimeslot?.earliestDate) {
    return {
      fastestDeliveryMethodName: 'Fastest delivery',
      fastestDeliveryOptions: [],
      flexibleDeliveryMethodName: 'Flexible delivery',
      flexibleDeliveryOptions: postalOptions,
    };
  }

  const optionOf = (day?: TimeslotDay | null) => allDeliveryOptions.find(({id}) => id === day?.deliveryOptionId);
  const isSelected = ({id}: OrderCheckoutDeliveryOption) => id === preSelectedDeliveryOption;
  const sameDayOption = optionOf(sameDay);
  const preferredDayOption = optionOf(nextDay);
  const fastestDeliveryOptions: DeliveryMethodOption[] = [];
  if (sameDayOption)
    fastestDeliveryOptions.push(sameDayCard(sameDayOption, fastestTimeslot, isSelected(sameDayOption)));
  if (preferredDayOption)
    fastestDeliveryOptions.push({
      ...preferredDayCard(preferredDayOption, nextTimeslot, isSelected(preferredDayOption)),
      isFastest: !isDeliveringToday(fastestTimeslot.earliestDate),
    });
  return {
    fastestDeliveryMethodName: formatFastestDeliveryMethodName(fastestTimeslot.earliestDate),
    fastestDeliveryOptions,
    flexibleDeliveryMethodName: formatFlexibleDeliveryMethodName(postalOptions),
    flexibleDeliveryOptions: postalOptions,
  };
}

/** The courier's next two days, where their first option delivers on as many. */
function nextTwoDays(
  [option]: OrderCheckoutDeliveryOption[],
  selectedDeliveryOptionId: string | undefined,
  service: string,
) {
  if (!option || !isRealtimeOrder(option)) return undefined;
  const [first, second] = option.deliveryDays?.map(({timeslots}) => timeslots[0]) ?? [];
  if (!first?.earliestDate || !second?.earliestDate) return undefined;

  const isToday = isDeliveringToday(first.earliestDate);
  const isSelected = option.id === selectedDeliveryOptionId;
  const fastest = isToday
    ? sameDayCard(option, first, isSelected, service)
    : {...preferredDayCard(option, first, isSelected, service), isFastest: true};
  const next = preferredDayCard(option, second, false, service);
  const isTomorrow = isDeliveringTomorrow(second.earliestDate);
  if (isToday) next.formattedDateRange = formatTimeslotRange({timeslot: second, isTomorrow});
  return {
    isToday,
    fastest,
    fastestName: formatFastestDeliveryMethodName(first.earliestDate),
    next,
    nextName: formatFastestDeliveryMethodName(second.earliestDate),
  };
}

/** An older grouping: today or the next day against all others. */
export function getDeliveryOptions(
  deliveryOptions: OrderCheckoutDeliveryOption[],
  postalOptions: DeliveryMethodOption[],
  selectedDeliveryOptionId?: string,
): RealtimePostalSplit | undefined {
  const days = nextTwoDays(deliveryOptions, selectedDeliveryOptionId, TRACKED);
  return (
    days && {
      fastestDeliveryMethodName: days.isToday ? 'Today' : days.fastestName,
      fastestDeliveryOptions: [days.fastest],
      flexibleDeliveryMethodName: days.nextName,
      flexibleDeliveryOptions: [days.next, ...postalOptions],
    }
  );
}

/** An older grouping: the courier against the post, for an option that holds its own days. */
export function getDeliveryOptionsRealtimePostalSplit(
  deliveryOptions: OrderCheckoutDeliveryOption[],
  postalOptions: DeliveryMethodOption[],
  selectedDeliveryOptionId?: string,
): RealtimePostalSplit | undefined {
  const days = nextTwoDays(deliveryOptions, selectedDeliveryOptionId, BOOKABLE);
  return (
    days && {
      fastestDeliveryMethodName: days.fastestName,
      fastestDeliveryOptions: days.isToday ? [days.fastest, days.next] : [days.fastest],
      flexibleDeliveryMethodName: formatFlexibleDeliveryMethodName(postalOptions),
      flexibleDeliveryOptions: postalOptions,
    }
  );
}
