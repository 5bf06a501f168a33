/*
 * Checks a request for repeat medicines: a list of prescribable ids and an optional note. The
 * staff check spreads the same fields and adds customerId, so a field added to the model reaches
 * both.
 */
import {array, model, modelValidator, optional, text, type Validated} from '@kelvo/validation';
import {validatePrescribableId} from '../medicines/prescribableId';

const createRepeatRequestModel = model({
  items: array(validatePrescribableId),
  /** To the GP. */
  note: optional(text()),
});
export type CreateRepeatRequest = Validated<typeof createRepeatRequestModel>;
export const validateCreateRepeatRequest = modelValidator(createRepeatRequestModel);

/** Staff say for whom they ask. */
export const validateCreateRepeatRequestStaff = modelValidator({
  ...createRepeatRequestModel,
  customerId: text(),
});
