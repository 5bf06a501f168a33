/*
 * Finds the delivery options that apply to a healthcare provider and shortens estimated dates for
 * display. The searches for a list and for a single option differ in the query they run and in
 * what counts as found, while findInFamily does the climbing for both through climbProviders. Data
 * access is passed in as functions, so nothing here depends on where records are stored. The
 * nearest provider wins outright: its options are never merged with those of an ancestor.
 */
import dayjs from 'dayjs';
import type {HealthcareProvider} from '../healthcareProviders/healthcareProvider';
import {climbProviders} from '../healthcareProviders/providerAncestors';
import {DeliveryCategory} from './deliveryCategory';
import type {DeliveryOptionRecord, EstimatedDeliveryDates} from './deliveryOption';

/** A healthcare provider's place in the tree of providers. */
export type ProviderInTree = Pick<HealthcareProvider, 'id' | 'parentId'>;

export type GetHealthcareProvider = (id: string) => Promise<ProviderInTree | null | undefined>;

interface DeliveryOptionQuery {
  healthcareProviderId: string;
  pharmacyBranchId?: string;
  /** Without one, any. */
  category?: DeliveryCategory;
}

/** The options of exactly that provider at that branch. */
export type ListDeliveryOptions = (
  query: DeliveryOptionQuery & {includeDisabledAndObsoleted: boolean},
) => Promise<DeliveryOptionRecord[]>;

export interface DeliveryOptionsRequest {
  provider: ProviderInTree;
  getHealthcareProvider: GetHealthcareProvider;
  listDeliveryOptions: ListDeliveryOptions;
  pharmacyBranchId?: string;
  includeDisabledAndObsoletedDeliveryOptions?: boolean;
  isRealtimeDeliveryAvailable?: boolean;
  deliveryCategory?: DeliveryCategory;
}

/** A provider without delivery options delivers with those of its nearest ancestor that has some. */
export function getDeliveryOptions({
  provider,
  getHealthcareProvider,
  listDeliveryOptions,
  pharmacyBranchId,
  includeDisabledAndObsoletedDeliveryOptions = false,
  isRealtimeDeliveryAvailable = true,
  deliveryCategory,
}: DeliveryOptionsRequest): Promise<DeliveryOptionRecord[]> {
  // A requested category wins, even Realtime when realtime delivery is unavailable; otherwise
  // unavailability narrows the query to Postal, and undefined leaves it open.
  const category = deliveryCategory ?? (isRealtimeDeliveryAvailable ? undefined : DeliveryCategory.Postal);
  return findInFamily(
    provider,
    getHealthcareProvider,
    healthcareProviderId =>
      listDeliveryOptions({
        healthcareProviderId,
        pharmacyBranchId,
        includeDisabledAndObsoleted: includeDisabledAndObsoletedDeliveryOptions,
        category,
      }),
    options => options.length > 0,
  );
}

/**
 * Stops at the first option found on the way up; a null or undefined answer sends the search on to
 * the parent.
 */
export const getDeliveryOption = ({
  provider,
  getHealthcareProvider,
  getDeliveryOption: findDeliveryOption,
  pharmacyBranchId,
  deliveryCategory: category,
}: {
  provider: ProviderInTree;
  getHealthcareProvider: GetHealthcareProvider;
  getDeliveryOption: (query: DeliveryOptionQuery) => Promise<DeliveryOptionRecord | null | undefined>;
  pharmacyBranchId: string;
  deliveryCategory?: DeliveryCategory;
}) =>
  findInFamily(
    provider,
    getHealthcareProvider,
    healthcareProviderId => findDeliveryOption({healthcareProviderId, pharmacyBranchId, category}),
    Boolean,
  );

/**
 * Asks the provider itself, then its ancestors in turn until isFound accepts an answer. For a
 * clinic with [] whose parent Zodoz has one option, find runs twice and Zodoz's list is returned.
 */
async function findInFamily<T>(
  provider: ProviderInTree,
  getHealthcareProvider: GetHealthcareProvider,
  find: (providerId: string) => Promise<T>,
  isFound: (found: T) => boolean,
): Promise<T> {
  // The answer travels with the provider's id and parentId, so the climb can test it and it can be
  // returned without a second query.
  const withFound = async ({id, parentId}: ProviderInTree) => ({id, parentId, found: await find(id)});
  const {found} = await climbProviders(
    await withFound(provider),
    ({found}) => isFound(found),
    async id => {
      const parent = await getHealthcareProvider(id);
      // A parent that was not found is handed on as it is, without running find for it.
      return parent && withFound(parent);
    },
  );
  return found;
}

/** "Mon 5 Feb" */
export const formatEstimatedDeliveryDates = ({
  earliest,
  latest,
}: Record<keyof EstimatedDeliveryDates, Date | string>) => ({
  earliestDelDate: dayjs(earliest).format('ddd D MMM'),
  latestDelDate: dayjs(latest).format('ddd D MMM'),
});
