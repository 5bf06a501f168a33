import type {CustomerPromotion} from '@kelvo/model';

export const deliveriesRemaining = ({maxNumberOfUses, numberOfUses}: CustomerPromotion): number =>
  maxNumberOfUses - numberOfUses;
