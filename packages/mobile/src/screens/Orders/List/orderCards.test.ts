import '../../../i18n/signedInTexts';
import {DeliveryCategory, type OrderState, type OrderSummaryRecord} from '@kelvo/model';
import {DateTime} from 'luxon';
import {describeOrder} from './orderCards';

const tomorrow = DateTime.now().plus({days: 1}).set({hour: 14, minute: 30});
const today = DateTime.now().endOf('day').set({second: 0});
const at = (time: DateTime) => ({end: time.toUTC().toISO() ?? ''});
const byCourier = (time: DateTime) => ({deliveryCategory: DeliveryCategory.Realtime, parsedTimeslot: at(time)});
const byPost = {
  deliveryCategory: DeliveryCategory.Postal,
  estimatedDeliveryDates: {earliest: {timestamp: '2024-03-01T12:00:00Z'}, latest: {timestamp: '2024-03-03T12:00:00Z'}},
};

const describe = (state: OrderState, about: Partial<OrderSummaryRecord> = {}) =>
  describeOrder({
    id: '1',
    state,
    createdAt: '2024-03-04T12:00:00Z',
    stateLastChangedAt: '2024-03-05T12:00:00Z',
    items: [],
    healthcareProviderId: 'NHS',
    ...about,
  });

test.each<[OrderState, Partial<OrderSummaryRecord>, string, string | undefined]>([
  ['ready_to_order', {}, 'Ready to order', 'Processed Mon 4 Mar 2024'],
  ['ordered', byPost, 'Order placed', '1st Mar - 3rd Mar'],
  ['ordered', {deliveryCategory: DeliveryCategory.Postal}, 'Order placed', undefined],
  ['assembly', byPost, 'Order placed', '1st Mar - 3rd Mar'],
  ['final_clinical_check', byPost, 'Order placed', '1st Mar - 3rd Mar'],
  ['a-new-step' as OrderState, byPost, 'Order placed', '1st Mar - 3rd Mar'],
  ['packed', byCourier(tomorrow), 'Order placed', tomorrow.toFormat("EEE d MMM 'by' t")],
  ['packed', byCourier(today), `Arriving today by ${today.toFormat('t')}`, today.toFormat("EEE d MMM 'by' t")],
  ['collected', byPost, 'Out for delivery', '1st Mar - 3rd Mar'],
  ['delivered', byCourier(today), 'Delivered', 'Delivered Tue 5 Mar 2024'],
  ['cancellation_requested', {}, 'Cancellation requested', 'Requested Tue 5 Mar 2024'],
  ['cancelled_visible', {}, 'Cancelled', 'Cancelled on Tue 5 Mar 2024'],
  ['delivered', {stateLastChangedAt: null}, 'Delivered', undefined],
  ['refunded', {}, 'Refunded', undefined],
  ['on_hold', {}, 'On hold', undefined],
  ['order_combined', {}, 'Combined with another order', undefined],
])('an order that is %s, with %j, says "%s" and %s', (state, about, title, date) => {
  const {card, subtitle, showDeliveryTimes} = describe(state, about);
  expect([card.status, showDeliveryTimes ? card.date : subtitle]).toEqual([title, date]);
});
