import {OrderState, type OrderSummaryRecord} from '@kelvo/model';
import {unixSeconds} from '@kelvo/utilities';
import type {OrderStore} from '../../api/orderStore';
import {isPastOrder} from './orderRules';
import type {OrderLists} from './ordersReducer';

const lastChange = (order: OrderSummaryRecord) => unixSeconds(new Date(order.stateLastChangedAt ?? 0));

export async function loadOrders(store: OrderStore): Promise<OrderLists> {
  const records = await store.getOrders('-created_at');
  // The pharmacy may know no items of an order yet.
  const orders = records.map(order => ({...order, items: order.items ?? []}));
  return {
    currentOrders: orders.filter(order => !isPastOrder(order) && order.state !== OrderState.CancelledHidden),
    pastOrders: orders.filter(isPastOrder).sort((a, b) => lastChange(b) - lastChange(a)),
  };
}
