import {type QueryKey, useQuery} from '@tanstack/react-query';

/** The first part of each key in the query cache; the entries of one order add its id. */
export const ServerStateQueryKeys = {
  Customer: 'customer',
  PatientOrder: 'patient-order',
  CheckoutOrderReviewItems: 'checkout-order-review-items',
  CheckoutMeta: 'checkout-meta',
  CheckoutDeliveryAddresses: 'checkout-delivery-addresses',
  CheckoutDeliveryOptions: 'checkout-delivery-options',
  CheckoutOrderSummary: 'checkout-order-summary',
  LinkedAccounts: 'linked-accounts',
  SavedCards: 'saved-cards',
  Promotions: 'promos',
  DataConsent: 'data-consent',
} as const;

interface ServerStateQuery<Answer> {
  queryKey: QueryKey;
  queryFn: () => Promise<Answer | null>;
  retry?: number;
}

/** An entry of the query cache, which can't hold nothing: it holds null instead, and hands out nothing. */
export const entry = <Answer>(
  queryKey: QueryKey,
  fetch: () => Promise<Answer | undefined>,
): ServerStateQuery<Answer> => ({
  queryKey,
  queryFn: async () => (await fetch()) ?? null,
});

/** What screens read of an entry. */
export function useServerState<Answer>(query: ServerStateQuery<Answer>) {
  const {data, isLoading, isFetching, isError, refetch} = useQuery(query);
  return {data: data ?? undefined, isLoading, isFetching, isError, refetch};
}
