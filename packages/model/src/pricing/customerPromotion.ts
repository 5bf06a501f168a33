export const PromotionDiscountType = {
  FreeNhsPaidDelivery: 'free_nhs_paid_delivery',
} as const;
export type PromotionDiscountType = (typeof PromotionDiscountType)[keyof typeof PromotionDiscountType];

export interface CustomerPromotion {
  promotionType: PromotionDiscountType;
  consumed: boolean;
  maxNumberOfUses: number;
  numberOfUses: number;
}
