import {formatDate} from '@kelvo/utilities';
import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import {DateTime, Duration, type DurationLike} from 'luxon';
import {type Instant, writeLocalTime} from './londonTime';

dayjs.extend(advancedFormat);

/** The start in local time and the length: "2023-06-20T10:00:00+01:00#PT4H". */
export type TimeslotId = string;

export interface Timeslot {
  id: TimeslotId;
  start: Date;
  end: Date;
  startInLocalTimezone: string;
  endInLocalTimezone: string;
  /** The courier collects from the pharmacy between these two. */
  earliestPickupTime?: string;
  pickupDeadlineInLocalTimezone?: string;
}

/** A timeslot as the app shows it. */
export interface TimeslotOption {
  id: TimeslotId;
  /** "10:00 – 14:00" */
  name: string;
  /** The start and the end, in UTC. */
  earliestDate: string;
  latestDate: string;
}

/** One day on which a courier delivers. */
export interface TimeslotDay {
  /** "Today", "Tomorrow", "Wednesday, 21st December" */
  name: string;
  timeslots: TimeslotOption[];
  deliveryOptionId: string;
}

/** The day under which timeslots are grouped. */
export const timeslotDayIdFormat = 'YYYY-MM-DD';
export const getTimeslotDayId = (day: DateTime) => day.toFormat('yyyy-MM-dd');

function timeslotOf(id: TimeslotId, start: DateTime, length: DurationLike): Timeslot {
  const end = start.plus(length);
  return {
    id,
    start: start.toJSDate(),
    end: end.toJSDate(),
    startInLocalTimezone: writeLocalTime(start),
    endInLocalTimezone: writeLocalTime(end),
  };
}

export const createTimeslot = (start: DateTime, minutes: number) =>
  timeslotOf(`${writeLocalTime(start)}#${writeLength(minutes)}`, start, {minutes});

/** "PT1H30M"; a day and more stays in hours. */
function writeLength(minutes: number): string {
  const hours = Math.floor(minutes / 60);
  const rest = minutes % 60;
  return minutes === 0 ? 'P0D' : `PT${hours ? `${hours}H` : ''}${rest ? `${rest}M` : ''}`;
}

export function parseTimeslot(id: TimeslotId): Timeslot {
  const parts = id.split('#');
  if (parts.length !== 2) {
    throw new Error(`Timeslot ID (${id}) invalid - expected 2 parts but got ${parts.length} parts`);
  }
  const start = DateTime.fromISO(parts[0], {zone: 'utc', setZone: true});
  if (!start.isValid) throw new Error(`Start of timeslot (${parts[0]}) invalid - moment unable to parse`);
  const length = Duration.fromISO(parts[1]);
  if (!length.isValid) throw new Error(`Duration of timeslot (${parts[1]}) invalid - moment unable to parse`);
  return timeslotOf(id, start, length);
}

interface TimeslotLabelOptions {
  /** A sentence in place of a range of times. */
  verbose?: boolean;
  /** "on" before the date of today or tomorrow. */
  on?: boolean;
  /** "Today" and "Tomorrow" in place of their dates. */
  relative?: boolean;
}

/** "10:00 – 14:00", or with its day "Tomorrow between 10:00 and 14:00". */
export function formatTimeslot(slot: Timeslot | TimeslotId, options: TimeslotLabelOptions = {}): string {
  const {start, startInLocalTimezone, endInLocalTimezone} = typeof slot === 'string' ? parseTimeslot(slot) : slot;
  const [from, to] = [startInLocalTimezone, endInLocalTimezone].map(time => time.slice(11, 16));
  return options.verbose ? `${formatTimeslotDay(start, options)} between ${from} and ${to}` : `${from} \u2013 ${to}`;
}

/** "Wednesday, 21st December". Checkouts split it at its spaces. */
export function formatTimeslotDay(start: Instant, {on, relative}: TimeslotLabelOptions = {}): string {
  const day = dayjs(start.valueOf());
  const isToday = day.isSame(dayjs(), 'day');
  if (!isToday && !day.isSame(dayjs().add(1, 'day'), 'day')) return day.format('dddd, Do MMMM');
  if (relative) return isToday ? 'Today' : 'Tomorrow';
  return `${on ? 'on ' : ''}${formatDate(day)}`;
}
