/** Marks the line of the medicines in a cost summary. */
export const OrderCheckoutCategory = {
  Item: 'item',
} as const;
export type OrderCheckoutCategory = (typeof OrderCheckoutCategory)[keyof typeof OrderCheckoutCategory];
