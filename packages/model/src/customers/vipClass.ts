/** Who gets deliveries free of charge, and for how long. */
export const VipClass = {
  AlphaFreeLifetimeDelivery: 'alpha_free_lifetime_delivery',
  SixMonthsFreeDelivery: '6_months_free',
  ThreeMonthsFreeDelivery: '3_months_free',
} as const;
export type VipClass = (typeof VipClass)[keyof typeof VipClass];
