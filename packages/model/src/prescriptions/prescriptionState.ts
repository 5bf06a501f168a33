/**
 * Lists the states of a prescription, with the filters, rejection reasons and cancellation results
 * that go with them. Each is a constant object and a type of the same name that unites its values,
 * so one import serves for both. The array of valid states is derived from its object and needs no
 * upkeep.
 */
export const PrescriptionState = {
  Cancelled: 'cancelled',
  PendingReview: 'pending_review',
  Rejected: 'rejected',
  Accepted: 'accepted',
  Completed: 'completed',
} as const;
export type PrescriptionState = (typeof PrescriptionState)[keyof typeof PrescriptionState];
export const validPrescriptionStates = Object.values(PrescriptionState);

/** Signed or not is no state: only lists ask for it. */
export const ValidPrescriptionStateFilters = {
  Signed: 'signed',
  Unsigned: 'unsigned',
  Rejected: PrescriptionState.Rejected,
  Cancelled: PrescriptionState.Cancelled,
} as const;
/**
 * Overlaps with the states only in 'rejected' and 'cancelled': 'signed' is no state, and
 * 'accepted' is no filter.
 */
export type ValidPrescriptionStateFilters =
  (typeof ValidPrescriptionStateFilters)[keyof typeof ValidPrescriptionStateFilters];

export const PrescriptionRejectionReason = {
  AddedToAnotherOrder: 'added_to_another_order',
  ReturnedToSpine: 'returned_to_spine',
  Other: 'other',
} as const;
export type PrescriptionRejectionReason =
  (typeof PrescriptionRejectionReason)[keyof typeof PrescriptionRejectionReason];

/**
 * Tells a prescription that doesn't exist from one that can't be cancelled.
 */
export const CancelPrescriptionResult = {
  PrescriptionDoesNotExist: 'PrescriptionDoesNotExist',
  PrescriptionCannotBeCancelled: 'PrescriptionCannotBeCancelled',
  PrescriptionCancelledSuccessfully: 'PrescriptionCancelledSuccessfully',
} as const;
export type CancelPrescriptionResult = (typeof CancelPrescriptionResult)[keyof typeof CancelPrescriptionResult];
