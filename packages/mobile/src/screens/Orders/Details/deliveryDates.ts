import {DeliveryCategory, type OrderDeliveryAttempt} from '@kelvo/model';
import {t} from '../../../i18n/i18n';
import {
  formatOrderToFullDate,
  formatOrderToFullDateWithDayAndMonth,
  formatPostalEstimatedDeliveryDateFull,
  getDeliveryTime,
  isDeliveringToday,
  isDeliveringTomorrow,
} from '../../../state/dates/deliveryDates';

interface DeliveryDates {
  isRealtime: boolean;
  realtimeDates?: OrderDeliveryAttempt['realtimeEstimatedDeliveryTimes'];
  postalDeliveryDates?: OrderDeliveryAttempt['postalEstimatedDeliveryDates'];
}

/** When a courier comes or came, to the hour, or the post, to the day. */
export function getAttemptedDeliveryDate({isRealtime, realtimeDates, postalDeliveryDates}: DeliveryDates) {
  if (isRealtime) {
    if (!realtimeDates) return undefined;
    const {start, end} = realtimeDates;
    const date = formatOrderToFullDateWithDayAndMonth(start);
    const time = `${getDeliveryTime(start)} - ${getDeliveryTime(end)}`;
    return t('order:orderDetails.overview.deliveryTimeslotRange', {date, time});
  }
  if (!postalDeliveryDates) return undefined;
  const {earliest, latest} = postalDeliveryDates;
  return latest
    ? formatPostalEstimatedDeliveryDateFull(earliest.timestamp, latest.timestamp)
    : formatOrderToFullDate(earliest.timestamp);
}

/** The latest delivery of an order in words. */
export interface OrderDeliveryDetails {
  isRealtime: boolean;
  /** Where the order is while it is on its way. */
  overviewDeliveryTitle?: string;
  deliveryTimeslot?: string;
}

function arrivalText({start, end}: NonNullable<DeliveryDates['realtimeDates']>) {
  const time = getDeliveryTime(end);
  if (isDeliveringToday(start)) return t('order:orderDetails.overview.states.realtimeDeliveryToday', {time});
  if (isDeliveringTomorrow(end)) return t('order:orderDetails.overview.states.realtimeDeliveryTomorrow', {time});
  return t('order:orderDetails.overview.states.outForDelivery');
}

export function getDeliveryDetails(attempt: OrderDeliveryAttempt | undefined): OrderDeliveryDetails | undefined {
  const realtimeDates = attempt?.realtimeEstimatedDeliveryTimes;
  const postalDeliveryDates = attempt?.postalEstimatedDeliveryDates;
  switch (attempt?.type) {
    case DeliveryCategory.Realtime:
      return {
        isRealtime: true,
        overviewDeliveryTitle: realtimeDates ? arrivalText(realtimeDates) : undefined,
        deliveryTimeslot: getAttemptedDeliveryDate({isRealtime: true, realtimeDates}),
      };
    case DeliveryCategory.Postal:
      return {
        isRealtime: false,
        overviewDeliveryTitle: t('order:orderDetails.overview.postalDelivery'),
        deliveryTimeslot: getAttemptedDeliveryDate({isRealtime: false, postalDeliveryDates}),
      };
    default:
      return undefined;
  }
}
