import type {PromotionDiscountType} from './promotionDiscountType';

export interface CustomerPromotion {
  promotionType: PromotionDiscountType;
  consumed: boolean;
  maxNumberOfUses: number;
  numberOfUses: number;
}
