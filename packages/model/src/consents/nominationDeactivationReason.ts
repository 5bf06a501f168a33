export interface NominationDeactivationReason {
  id: string;
  reasonText: string;
  /** Choosing it asks the patient to say more. */
  requestFeedback: boolean;
}
