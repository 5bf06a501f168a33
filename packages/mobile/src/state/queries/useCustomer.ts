import type {Customer} from '@kelvo/model';
import {useMutation, useQueryClient} from '@tanstack/react-query';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {showToast} from '../../platform/toast';
import {useAppNavigation} from '../navigation/navigation';
import {entry, ServerStateQueryKeys, useServerState} from './serverState';

const queryKey = [ServerStateQueryKeys.Customer];

export function useCustomerEntry() {
  const {customers} = useStores();
  return useServerState(entry(queryKey, () => customers.getCustomerWithLatestConsent()));
}

export function useCustomer() {
  const {customers} = useStores();
  const {navigate} = useAppNavigation();
  const queries = useQueryClient();
  const customer = useCustomerEntry();

  const cached = () => queries.getQueryData<Customer | null>(queryKey);
  const fetchAgain = () => void queries.invalidateQueries({queryKey});

  function giveUp(error: Error, previous: Customer | null | undefined, text1: string) {
    logFailure('Could not change the customer', error);
    queries.setQueryData(queryKey, previous);
    showToast({type: 'warning', text1});
  }

  // The patient sees the new numbers at once, on the page that they came from.
  const numbers = useMutation({
    mutationFn: ({mobile, landline}: Pick<Customer, 'mobile' | 'landline'>) =>
      customers.updateCustomerNumbers(mobile, landline),
    async onMutate(changes) {
      await queries.cancelQueries({queryKey});
      const previous = cached();
      if (previous) queries.setQueryData(queryKey, {...previous, ...changes});
      navigate('Profile', {screen: 'PersonalDetails'});
      return {previous};
    },
    onSuccess: () => showToast({type: 'success', text1: 'Contact number updated.'}),
    onError: (error, _changes, before) => giveUp(error, before?.previous, 'Contact number could not be updated.'),
    onSettled: fetchAgain,
  });

  const email = useMutation({
    mutationFn: (attributes: {email: string}) => customers.updateEmailAddress(attributes),
    onMutate: () => ({previous: cached()}),
    onError: (error, _changes, before) => giveUp(error, before?.previous, 'Failed to update email address'),
    onSettled: fetchAgain,
  });

  return {...customer, updateContactNumbers: numbers.mutateAsync, updateEmailAddress: email.mutateAsync};
}
