/*
 * Defines how a list of customers may be filtered and queried. The filter model checks the search
 * text, states and ids, and its validator is handed to validateQueryOptions together with a fixed
 * set of field names to build the validator for the whole query.
 */
import {
  array,
  bool,
  enumValue,
  model,
  modelValidator,
  opaqueText,
  optional,
  or,
  text,
  type Validated,
} from '@kelvo/validation';
import {validateQueryOptions} from '../rest/queryOptions';

export const NominationStateFilter = {
  Nominated: 'nominated',
  UnNominated: 'unnominated',
  ReNominated: 'renominated',
  Inactive: 'inactive',
  ReviewRepeats: 'review_repeats',
  ReadyToEnrol: 'ready_to_enrol',
  UnableToEnrol: 'unable_to_enrol',
  WaitingForID: 'waiting_for_id',
  Archived: 'archived',
} as const;
export type NominationStateFilter = (typeof NominationStateFilter)[keyof typeof NominationStateFilter];

/**
 * Without any field the filter is still valid, since each one may be left out.
 */
export const customerListFilterModel = model({
  searchQuery: optional(text()),
  enroled: optional(bool()),
  nominationState: optional(enumValue(NominationStateFilter)),
  private: optional(bool()),
  /** One or several. */
  privateProviderId: or(optional(array(text())), optional(text())),
  pharmacyBranchId: optional(opaqueText()),
});
export type CustomerListFilter = Validated<typeof customerListFilterModel>;
export const validateCustomerListFilter = modelValidator(customerListFilterModel);

/**
 * The names are plain strings here, so renaming a customer field means changing them by hand.
 */
export const validateCustomerListQuery = validateQueryOptions(
  validateCustomerListFilter,
  'registered',
  'givenNames',
  'familyNames',
  'hasHadProofOfIdentityRejection',
  'registrationDate',
  'im1LinkActive',
);
