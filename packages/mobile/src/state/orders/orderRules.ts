import {DeliveryCategory, type OrderDeliveryAttempt, OrderState, type OrderSummaryRecord} from '@kelvo/model';

const pastStates: readonly OrderState[] = [OrderState.Delivered, OrderState.CancelledVisible, OrderState.Refunded];

export const isPastOrder = ({state}: Pick<OrderSummaryRecord, 'state'>): boolean => pastStates.includes(state);

const cancelledStates: readonly OrderState[] = [
  OrderState.CancellationRequested,
  OrderState.CancelledVisible,
  OrderState.CancelledHidden,
];

/** It was cancelled, or the patient has asked for that. */
export const isCancelled = (state: OrderState): boolean => cancelledStates.includes(state);

/** The pharmacy goes on once the patient has chosen a delivery, for the first time or again. */
export const isWaitingForPatient = (state: OrderState | undefined): boolean =>
  state === OrderState.ReadyToOrder || state === OrderState.ReadyToRedeliver;

/** The courier is on the way, and can be followed. */
export const shouldShowTrackingMap = (
  {type, realtimeTracking}: Pick<OrderDeliveryAttempt, 'type' | 'realtimeTracking'>,
  orderState: OrderState,
): boolean => orderState === OrderState.Collected && type === DeliveryCategory.Realtime && Boolean(realtimeTracking);
