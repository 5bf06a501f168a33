import {DateTime, Duration} from 'luxon';
import {type DaysOfTheWeek, validDaysOfTheWeek} from './deliveryConfiguration';

/** A moment, whatever its time zone. */
export type Instant = Date | DateTime;

/** The pharmacy's days, weekdays and times of day are those of London. */
export const toLondonTime = (instant: Instant) => DateTime.fromMillis(instant.valueOf(), {zone: 'Europe/London'});

export const getWeekday = (day: DateTime): DaysOfTheWeek => validDaysOfTheWeek[day.weekday - 1];

/** "9:05" is nine hours and five minutes. */
export function readTimeOfDay(text: string): Duration {
  const [hours, minutes] = text.split(':').map(Number);
  return Duration.fromObject({hours, minutes});
}

/** The moment at which the clocks show the time. On the days when they change it isn't that long after midnight. */
export function atTimeOfDay(day: DateTime, text: string): DateTime {
  const {hours, minutes} = readTimeOfDay(text);
  return day.startOf('day').set({hour: hours, minute: minutes});
}

/** "2023-06-20T10:00:00+01:00", with "Z" in place of an offset of zero. */
export const writeLocalTime = (time: DateTime) =>
  time.toFormat(time.offset === 0 ? "yyyy-MM-dd'T'HH:mm:ss'Z'" : "yyyy-MM-dd'T'HH:mm:ssZZ");
