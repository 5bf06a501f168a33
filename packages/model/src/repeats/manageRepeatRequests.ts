import {
  integer,
  is,
  model,
  modelValidator,
  opaqueText,
  optional,
  properties,
  text,
  type Validated,
} from '@kelvo/validation';
import {validateQueryOptions} from '../rest/queryOptions';
import {validRepeatRequestStateFilters, validRepeatRequestStates} from './repeatRequestState';

export const validateRepeatRequestFilter = properties({
  customerId: optional(opaqueText()),
  state: optional(is(...validRepeatRequestStateFilters)),
  searchQuery: optional(text()),
  pharmacyBranchId: optional(text()),
});
export const validateRepeatRequestQuery = validateQueryOptions(validateRepeatRequestFilter, 'created');

export const validateUpdateRequestState = properties({
  state: is(...validRepeatRequestStates),
});

export const deleteRequestValidationModel = model({
  reasonId: text(),
  reasonNote: optional(text()),
  generalPracticeId: integer(),
});
export type DeleteRequest = Validated<typeof deleteRequestValidationModel>;
export const validateDeleteRequest = modelValidator(deleteRequestValidationModel);
