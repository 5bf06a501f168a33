export const CheckoutErrorMessages = {
  TimeslotExpired: 'TIMESLOT_EXPIRED',
  TermsAndConditionRequired: 'TERMS_AND_CONDITION_REQUIRED',
  NotInOrderableState: 'NOT_IN_ORDERABLE_STATE',
} as const;
export type CheckoutErrorMessages = (typeof CheckoutErrorMessages)[keyof typeof CheckoutErrorMessages];
