import {DateTime} from 'luxon';

/** A text is ISO 8601: read at its offset, or else as local time. */
export type Instant = Date | string;

/** In the device's time zone. */
export const toLocalTime = (instant: Instant): DateTime =>
  typeof instant === 'string' ? DateTime.fromISO(instant) : DateTime.fromJSDate(instant);

export const isStillToCome = (moment?: Instant): moment is Instant =>
  moment !== undefined && toLocalTime(moment).toMillis() >= Date.now();

/** Luxon writes patterns in English unless told the device's language. */
export function format(instant: Instant, pattern: string): string {
  const time = toLocalTime(instant);
  return time.toFormat(pattern, {locale: time.locale ?? undefined});
}

export const formatRealTimeDeliveryDate = (date: Instant): string => format(date, "EEE d MMM 'by' t");

export const formatPostalEstimatedDeliveryDate = (earliest: Instant, latest: Instant): string =>
  [earliest, latest].map(date => `${getOrdinal(toLocalTime(date).day)} ${format(date, 'MMM')}`).join(' - ');

export const formatPostalEstimatedDeliveryDateFull = (earliest: Instant, latest: Instant): string =>
  `${format(earliest, 'EEE d')} - ${format(latest, 'EEE d MMMM y')}`;

export const formatOrderToFullDate = (date: Instant): string => format(date, 'EEE d MMM y');

export const formatOrderToFullDateAndTime = (date: Instant): string => format(date, "EEE d MMM 'at' t");

export const formatOrderToFullDateWithDayAndMonth = (date: Instant): string => format(date, 'EEEE d MMMM y');

export const getDeliveryTime = (date: Instant): string => format(date, 't');

export const formatDateToDayMonthYear = ({date}: {date: Instant}): string => format(date, 'dd/MM/yyyy');

const ordinals = ['th', 'st', 'nd', 'rd'];

/** For days of the month. */
export function getOrdinal(day: number): string {
  if (day <= 0) return String(day);
  const suffix = day < 4 || day > 20 ? ordinals[day % 10] : undefined;
  return `${day}${suffix ?? 'th'}`;
}

export const isDeliveringToday = (date: Instant): boolean => toLocalTime(date).hasSame(DateTime.now(), 'day');

export const isDeliveringTomorrow = (date: Instant): boolean =>
  toLocalTime(date).hasSame(DateTime.now().plus({days: 1}), 'day');

export const getDeliveryTimeslotDays = (date: Instant) => ({
  isTomorrow: isDeliveringTomorrow(date),
  day: format(date, 'EEEE'),
});
