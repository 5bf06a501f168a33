import {
  type Address,
  type CheckoutDeliveryOption,
  DeliveryCategory,
  type RealtimeInfo,
  type TimeslotDay,
} from '@kelvo/model';
import {penceToPriceWithCurrencySymbol} from '@kelvo/utilities';
import {DateTime, Duration} from 'luxon';

// The plain answers, until the shared delivery rules decide by address, holidays and the order's medicines: this file is
// the one place that asks them.

const LONDON = /^(E|EC|N|NW|SE|SW|W|WC)\d/i;
const OUTSIDE_ENGLAND = /^(AB|BT|CF|DD|DG|EH|FK|G|GY|HS|IM|IV|JE|KA|KW|KY|LD|LL|ML|NP|PA|PH|SA|TD|ZE)\d/i;

export const whereIs = (postcode: string): RealtimeInfo => ({
  isSameDayZone: LONDON.test(postcode),
  isEnglandAndNotSameDayZone: !LONDON.test(postcode) && !OUTSIDE_ENGLAND.test(postcode),
});

const COURIER_COST = 499;
const SLOT = Duration.fromObject({hours: 2});
const FIRST_HOUR = 10;
const SLOTS_A_DAY = 5;
const DAYS_AHEAD = 5;

export const cost = (amount: number) => ({amount, amountText: penceToPriceWithCurrencySymbol(amount)});

export const isTimeslotOver = (timeslotId: string): boolean =>
  DateTime.fromISO(timeslotId.split('#')[0]) < DateTime.now();

function timeslotDay(day: DateTime, name: string, deliveryOptionId: string): TimeslotDay {
  const starts = Array.from({length: SLOTS_A_DAY}, (_, slot) =>
    day.set({hour: FIRST_HOUR}).plus(SLOT.mapUnits(hours => hours * slot)),
  );
  return {
    name,
    deliveryOptionId,
    timeslots: starts
      .filter(start => start > DateTime.now())
      .map(start => ({
        id: `${start.toISO({suppressMilliseconds: true})}#${SLOT.toISO()}`,
        name: `${start.toFormat('HH:mm')} – ${start.plus(SLOT).toFormat('HH:mm')}`,
        earliestDate: start.toUTC().toISO() ?? '',
        latestDate: start.plus(SLOT).toUTC().toISO() ?? '',
      })),
  };
}

export function deliveryOptions(address: Address | undefined, isFree: boolean): CheckoutDeliveryOption[] {
  const today = DateTime.now().setZone('Europe/London').startOf('day');
  const date = (day: DateTime) => ({timestamp: day.toUTC().toISO() ?? '', shortText: day.toFormat('EEE d MMM')});
  const post: CheckoutDeliveryOption = {
    id: 'post',
    name: 'Royal Mail Tracked 48',
    category: DeliveryCategory.Postal,
    cost: {baseCost: cost(0)},
    estimatedDeliveryDates: {
      earliest: date(today.plus({days: 2})),
      latest: date(today.plus({days: 3})),
      cutOff: date(today.set({hour: 16})),
    },
  };
  if (!address || !whereIs(address.postcode).isSameDayZone) return [post];

  const courier = {
    category: DeliveryCategory.Realtime,
    cost: {baseCost: cost(isFree ? 0 : COURIER_COST), isPromotionApplied: isFree},
  };
  const [first, ...later] = Array.from({length: DAYS_AHEAD}, (_, index) => {
    const day = today.plus({days: index});
    const name = ['Today', 'Tomorrow'][index] ?? day.toFormat('EEEE, d MMMM');
    return timeslotDay(day, name, index === 0 ? 'courier-today' : 'courier');
  });
  const options: CheckoutDeliveryOption[] = [
    {...courier, id: 'courier-today', name: 'Today', isToday: true, isFastest: true, deliveryDays: [first]},
    {...courier, id: 'courier', name: 'Choose a day', isTomorrow: true, isFlexible: true, deliveryDays: later},
    post,
  ];
  return first.timeslots.length > 0 ? options : options.slice(1);
}
