import {DateTime, type Duration} from 'luxon';
import {
  type DaysOfTheWeek,
  type DeliveryConfiguration,
  type DeliveryConfigurationPerDay,
  getDeliveryConfigurationForDay,
  validDaysOfTheWeek,
} from './deliveryConfiguration';
import {
  getLastSlotForReducedTimeslotHolidayDay,
  isNonDeliveryDate,
  isReducedTimeslotHolidayDay,
} from './holidayDeliveries';
import {getWeekday, type Instant, readTimeOfDay, toLondonTime, writeLocalTime} from './londonTime';
import {createTimeslot, getTimeslotDayId, type Timeslot} from './timeslot';

/** A weekday's courier configuration. Its times of day count from midnight, also when the clocks change. */
export interface DeliveryWindow {
  day: DaysOfTheWeek;
  slotGranularityInMins: number;
  slotLengthInMins: number;
  firstSlotStartTime: Duration;
  lastSlotStartTime: Duration;
  providerLastEarliestPickupTimeOfDay: Duration;
  providerLastPickupDeadlineOfDay: Duration;
  lastBookingTimeForSameDayDispatch: Duration;
  minsBeforeSlotItStopsBeingAvailableForSelection: number;
  minsBeforeSlotItStopsBeingAvailableForBooking: number;
}

/** Whether the day, a midnight in London, is a bank holiday. */
export type IsAHoliday = (day: DateTime, calendar: 'england-and-wales') => boolean | Promise<boolean>;

interface DeliveryDays {
  isAHoliday: IsAHoliday;
  /** Without it Saturdays and Sundays are closed, later ones too. */
  isSamedayDeliveriesAllowedAtWeekend?: boolean;
  lastBookingDateForChristmas?: Instant;
}

/** The slots of each day that has any, under "2022-12-20", in order. */
export type GeneratedTimeslots = Record<string, Timeslot[]>;

const DAYS_AHEAD = 42;
const CHRISTMAS_2020 = new Date('2020-12-25');

export function deliveryConfigurationToDurations(
  day: DaysOfTheWeek,
  {realtimeDeliveryConfiguration: realtime, lastBookingTimeForSameDayDispatch}: DeliveryConfiguration,
): DeliveryWindow | undefined {
  return (
    realtime && {
      day,
      slotGranularityInMins: realtime.slotGranularityInMins,
      slotLengthInMins: realtime.slotLengthInMins,
      firstSlotStartTime: readTimeOfDay(realtime.firstSlotStartTime),
      lastSlotStartTime: readTimeOfDay(realtime.lastSlotStartTime),
      providerLastEarliestPickupTimeOfDay: readTimeOfDay(realtime.providerLastEarliestPickupTimeOfDay),
      providerLastPickupDeadlineOfDay: readTimeOfDay(realtime.providerLastPickupDeadlineOfDay),
      lastBookingTimeForSameDayDispatch: readTimeOfDay(lastBookingTimeForSameDayDispatch ?? '00:00'),
      minsBeforeSlotItStopsBeingAvailableForSelection: realtime.minsBeforeSlotItStopsBeingAvailableForSelection,
      minsBeforeSlotItStopsBeingAvailableForBooking: realtime.minsBeforeSlotItStopsBeingAvailableForBooking,
    }
  );
}

export const deliveryConfigurationPerDayToDurations = (
  deliveryConfiguration: DeliveryConfigurationPerDay | undefined,
): DeliveryWindow[] =>
  validDaysOfTheWeek.flatMap(day => {
    const configuration = deliveryConfiguration && getDeliveryConfigurationForDay({deliveryConfiguration}, day);
    return (configuration && deliveryConfigurationToDurations(day, configuration)) ?? [];
  });

/** The grid begins with 1970: every quarter of an hour is :00, :15, :30 and :45. */
export function roundDateUpToNearestSlot(date: Instant, deliveryWindow: DeliveryWindow): DateTime {
  const step = checkSlotGranularity(deliveryWindow) * 60_000;
  return toLondonTime(new Date(Math.ceil(date.valueOf() / step) * step));
}

function checkSlotGranularity({day, slotGranularityInMins}: DeliveryWindow): number {
  if (!(slotGranularityInMins > 0)) {
    throw new Error(`The timeslots of ${day} can't start every ${slotGranularityInMins} minutes`);
  }
  return slotGranularityInMins;
}

