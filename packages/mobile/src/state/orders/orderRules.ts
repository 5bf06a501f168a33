import {DeliveryCategory, type OrderDeliveryAttempt, OrderState, type OrderSummaryRecord} from '@kelvo/model';

const pastStates: readonly OrderState[] = [OrderState.Delivered, OrderState.CancelledVisible, OrderState.Refunded];

export const isPastOrder = ({state}: Pick<OrderSummaryRecord, 'state'>): boolean => pastStates.includes(state);

/** The courier is on the way, and can be followed. */
export const shouldShowTrackingMap = (
  {type, realtimeTracking}: Pick<OrderDeliveryAttempt, 'type' | 'realtimeTracking'>,
  orderState: OrderState,
): boolean => orderState === OrderState.Collected && type === DeliveryCategory.Realtime && Boolean(realtimeTracking);
