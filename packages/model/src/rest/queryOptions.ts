/*
 * Builds the validator for a list endpoint's query: filter, sort and page, all optional. Each
 * endpoint supplies its own filter and sort keys; paging is the same for all. Sort entries may
 * arrive as records or, when parsing is on, as short texts that readSort turns into records before
 * the keys are checked.
 */
import {
  array,
  bool,
  integer,
  is,
  model,
  modelValidator,
  optional,
  properties,
  type Validated,
  type Validator,
} from '@kelvo/validation';

export const pageOptionsModel = model({
  number: optional(integer()),
  size: optional(integer()),
});
export const validatePageOptions = modelValidator(pageOptionsModel);

export type PageOptions = Validated<typeof pageOptionsModel>;

export interface SortOption {
  key: string;
  descending?: boolean;
}

export interface QueryOptions<Filter = unknown> {
  filter?: Filter;
  sort?: SortOption[];
  page?: PageOptions;
}

/** In query text "-created" sorts by `created`, newest first. */
export function validateSortOptions(allowedKeys: readonly string[]): Validator<SortOption> {
  // The key must be one of the allowed ones, so a caller can't sort by a field that the endpoint
  // didn't name.
  const validateSortOption = properties({key: is(...allowedKeys), descending: optional(bool())});
  return input => {
    const {value, options} = input;
    // Text is read only when parsing is on; otherwise it goes on unchanged to a check that expects
    // a record. Spreading the input keeps its other properties for that check.
    return validateSortOption(options?.parse && typeof value === 'string' ? {...input, value: readSort(value)} : input);
  };
}

/** The query of a list endpoint, from its own filter and the keys it can sort by. */
export function validateQueryOptions<Filter>(
  filter: Validator<Filter>,
  ...sortKeys: string[]
): Validator<QueryOptions<Filter>> {
  return modelValidator({
    filter: optional(filter),
    sort: optional(array(validateSortOptions(sortKeys))),
    page: optional(validatePageOptions),
  });
}

/**
 * "-created" becomes {key: 'created', descending: true}; "created" gets an explicit false. Only
 * the first minus is removed.
 */
function readSort(text: string): SortOption {
  const descending = text.startsWith('-');
  return {key: descending ? text.slice(1) : text, descending};
}
