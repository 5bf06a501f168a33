/**
 * Fixed texts for stock transactions and pack types, with their union types. The schemas in
 * stockAdjustment.ts use the pack types.
 */
export const StockTransactionType = {
  Decrement: 'DECREMENT',
  Increment: 'INCREMENT',
  Count: 'COUNT',
} as const;
export type StockTransactionType = (typeof StockTransactionType)[keyof typeof StockTransactionType];

/** Of the pack that is adjusted. */
export const StockAdjustmentType = {
  Generic: 'GENERIC',
  Branded: 'BRANDED',
} as const;
export type StockAdjustmentType = (typeof StockAdjustmentType)[keyof typeof StockAdjustmentType];
