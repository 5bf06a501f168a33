/*
 * Applies each discount, and none, to the same items and deliveries. Postal and realtime delivery
 * are priced apart, because some discounts free only one of them.
 */
import {DeliveryCategory} from '../delivery/deliveryCategory';
import {getDeliveryCostWithDiscount, getItemCostWithDiscount, type OrderDiscountType} from './orderDiscount';

const {Postal, Realtime} = DeliveryCategory;

// The names alone can mislead: 'full_order_postal_delivery' frees the items and the post but
// leaves a realtime delivery at its full 495, and 'free_medication' leaves both deliveries to be
// paid.
test.each<[OrderDiscountType | undefined, {items: number; postal: number; realtime: number}]>([
  [undefined, {items: 1200, postal: 495, realtime: 495}],
  ['full_order_postal_delivery', {items: 0, postal: 0, realtime: 495}],
  ['postal_delivery', {items: 1200, postal: 0, realtime: 495}],
  ['full_order', {items: 0, postal: 0, realtime: 0}],
  ['all_delivery', {items: 1200, postal: 0, realtime: 0}],
  ['realtime_delivery', {items: 1200, postal: 495, realtime: 0}],
  ['free_medication', {items: 0, postal: 495, realtime: 495}],
  ['invoice_paid', {items: 0, postal: 0, realtime: 0}],
])('with the discount %s an order costs %j', (discount, cost) => {
  expect({
    items: getItemCostWithDiscount(1200, discount),
    postal: getDeliveryCostWithDiscount(495, Postal, discount),
    realtime: getDeliveryCostWithDiscount(495, Realtime, discount),
  }).toEqual(cost);
});
