import {hashKey, useQueryClient} from '@tanstack/react-query';
import {useEffect, useEffectEvent} from 'react';
import {useStores} from '../../api/StoresContext';
import {useCheckoutCtx} from '../checkoutV3/CheckoutV3Context';
import {entry, ServerStateQueryKeys, useServerState} from './serverState';

/** The order of that id, else the one that is being checked out. */
export function usePatientOrder(orderId?: string, onSuccess?: () => void) {
  const {orders} = useStores();
  const {checkoutState} = useCheckoutCtx();
  const queries = useQueryClient();
  const id = orderId ?? checkoutState.orderId;
  const queryKey = [ServerStateQueryKeys.PatientOrder, id];

  const queryHash = hashKey(queryKey);
  const succeed = useEffectEvent(() => onSuccess?.());
  useEffect(
    () =>
      queries.getQueryCache().subscribe(event => {
        const isFetched = event.type === 'updated' && event.action.type === 'success' && !event.action.manual;
        if (isFetched && event.query.queryHash === queryHash) succeed();
      }),
    [queries, queryHash],
  );

  const {data, isLoading, isError, refetch} = useServerState({
    ...entry(queryKey, async () => (id ? orders.getDetail(id) : undefined)),
    retry: 1,
  });
  return {
    patientOrder: data,
    isPatientOrderLoading: isLoading,
    isPatientOrderError: isError,
    onRetryPatientOrder: refetch,
  };
}
