import {OrderState} from './orderState';

const {OrderCombined, ...otherStates} = OrderState;

/** The states of an order, and three groups of them that only a list knows. */
export const OrderStateFilter = {
  ...otherStates,
  NotHidden: 'not_hidden',
  Manifested: 'manifested',
  Cancelled: 'cancelled',
  OrderCombined,
} as const;
export type OrderStateFilter = (typeof OrderStateFilter)[keyof typeof OrderStateFilter];

export const DeliveryCategoryFilter = {
  Realtime: 'realtime',
  Postal: 'postal',
} as const;
export type DeliveryCategoryFilter = (typeof DeliveryCategoryFilter)[keyof typeof DeliveryCategoryFilter];
