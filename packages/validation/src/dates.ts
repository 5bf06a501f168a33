import {parseDuration} from '@kelvo/utilities';
import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import {DateTime} from 'luxon';
import {fail, pass, type Validator} from './validator';

dayjs.extend(customParseFormat);

export const ExpectedDateFormat = 'EXPECTED_DATE_FORMAT';
export const DateOutOfRange = 'DATE_OUT_OF_RANGE';
export const ExpectedDuration = 'EXPECTED_DURATION';
export const ExpectedTimeOfDay = 'EXPECTED_TIME_OF_DAY';

/** In place of a pattern: a whole day, with or without a time, as ISO 8601 writes it. */
export const ISO_8601 = 'ISO_8601';

const WHOLE_DAY = /^\d{4}-\d\d-\d\d(T|$)/;
const EARLIEST_BIRTH = Date.UTC(1900, 0, 1);
const EARLIEST = Date.UTC(1990, 0, 1);
const LATEST = Date.UTC(2130, 0, 1);

export function dateFormat(format: string, isDateOfBirth = false): Validator<Date> {
  return input => {
    const {parse, strict} = input.options ?? {};
    const value = !strict && dayjs.isDayjs(input.value) ? input.value.toDate() : input.value;

    const outOfRange = rangeFault(readInstant(value, isDateOfBirth), isDateOfBirth);
    if (outOfRange) return fail(input, DateOutOfRange, outOfRange, value);
    const date = parse && typeof value === 'string' ? readText(value, format, isDateOfBirth) : value;
    if (date instanceof Date && !Number.isNaN(date.getTime())) return pass(date);
    const expected = format === ISO_8601 ? 'Expected a date' : `Expected a date with format ${format}`;
    return fail(input, ExpectedDateFormat, expected, value);
  };
}

export function isoDate(): Validator<Date> {
  return dateFormat('YYYY-MM-DD');
}

export function isoDateTime(): Validator<Date> {
  return dateFormat(ISO_8601);
}

export function isoDateOfBirth(): Validator<Date> {
  return dateFormat(ISO_8601, true);
}

/** Today or later. The value stays as it is: put `isoDateTime()` before it for a date. */
export function isoFutureDateTime(): Validator {
  return input =>
    readInstant(input.value, false) >= new Date().setHours(0, 0, 0, 0)
      ? pass(input.value)
      : fail(input, DateOutOfRange, 'Expected a future date');
}

/** Milliseconds. Text of no length ("0s") stays text. */
export function duration(): Validator<number | string> {
  return input => {
    const {value, options} = input;
    if (typeof value === 'number') return pass(value);
    if (options?.parse && typeof value === 'string') {
      const milliseconds = parseDuration(value);
      if (!Number.isNaN(milliseconds)) return pass(milliseconds || value);
    }
    return fail(input, ExpectedDuration, 'expected duration');
  };
}

export function timeOfDay(): Validator<string> {
  return input =>
    typeof input.value === 'string' && /^(2[0-3]|[01]?[0-9]):([0-5]?[0-9])$/.test(input.value)
      ? pass(input.value)
      : fail(input, ExpectedTimeOfDay, 'Expected a valid time of day');
}

function rangeFault(instant: number, isDateOfBirth: boolean): string | undefined {
  if (isDateOfBirth) {
    if (instant < EARLIEST_BIRTH) return 'Expected a year after 1900';
    return instant > Date.now() ? 'Expected a date before today' : undefined;
  }
  return instant < EARLIEST || instant > LATEST ? 'Expected a suitable date' : undefined;
}

/** Milliseconds since 1970, not-a-number for what names no instant. A missing value is now. */
function readInstant(value: unknown, isDateOfBirth: boolean): number {
  if (value === undefined) return Date.now();
  if (typeof value === 'string') return readIsoText(value, isDateOfBirth).getTime();
  return typeof value === 'number' || value instanceof Date || dayjs.isDayjs(value) ? value.valueOf() : Number.NaN;
}

function readText(value: string, format: string, isDateOfBirth: boolean): Date {
  return format === ISO_8601 ? readIsoText(value, isDateOfBirth) : dayjs(value, format, true).toDate();
}

/**
 * Without an offset, text is in local time. A day of birth is the same day everywhere and is written in UTC
 * (`formatDateOfBirth`): read as a local midnight in summer, it would move to the day before.
 */
function readIsoText(value: string, isDateOfBirth: boolean): Date {
  return WHOLE_DAY.test(value)
    ? DateTime.fromISO(value, {zone: isDateOfBirth ? 'utc' : 'local'}).toJSDate()
    : new Date(Number.NaN);
}
