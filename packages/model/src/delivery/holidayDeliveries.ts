import {DateTime} from 'luxon';
import type {Instant} from './londonTime';

// Bank holidays are in the pharmacy's calendar; these are its own days at Christmas and New Year.
const nonDeliveryDates = ['2022-12-25', '2022-12-26', '2022-12-27', '2023-01-01', '2023-01-02'].map(
  date => new Date(date),
);
const reducedDates = ['2022-12-24', '2022-12-31'].map(date => new Date(date));

const DAY = 24 * 60 * 60 * 1000;

const isWithin = (dates: readonly Date[], instant: Instant) =>
  dates.some(date => instant.valueOf() >= date.valueOf() && instant.valueOf() < date.valueOf() + DAY);

const hoursAfter = (midnight: Instant, hours: number) =>
  (midnight instanceof Date ? DateTime.fromJSDate(midnight) : midnight).plus({hours});

export const getNonDeliveryDates = () => ({nonDeliveryDates});

export const isNonDeliveryDate = (instant: Instant) => isWithin(nonDeliveryDates, instant);

/** Couriers stop early. */
export const isReducedTimeslotHolidayDay = (instant: Instant) => isWithin(reducedDates, instant);

export const getLastSlotForReducedTimeslotHolidayDay = (midnight: Instant) => hoursAfter(midnight, 12);

export const getScraperCutOffTimeForReducedTimeslotHolidayDay = (midnight: Instant) => hoursAfter(midnight, 11);
