/*
 * Validates the requests around catalogue imports: a new import needs a URI, and a list of imports
 * can be filtered by completion. The dm+d import reuses the general request model, so a change to
 * that model affects both.
 */
import {bool, model, modelValidator, optional, text, type Validated} from '@kelvo/validation';
import {validateQueryOptions} from '../rest/queryOptions';

/**
 * The values differ in case, 'Local' but 'http', so compare with the constant rather than with
 * typed text.
 */
export const ImportSource = {
  Local: 'Local',
  Http: 'http',
} as const;
export type ImportSource = (typeof ImportSource)[keyof typeof ImportSource];

export const importRequestModel = model({
  uri: text(),
});
export type ImportRequest = Validated<typeof importRequestModel>;
export const validateImportRequest = modelValidator(importRequestModel);

/** An import of the NHS dictionary of medicines and devices (dm+d). */
export const createDmdImportModel = importRequestModel;
export const validateCreateDmdImport = modelValidator(createDmdImportModel);

export const importListFilterModel = model({
  completed: optional(bool()),
});
export const validateImportListFilter = modelValidator(importListFilterModel);
export const validateImportListQuery = validateQueryOptions(validateImportListFilter, 'completed', 'started');
