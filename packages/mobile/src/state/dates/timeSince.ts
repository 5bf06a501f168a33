import {DateTime} from 'luxon';

const MINUTE = 60 * 1000;
const DAY = 24 * 60 * MINUTE;

/** The windows reach to the end of their last day or month. */
export function getDurationFromNow(date: string) {
  const {months, days} = DateTime.now().diff(DateTime.fromISO(date), ['months', 'days']);
  return {
    months,
    days,
    withinLast7Days: months <= 0 && days < 8,
    withinLast30Days: months <= 0 && days < 31,
    withinLast3Months: months <= 3,
    withinLast6Months: months <= 6,
  };
}

const millisecondsSince = (date: string) => Date.now() - DateTime.fromISO(date).toMillis();

/** Four months, of 30 days each, have passed since the patient was last asked. */
export const feedbackModalToBeShown = ({date}: {date: string}): boolean => millisecondsSince(date) >= 120 * DAY;

export const isDateWithinLast24Hours = ({date}: {date: string}): boolean => millisecondsSince(date) <= DAY;

/** A screen that the patient returns to loads its lists again unless it did so within the last minute. */
export const isReloadDue = (lastUpdated?: string): boolean =>
  lastUpdated === undefined || millisecondsSince(lastUpdated) >= MINUTE;
