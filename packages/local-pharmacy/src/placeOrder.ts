import {type CheckoutPaymentInfo, DeliveryCategory, OrderState} from '@kelvo/model';
import {addressText} from './addressText';
import {deliveryOptions} from './delivery';
import {freeDelivery} from './orderAnswers';
import type {Order, Person} from './records';

/** The patient has paid: the pharmacy takes the order on and books its delivery. */
export function placeOrder(order: Order, person: Person, payment?: CheckoutPaymentInfo): void {
  const card = person.cards.cards.find(({id}) => id === payment?.token);
  const promotion = freeDelivery(person);
  const options = deliveryOptions(order.address, Boolean(promotion));
  const option = options.find(({id}) => id === order.deliveryOptionId) ?? options[options.length - 1];
  const slot = option.deliveryDays?.flatMap(({timeslots}) => timeslots).find(({id}) => id === order.timeslotId);
  if (promotion && option.category === DeliveryCategory.Realtime) promotion.numberOfUses += 1;
  order.state = OrderState.Ordered;
  order.stateLastChangedAt = new Date().toISOString();
  order.version += 1;
  order.paidWith = card && {cardScheme: card.scheme, lastFourDigits: card.last4};
  order.attempts.push({
    deliveryAttemptNumber: order.attempts.length + 1,
    type: option.category,
    methodText: option.name,
    cost: option.cost.baseCost?.amount,
    address: order.address && addressText(order.address),
    addressObject: order.address,
    realtimeEstimatedDeliveryTimes: slot && {start: slot.earliestDate, end: slot.latestDate},
    postalEstimatedDeliveryDates: option.estimatedDeliveryDates,
    info: [],
  });
}
