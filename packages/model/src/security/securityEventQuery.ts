/*
 * Checks a security event query, filtered by an optional userId, without sort keys.
 */
import {modelValidator, opaqueText, optional} from '@kelvo/validation';
import {validateQueryOptions} from '../rest/queryOptions';

export const validateSecurityEventQuery = validateQueryOptions(modelValidator({userId: optional(opaqueText())}));
