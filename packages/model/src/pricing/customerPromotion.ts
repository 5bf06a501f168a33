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

/** The free deliveries that a patient hasn't used up. */
export const findFreeDeliveries = (promotions: CustomerPromotion[]): CustomerPromotion | undefined =>
  promotions.find(
    ({promotionType, consumed}) => promotionType === PromotionDiscountType.FreeNhsPaidDelivery && !consumed,
  );

/** The server has sent the counts as texts too: subtracted they are numbers either way. */
export const countRemainingUses = ({maxNumberOfUses, numberOfUses}: CustomerPromotion): number =>
  maxNumberOfUses - numberOfUses;
