import {array, isoDateTime, model, modelValidator, opaqueText, optional, type Validated} from '@kelvo/validation';

/** One of the reasons from which a patient chooses who removes the nomination. */
export interface NominationDeactivationReason {
  id: string;
  reasonText: string;
  /** Choosing it asks the patient to say more. */
  requestFeedback: boolean;
}

/** Why a patient removes the nomination, as they send it. */
export const selectedDeactivationReasonSubmissionModel = model({
  reasonId: opaqueText(),
  feedback: optional(opaqueText()),
});
export type SelectedDeactivationReasonSubmission = Validated<typeof selectedDeactivationReasonSubmissionModel>;
export const validateSelectedDeactivationReasonSubmission = modelValidator(selectedDeactivationReasonSubmissionModel);

/** As it is stored. */
export const selectedDeactivationReasonModel = model({
  id: optional(opaqueText()),
  customerId: opaqueText(),
  ...selectedDeactivationReasonSubmissionModel,
  timestamp: optional(isoDateTime()),
});
export type SelectedDeactivationReason = Validated<typeof selectedDeactivationReasonModel>;
export const validateSelectedDeactivationReasons = array(modelValidator(selectedDeactivationReasonModel));
