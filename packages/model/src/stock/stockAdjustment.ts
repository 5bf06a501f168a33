import {z} from 'zod';
import {StockAdjustmentReason} from './stockAdjustmentReason';
import {StockAdjustmentType} from './stockTypes';

export const stockAdjustmentApiSchema = z.object({
  stockAdjustments: z.array(
    z.object({
      type: z.enum(StockAdjustmentType),
      packId: z.string(),
      quantity: z.number(),
    }),
  ),
});
export type StockAdjustmentApi = z.infer<typeof stockAdjustmentApiSchema>;

/** As it is stored. */
export const stockAdjustmentSchema = z.object({
  id: z.string(),
  quantity: z.number(),
  /** The pharmacy branch, as the NHS numbers its organisations. */
  odsCode: z.string(),
  userId: z.string(),
  createdAt: z.date(),
  stockAdjustmentType: z.enum(StockAdjustmentType),
  packId: z.string(),
  change: z.number(),
  reason: z.enum(StockAdjustmentReason),
  /** The pack's medicine in the NHS dictionary of medicines and devices (dm+d). */
  dmdVmp: z.string(),
  note: z.string().optional(),
});
export type StockAdjustment = z.infer<typeof stockAdjustmentSchema>;
