import {DateTime} from 'luxon';
import {format, getOrdinal} from '../../state/dates/deliveryDates';

/** In the phone's time zone. */
export function formatEventTime(at: Date): string | undefined {
  const time = DateTime.fromJSDate(at);
  if (!time.isValid) return undefined;
  const now = DateTime.now();
  const day = time.hasSame(now, 'day')
    ? 'Today'
    : time.hasSame(now.minus({days: 1}), 'day')
      ? 'Yesterday'
      : `${format(at, 'EEEE')} ${getOrdinal(time.day)} ${format(at, 'MMM y')}`;
  return `${day} at ${format(at, 'T')}`;
}
