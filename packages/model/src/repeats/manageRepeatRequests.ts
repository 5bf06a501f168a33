/*
 * Holds the checks for listing, updating and deleting repeat requests. The list filter is wrapped
 * by validateQueryOptions, which adds sorting and paging around it.
 */
import {
  enumValue,
  integer,
  model,
  modelValidator,
  opaqueText,
  optional,
  properties,
  text,
  type Validated,
} from '@kelvo/validation';
import {validateQueryOptions} from '../rest/queryOptions';
import {RepeatRequestState, RepeatRequestStateFilter} from './repeatRequest';

/**
 * The state may also be "not-completed" here, a value that only the filter knows;
 * validateUpdateRequestState takes just the three real states.
 */
export const validateRepeatRequestFilter = properties({
  customerId: optional(opaqueText()),
  state: optional(enumValue(RepeatRequestStateFilter)),
  searchQuery: optional(text()),
  pharmacyBranchId: optional(text()),
});
/**
 * `created` is the one key that this list can be sorted by.
 */
export const validateRepeatRequestQuery = validateQueryOptions(validateRepeatRequestFilter, 'created');

export const validateUpdateRequestState = properties({
  state: enumValue(RepeatRequestState),
});

export const deleteRequestValidationModel = model({
  reasonId: text(),
  reasonNote: optional(text()),
  generalPracticeId: integer(),
});
export type DeleteRequest = Validated<typeof deleteRequestValidationModel>;
export const validateDeleteRequest = modelValidator(deleteRequestValidationModel);
