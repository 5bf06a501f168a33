import {z} from 'zod';
import {OrderStatus} from './orderStatus';

/** The other statuses can't be asked for. */
export const updateOrderStatusRequestSchema = z.discriminatedUnion('status', [
  z.object({
    status: z.literal(OrderStatus.Rejected),
    rejectionReasonId: z.string(),
    rejectionReasonAdditionalContext: z.string().optional(),
  }),
  z.object({
    status: z.literal(OrderStatus.Cancelled),
    cancellationReasonId: z.string(),
    cancellationReasonAdditionalContext: z.string().optional(),
  }),
  z.object({
    status: z.literal(OrderStatus.Confirmed),
    consultationConfirmedAt: z.date(),
    consultationConfirmedBy: z.string(),
  }),
  z.object({
    status: z.literal([
      OrderStatus.RxSigned,
      OrderStatus.Pending,
      OrderStatus.Approved,
      OrderStatus.ConsultationInProgress,
    ]),
  }),
]);
export type UpdateOrderStatusRequest = z.infer<typeof updateOrderStatusRequestSchema>;