/** The slots of the date's day that don't start before it. */
export async function slotsFromTime({
  date,
  deliveryWindow,
  ...days
}: DeliveryDays & {date: Instant; deliveryWindow: DeliveryWindow}): Promise<Timeslot[]> {
  const start = roundDateUpToNearestSlot(date, deliveryWindow);
  const day = start.startOf('day');
  if (await isClosed(day, days)) return [];

  const first = DateTime.max(start, day.plus(deliveryWindow.firstSlotStartTime));
  const last = isReducedTimeslotHolidayDay(day)
    ? getLastSlotForReducedTimeslotHolidayDay(day)
    : day.plus(deliveryWindow.lastSlotStartTime);

  const slots: Timeslot[] = [];
  for (let time = first; time <= last; time = time.plus({minutes: deliveryWindow.slotGranularityInMins})) {
    const slot = createTimeslot(time, deliveryWindow.slotLengthInMins);
    slots.push({...slot, pickupDeadlineInLocalTimezone: getPickupDeadline(slot, day, deliveryWindow)});
  }
  return slots;
}

/** Only slots that end after the courier's last collection have one. */
export function getPickupDeadline(
  {end}: Timeslot,
  day: DateTime,
  {providerLastPickupDeadlineOfDay}: DeliveryWindow,
): string | undefined {
  const deadline = day.plus(providerLastPickupDeadlineOfDay);
  return end.valueOf() > deadline.valueOf() ? writeLocalTime(deadline) : undefined;
}

async function isClosed(
  day: DateTime,
  {isAHoliday, isSamedayDeliveriesAllowedAtWeekend, lastBookingDateForChristmas}: DeliveryDays,
): Promise<boolean> {
  return (
    (await isAHoliday(day, 'england-and-wales')) ||
    (day.weekday > 5 && !isSamedayDeliveriesAllowedAtWeekend) ||
    (day > toLondonTime(lastBookingDateForChristmas ?? new Date()).startOf('day') &&
      day.valueOf() < CHRISTMAS_2020.valueOf()) ||
    isNonDeliveryDate(day)
  );
}

/** The bookable slots of today and the days after it. */
export async function generateTimeslots({
  deliveryWindows,
  date,
  deliveryConfiguration,
  daysToGenerate = 5,
  ...days
}: DeliveryDays & {
  deliveryWindows: readonly DeliveryWindow[];
  /** The current time. */
  date: Instant;
  /** Read for the days without same-day deliveries. */
  deliveryConfiguration?: DeliveryConfigurationPerDay;
  daysToGenerate?: number;
}): Promise<GeneratedTimeslots> {
  deliveryWindows.forEach(checkSlotGranularity);
  const now = toLondonTime(date);
  const today = now.startOf('day');
  const getWindow = (day: DateTime) => deliveryWindows.find(window => window.day === getWeekday(day));

  const timeslots: GeneratedTimeslots = {};
  const collect = async (from: DateTime, deliveryWindow: DeliveryWindow) => {
    const slots = await slotsFromTime({...days, date: from, deliveryWindow});
    if (slots.length > 0) timeslots[getTimeslotDayId(from)] = slots;
  };

  let daysAhead = 1;
  const todaysWindow = getWindow(today);
  if (todaysWindow) {
    const cutOff = today.plus(todaysWindow.lastBookingTimeForSameDayDispatch);
    if (isSameDayDeliveryDisabled(deliveryConfiguration, todaysWindow.day)) {
      // Ordered this late, it doesn't leave today and can't arrive tomorrow.
      if (now > cutOff) daysAhead = 2;
    } else if (now < cutOff) {
      const notice = {minutes: todaysWindow.minsBeforeSlotItStopsBeingAvailableForSelection};
      const earliest = roundDateUpToNearestSlot(now.plus(notice), todaysWindow);
      if (earliest.hasSame(now, 'day')) await collect(earliest, todaysWindow);
    }
  }
  for (; daysAhead <= DAYS_AHEAD && Object.keys(timeslots).length < daysToGenerate; daysAhead++) {
    const day = today.plus({days: daysAhead});
    const deliveryWindow = getWindow(day);
    if (deliveryWindow) await collect(day, deliveryWindow);
  }
  return timeslots;
}

const isSameDayDeliveryDisabled = (
  deliveryConfiguration: DeliveryConfigurationPerDay | undefined,
  day: DaysOfTheWeek,
): boolean =>
  Boolean(
    deliveryConfiguration &&
      getDeliveryConfigurationForDay({deliveryConfiguration}, day)?.realtimeDeliveryConfiguration
        ?.isSameDayDeliveryDisabled,
  );
