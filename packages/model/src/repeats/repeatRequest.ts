/** What the patient asked their GP for. Dates are ISO 8601 texts. */
export interface RepeatRequest {
  requestId: string;
  noOfItems: number;
  created: string;
  processed?: string | null;
  completed?: string | null;
  /** These two come with a single request only. */
  items?: {id: string; description: string}[];
  note?: string | null;
}

/**
 * The record has no state field: getRepeatRequestState derives one of these from its dates.
 */
export const RepeatRequestState = {
  Pending: 'pending',
  Processed: 'processed',
  Completed: 'completed',
} as const;
export type RepeatRequestState = (typeof RepeatRequestState)[keyof typeof RepeatRequestState];
export const validRepeatRequestStates = Object.values(RepeatRequestState);

/**
 * Spreads the real states, so a new one can be filtered by at once. NotCompleted is only a filter
 * and is never returned as a request's state.
 */
export const RepeatRequestStateFilter = {
  ...RepeatRequestState,
  NotCompleted: 'not-completed',
} as const;
export type RepeatRequestStateFilter = (typeof RepeatRequestStateFilter)[keyof typeof RepeatRequestStateFilter];
export const validRepeatRequestStateFilters = Object.values(RepeatRequestStateFilter);

export function getRepeatRequestState({
  completed,
  processed,
}: Pick<RepeatRequest, 'completed' | 'processed'>): RepeatRequestState {
  // Completed is tested first, so a request with a completed date but no processed date still
  // counts as completed. Null and missing dates are treated alike.
  if (completed) return RepeatRequestState.Completed;
  return processed ? RepeatRequestState.Processed : RepeatRequestState.Pending;
}
