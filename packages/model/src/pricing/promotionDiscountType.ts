/**
 * Lists the discounts a promotion can give, as a constant and a type of the same name.
 */
export const PromotionDiscountType = {
  FreeNhsPaidDelivery: 'free_nhs_paid_delivery',
} as const;
export type PromotionDiscountType = (typeof PromotionDiscountType)[keyof typeof PromotionDiscountType];
