import {KnownHealthcareProviderId, type OrderState, type OrderSummaryRecord} from '@kelvo/model';
import {getDurationFromNow} from '../dates/timeSince';

/** The tabs of the orders list. */
export const OrderTypes = {
  current: 'current',
  past: 'past',
} as const;
export type OrderTypes = (typeof OrderTypes)[keyof typeof OrderTypes];

export const OrderStatusFilter = {
  all: 'ALL',
  delivered: 'DELIVERED',
  cancelled: 'CANCELLED',
} as const;
export type OrderStatusFilter = (typeof OrderStatusFilter)[keyof typeof OrderStatusFilter];

export const OrderDateFilter = {
  all: 'ALL_TIME',
  last7Days: 'LAST_7_DAYS',
  last30Days: 'LAST_30_DAYS',
  last3Months: 'LAST_3_MONTHS',
  last6Months: 'LAST_6_MONTHS',
} as const;
export type OrderDateFilter = (typeof OrderDateFilter)[keyof typeof OrderDateFilter];

export const OrderPrescriberFilters = {all: 'ALL'} as const;
export type OrderPrescriberFilters = (typeof OrderPrescriberFilters)[keyof typeof OrderPrescriberFilters];

/** What the patient can choose from. */
export const OrderPrescriber = {...OrderPrescriberFilters, ...KnownHealthcareProviderId} as const;
export type OrderPrescriber = (typeof OrderPrescriber)[keyof typeof OrderPrescriber];

export interface OrderFilters {
  status: OrderStatusFilter;
  /** "ALL", or a healthcare provider's id. */
  prescriber: string;
  date: OrderDateFilter;
}

const statusOf: Partial<Record<OrderState, OrderStatusFilter>> = {
  delivered: OrderStatusFilter.delivered,
  cancelled_visible: OrderStatusFilter.cancelled,
};

const windowOf = {
  LAST_7_DAYS: 'withinLast7Days',
  LAST_30_DAYS: 'withinLast30Days',
  LAST_3_MONTHS: 'withinLast3Months',
  LAST_6_MONTHS: 'withinLast6Months',
} as const;

export const filterPastOrders = (
  orders: OrderSummaryRecord[],
  {status, prescriber, date}: OrderFilters,
): OrderSummaryRecord[] =>
  orders.filter(
    order =>
      (status === OrderStatusFilter.all || status === statusOf[order.state]) &&
      (prescriber === OrderPrescriberFilters.all || prescriber === order.healthcareProviderId) &&
      (date === OrderDateFilter.all || getDurationFromNow(order.stateLastChangedAt ?? '')[windowOf[date]]),
  );
