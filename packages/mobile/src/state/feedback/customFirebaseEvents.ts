export const CustomFirebaseEvents = {
  ShareFeedback: 'share_feedback',
  InAppReviewModalOpened: 'in_app_review_modal_opened',
  PatientFeedbackProvided: 'patient_feedback_provided',
} as const;
export type CustomFirebaseEvents = (typeof CustomFirebaseEvents)[keyof typeof CustomFirebaseEvents];
