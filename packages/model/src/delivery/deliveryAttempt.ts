export const DeliveryAttemptState = {
  Pending: 'pending',
  Booked: 'booked',
  Collected: 'collected',
  Delivered: 'delivered',
  AttemptFailed: 'attempt_failed',
  Cancelled: 'cancelled',
  Upgraded: 'upgraded',
} as const;

export type DeliveryAttemptState = (typeof DeliveryAttemptState)[keyof typeof DeliveryAttemptState];

export const DeliveryAttemptChangeReason = {
  LowStock: 'LOW_STOCK',
  AwaitingAnotherOrder: 'AWAITING_ANOTHER_ORDER',
  LowCapacity: 'LOW_CAPACITY',
  SpecificBrand: 'SPECIFIC_BRAND',
  CourierMissed: 'COURIER_MISSED',
  FridgeLine: 'FRIDGE_LINE',
  Other: 'OTHER',
} as const;

export type DeliveryAttemptChangeReason =
  (typeof DeliveryAttemptChangeReason)[keyof typeof DeliveryAttemptChangeReason];

export const deliveryAttemptChangeReasonLabel: Record<DeliveryAttemptChangeReason, string> = {
  LOW_STOCK: 'Shortage of stock',
  AWAITING_ANOTHER_ORDER: 'Awaiting another order',
  LOW_CAPACITY: 'No time to process order (capacity issue)',
  SPECIFIC_BRAND: 'Patient wants a specific brand',
  COURIER_MISSED: "Courier didn't pick up",
  FRIDGE_LINE: 'Fridge line',
  OTHER: 'Other',
};
