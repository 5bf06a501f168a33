/*
 * Derives a repeat request's state from its dates and lists the values that a state or a state
 * filter can have. The same declarations stand in repeatRequest.ts, from which
 * manageRepeatRequests.ts imports them, so a change to the states concerns both files.
 */
import type {RepeatRequest} from './repeatRequest';

export const RepeatRequestState = {
  Pending: 'pending',
  Processed: 'processed',
  Completed: 'completed',
} as const;
export type RepeatRequestState = (typeof RepeatRequestState)[keyof typeof RepeatRequestState];
export const validRepeatRequestStates = Object.values(RepeatRequestState);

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
  // The later stage wins: with both dates set the answer is "completed", with neither it is
  // "pending".
  if (completed) return RepeatRequestState.Completed;
  return processed ? RepeatRequestState.Processed : RepeatRequestState.Pending;
}
