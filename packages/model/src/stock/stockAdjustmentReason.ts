/**
 * Names the reasons for a stock adjustment and turns each into readable text. The stored form, in
 * stockAdjustment.ts, accepts only these values.
 */
export const StockAdjustmentReason = {
  StockCheck: 'STOCK_CHECK',
  ExpiredItems: 'EXPIRED_ITEMS',
  DamagedItems: 'DAMAGED_ITEMS',
  Other: 'OTHER',
} as const;
export type StockAdjustmentReason = (typeof StockAdjustmentReason)[keyof typeof StockAdjustmentReason];

/**
 * Takes any string: an unknown reason gives an empty text rather than an error.
 */
export function formatStockAdjustmentReason(reason: string): string {
  switch (reason) {
    case StockAdjustmentReason.StockCheck:
      return 'Stock check';
    case StockAdjustmentReason.ExpiredItems:
      return 'Expired items';
    case StockAdjustmentReason.DamagedItems:
      return 'Damaged items';
    case StockAdjustmentReason.Other:
      return 'Other';
    default:
      return '';
  }
}
