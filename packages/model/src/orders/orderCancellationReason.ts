export const OrderCancellationReasonType = {
  Staff: 'staff',
  Customer: 'customer',
} as const;
export type OrderCancellationReasonType =
  (typeof OrderCancellationReasonType)[keyof typeof OrderCancellationReasonType];
