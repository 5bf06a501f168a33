import {getDeliveryConfigurationForDay} from './deliveryConfiguration';
import type {DeliveryOptionRecord} from './deliveryOption';
import {atTimeOfDay, getWeekday, type Instant, toLondonTime} from './londonTime';

/** Whether the option is offered at that moment of its weekday. */
export function isPostalDeliveryAvailableToday(
  deliveryOption: Pick<DeliveryOptionRecord, 'deliveryConfiguration'>,
  date: Instant,
): boolean {
  const now = toLondonTime(date);
  const day = getWeekday(now);
  const {timeAvailableForSelectionFrom: startTime, timeAvailableForSelectionTo: endTime} =
    getDeliveryConfigurationForDay(deliveryOption, day) ?? {};
  if (!startTime && !endTime) return false;

  const lastsAllDay = !endTime || endTime === '00:00';
  if (startTime === endTime && !lastsAllDay) {
    console.error(
      'Misconfigured: expected start time of Advertised Window to be before end time, but got:\n' +
        `          { startTime: "${startTime}", endTime: "${endTime}", day: "${day}" }`,
    );
    return false;
  }
  const end = lastsAllDay ? now.startOf('day').plus({days: 1}) : atTimeOfDay(now, endTime);
  return now >= atTimeOfDay(now, startTime ?? '00:00') && now < end;
}
