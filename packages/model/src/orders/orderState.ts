export const OrderState = {
  OnHold: 'on_hold',
  ReadyToOrder: 'ready_to_order',
  Ordered: 'ordered',
  Assembly: 'assembly',
  Dispensed: 'dispensed',
  FinalClinicalCheck: 'final_clinical_check',
  ToBePacked: 'to_be_packed',
  Packed: 'packed',
  Collected: 'collected',
  Delivered: 'delivered',
  CancellationRequested: 'cancellation_requested',
  CancelledVisible: 'cancelled_visible',
  CancelledHidden: 'cancelled_hidden',
  DeliveryReturned: 'delivery_returned',
  ReadyToRedeliver: 'ready_to_redeliver',
  Refunded: 'refunded',
  OrderCombined: 'order_combined',
} as const;
export type OrderState = (typeof OrderState)[keyof typeof OrderState];
export const validOrderStates = Object.values(OrderState);

export interface OrderStateTransition {
  from: OrderState;
  to: OrderState;
}

export const committedOrderStateTransitions: readonly OrderStateTransition[] = [
  {from: OrderState.ReadyToOrder, to: OrderState.Ordered},
  {from: OrderState.ReadyToOrder, to: OrderState.CancelledVisible},
  {from: OrderState.ReadyToOrder, to: OrderState.CancelledHidden},
  {from: OrderState.CancellationRequested, to: OrderState.CancelledVisible},
  {from: OrderState.CancellationRequested, to: OrderState.CancelledHidden},
  {from: OrderState.OnHold, to: OrderState.Ordered},
  {from: OrderState.OnHold, to: OrderState.CancelledVisible},
  {from: OrderState.OnHold, to: OrderState.CancelledHidden},
];

const automaticSuccessors = new Map<string, OrderState>([
  [OrderState.OnHold, OrderState.ReadyToOrder],
  [OrderState.Ordered, OrderState.Assembly],
  [OrderState.Assembly, OrderState.Dispensed],
  [OrderState.Dispensed, OrderState.FinalClinicalCheck],
  [OrderState.FinalClinicalCheck, OrderState.ToBePacked],
  [OrderState.ToBePacked, OrderState.Packed],
  [OrderState.Packed, OrderState.Collected],
  [OrderState.Collected, OrderState.Delivered],
  [OrderState.CancellationRequested, OrderState.CancelledVisible],
  [OrderState.DeliveryReturned, OrderState.ReadyToRedeliver],
]);

export interface NextOrderStateInput {
  orderState: string | undefined;
  isFinalClinicalCheckEnabled?: boolean;
  toBePackedEnabled?: boolean;
}

export function nextOrderState({orderState, isFinalClinicalCheckEnabled, toBePackedEnabled}: NextOrderStateInput) {
  const next = automaticSuccessors.get(orderState ?? '');
  const isSkipped =
    (next === OrderState.FinalClinicalCheck && !isFinalClinicalCheckEnabled) ||
    (next === OrderState.ToBePacked && !toBePackedEnabled);
  if (!isSkipped) return next;
  return toBePackedEnabled ? OrderState.ToBePacked : OrderState.Packed;
}

const inCheckout: readonly unknown[] = [
  OrderState.ReadyToOrder,
  OrderState.CancellationRequested,
  OrderState.ReadyToRedeliver,
];

const paidFor: readonly unknown[] = [
  OrderState.Ordered,
  OrderState.Assembly,
  OrderState.Dispensed,
  OrderState.FinalClinicalCheck,
  OrderState.ToBePacked,
  OrderState.Packed,
  OrderState.Collected,
  OrderState.Delivered,
];

const paidForOrCancelled: readonly unknown[] = [
  ...paidFor,
  OrderState.CancellationRequested,
  OrderState.CancelledVisible,
  OrderState.CancelledHidden,
  OrderState.DeliveryReturned,
  OrderState.ReadyToRedeliver,
  OrderState.Refunded,
];

export const isOrderInCheckout = (state: string | undefined) => inCheckout.includes(state);
export const isOrderPaidFor = (state: string | undefined) => paidFor.includes(state);
export const isOrderPaidForOrCancelled = (state: string | undefined) => paidForOrCancelled.includes(state);
