/*
 * Validates the query for a list of refund requests by handing the filter's validator to the
 * shared query options.
 */
import {model, modelValidator, optional, text} from '@kelvo/validation';
import {validateQueryOptions} from '../rest/queryOptions';

/**
 * Any text passes as `status`; it isn't compared with the known statuses.
 */
export const authorizationRefundListFilterModel = model({
  status: optional(text()),
  searchQuery: optional(text()),
  pharmacyBranchId: optional(text()),
});
export const validateAuthorizationRefundListFilter = modelValidator(authorizationRefundListFilterModel);
/** The list can't be sorted by any field. */
export const validateAuthorizationRefundListQuery = validateQueryOptions(validateAuthorizationRefundListFilter, '');
