export const OrderCheckoutRequestType = {
  Get: 'get',
  Preview: 'preview',
  Save: 'save',
  Commit: 'commit',
} as const;

export type OrderCheckoutRequestType = (typeof OrderCheckoutRequestType)[keyof typeof OrderCheckoutRequestType];

export const OrderCheckoutCategory = {
  Item: 'item',
} as const;

export type OrderCheckoutCategory = (typeof OrderCheckoutCategory)[keyof typeof OrderCheckoutCategory];
