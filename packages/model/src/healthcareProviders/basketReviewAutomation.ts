/*
 * Lists the reasons for turning off automatic basket review and checks the request that can carry
 * one of them.
 */
import {z} from 'zod';

/**
 * The request's enum accepts the values, not the keys: 'other' passes and 'Other' doesn't.
 */
export const TurnOffBasketReviewAutomationReason = {
  AtFullCapacity: 'pharmacy_at_capacity',
  StockIssues: 'technical_issue_stock_system',
  CourierApiIssues: 'technical_issue_courier_api',
  TitanIssues: 'technical_issue_titan',
  ApproachingCutOffTime: 'approaching_cut_off_time',
  Other: 'other',
} as const;
export type TurnOffBasketReviewAutomationReason =
  (typeof TurnOffBasketReviewAutomationReason)[keyof typeof TurnOffBasketReviewAutomationReason];

/** Pauses or resumes the automatic review of baskets at one pharmacy branch. */
export const updateBasketReviewAutomationByPharmacyBranchRequest = z.object({
  pausedOn: z.string().optional(),
  userId: z.string().optional(),
  reason: z.enum(TurnOffBasketReviewAutomationReason).optional(),
  additionalInfo: z.string().optional(),
  pharmacyBranchId: z.string().optional(),
});
/**
 * Each field is optional, so an empty object parses too: code that needs the branch id must check
 * for it.
 */
export type UpdateBasketReviewAutomationByPharmacyBranchRequest = z.infer<
  typeof updateBasketReviewAutomationByPharmacyBranchRequest
>;
