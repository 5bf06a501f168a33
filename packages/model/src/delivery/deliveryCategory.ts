/** By courier within a timeslot, or by post. */
export const DeliveryCategory = {
  Realtime: 'Realtime',
  Postal: 'Postal',
} as const;
export type DeliveryCategory = (typeof DeliveryCategory)[keyof typeof DeliveryCategory];
export const validDeliveryCategory = Object.values(DeliveryCategory);
