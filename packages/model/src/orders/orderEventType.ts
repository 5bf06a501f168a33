/** The entries of an order's history. */
export const OrderEventType = {
  OnHold: 'OnHold',
  ReadyToOrder: 'ReadyToOrder',
  Ordered: 'Ordered',
  Assembly: 'Assembly',
  Dispensed: 'Dispensed',
  Checked: 'Checked',
  FinalClinicalCheck: 'FinalClinicalCheck',
  ToBePacked: 'ToBePacked',
  Packed: 'Packed',
  Dispatched: 'Dispatched',
  ArrivedAtDeliveryLocation: 'ArrivedAtDeliveryLocation',
  Delivered: 'Delivered',
  Returned: 'Returned',
  CancellationRequested: 'CancellationRequested',
  CancelledHidden: 'CancelledHidden',
  CancelledVisible: 'CancelledVisible',
  ReadyToRedeliver: 'ReadyToRedeliver',
  Refunded: 'Refunded',
  Combined: 'OrderCombined',
} as const;
export type OrderEventType = (typeof OrderEventType)[keyof typeof OrderEventType];
