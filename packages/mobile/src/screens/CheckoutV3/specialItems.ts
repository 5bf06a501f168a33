import {CDType, type CheckoutReviewItem} from '@kelvo/model';

/** Schedules 4 and 5 go by ordinary post; what has no schedule on record is taken for one that doesn't. */
export const hasControlledDrug = (items: CheckoutReviewItem[]) =>
  items.some(({isControlled, cdType}) => isControlled && cdType !== CDType.FourOrFive);

export const hasRefrigeratedItem = (items: CheckoutReviewItem[]) => items.some(({isRefrigerated}) => isRefrigerated);
