import {useMutation, useQueryClient} from '@tanstack/react-query';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {showToast} from '../../platform/toast';
import {useUsers} from '../user/UserContext';
import {entry, ServerStateQueryKeys, useServerState} from './serverState';
import {useCustomerEntry} from './useCustomer';

export function useLinkedAccounts() {
  const {linkedAccounts} = useStores();
  return useServerState(entry([ServerStateQueryKeys.LinkedAccounts], () => linkedAccounts.getLinkedAccounts()));
}

export function usePromotions() {
  const {customers} = useStores();
  const customer = useCustomerEntry().data;
  return useServerState(entry([ServerStateQueryKeys.Promotions, customer?.id], () => customers.getAppliedPromotions()));
}

export function useSavedCards() {
  const {cardStore} = useStores();
  const email = useUsers().userState.customer?.email;
  const queries = useQueryClient();
  const queryKey = [ServerStateQueryKeys.SavedCards];
  const cards = useServerState(entry(queryKey, async () => (email ? cardStore.getCards(email) : undefined)));

  const {mutate, isPending} = useMutation({
    mutationFn: (id: string) => cardStore.deleteCard(id),
    onSuccess: () => queries.invalidateQueries({queryKey}),
    onError(error) {
      logFailure('Failed to delete saved card', error);
      showToast({type: 'warning', text1: 'Failed to delete card. Please try again.'});
    },
  });
  return {...cards, deleteCard: (id: string) => mutate(id), isDeletePaymentCardLoading: isPending};
}
