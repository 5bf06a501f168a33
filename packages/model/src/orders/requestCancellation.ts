import {model, modelValidator, opaqueText, optional, type Validated} from '@kelvo/validation';

/** The patient's own request, with one of the reasons that their order offers. */
export const requestCancellationModel = model({
  reasonId: opaqueText(),
  reasonNote: optional(opaqueText()),
});
export type RequestCancellation = Validated<typeof requestCancellationModel>;
export const validateRequestCancellation = modelValidator(requestCancellationModel);
