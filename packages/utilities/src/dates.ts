import dayjs, {type Dayjs} from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import calendar from 'dayjs/plugin/calendar';
import utc from 'dayjs/plugin/utc';
import {DateTime} from 'luxon';

dayjs.extend(advancedFormat);
dayjs.extend(calendar);
dayjs.extend(utc);

export const DATE_FORMAT_SHORT = 'Do MMM';
export const DATE_FORMAT_SHORT_WITH_YEAR = 'Do MMM YYYY';
export const DATE_FORMAT_LONG = 'dddd Do MMMM YYYY';
export const TIME_FORMAT = 'HH:mm';
export const DATE_FORMAT_FULL = 'MMMM D YYYY';
export const DATE_MONTH_YEAR_SLASH = 'DD/MM/YYYY';
export const DATE_MONTH_YEAR = 'D MMM YYYY';

/** A `Date` is written in local time, a `Dayjs` in its own zone. */
type Day = Date | Dayjs;

export function formatDate(date: Day, short?: boolean): string {
  return dayjs(date).format(short ? DATE_FORMAT_SHORT : DATE_FORMAT_LONG);
}

export function formatDateOfBirth(date: Dayjs, short?: boolean): string {
  return formatDate(date.utc(), short);
}

export function formatDateTime(date: Day, short?: boolean, withYear?: boolean): string {
  const day = short ? DATE_FORMAT_SHORT : withYear ? DATE_FORMAT_SHORT_WITH_YEAR : DATE_FORMAT_LONG;
  return dayjs(date).format(`${day} [at] ${TIME_FORMAT}`);
}

export function formatDateTimeInvoice(date: Day): string {
  return dayjs(date).format(`${DATE_FORMAT_FULL}, ${TIME_FORMAT}`);
}

export function formatDateToDayMonthYear(date: Day): string {
  return dayjs(date).format(DATE_MONTH_YEAR_SLASH);
}

export function formatDateToDayMonthYearTime(date: Day): string {
  return dayjs(date).format(`${DATE_MONTH_YEAR_SLASH} ${TIME_FORMAT}`);
}

export function formatDateToDayMonthYearNoSlash(date: Day): string {
  return dayjs(date).format(DATE_MONTH_YEAR);
}

/** "Today at 9:05 AM", "Last Monday at 9:05 AM"; beyond a week the whole date. */
export function formatDateFriendly(date: Dayjs): string {
  return date.calendar(null, {sameElse: DATE_FORMAT_LONG});
}

/** For sorting, earliest first. A text that is no date is equal to every other. */
export function compareISODateStrings(a: string, b: string): number {
  return Math.sign(DateTime.fromISO(a).toMillis() - DateTime.fromISO(b).toMillis()) || 0;
}

export function removeMillisecondsFromDate(date: Date): Date {
  return new Date(unixSeconds(date) * 1000);
}

export function unixSeconds(date: Date): number {
  return Math.floor(date.getTime() / 1000);
}
