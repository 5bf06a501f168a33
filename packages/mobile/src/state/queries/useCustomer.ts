import type {Customer} from '@kelvo/model';
import {useMutation, useMutationState, useQueryClient} from '@tanstack/react-query';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {showToast} from '../../platform/toast';
import {useAppNavigation} from '../navigation/navigation';
import {useUsers} from '../user/UserContext';
import {entry, ServerStateQueryKeys, useServerState} from './serverState';

/** Those that the patient changes. */
type Numbers = Partial<Pick<Customer, 'mobile' | 'landline'>>;

const queryKey = [ServerStateQueryKeys.Customer];
const numbersKey = ['contact-numbers'];

export function useCustomerEntry() {
  const {readCustomer} = useUsers();
  const queries = useQueryClient();
  // What could not be read again stays.
  const read = async () => (await readCustomer()) ?? queries.getQueryData<Customer | null>(queryKey) ?? undefined;
  const {data, ...state} = useServerState(entry(queryKey, read));
  const numbersOnTheirWay = useMutationState({
    filters: {mutationKey: numbersKey, status: 'pending'},
    select: ({state}) => state.variables as Numbers,
  });
  return {...state, data: data && numbersOnTheirWay.length ? Object.assign({}, data, ...numbersOnTheirWay) : data};
}

export function useCustomer() {
  const {customers} = useStores();
  const {changeCustomer} = useUsers();
  const {navigate} = useAppNavigation();
  const queries = useQueryClient();
  const fetchAgain = () => void queries.invalidateQueries({queryKey});

  function tell(error: Error, text1: string) {
    logFailure('Could not change the customer', error);
    showToast({type: 'warning', text1});
  }

  // The patient sees the new numbers at once, on the page that they came from.
  const numbers = useMutation({
    mutationKey: numbersKey,
    // Of two changes the later one holds, and the other number goes along as it is by then.
    scope: {id: 'contact-numbers'},
    mutationFn: (numbers: Numbers) =>
      changeCustomer(
        held => {
          const {mobile, landline} = {...held, ...numbers};
          return customers.updateCustomerNumbers(mobile || undefined, landline || undefined);
        },
        ['mobile', 'landline'],
      ),
    onMutate: () => navigate('Profile', {screen: 'PersonalDetails'}),
    onSuccess: () => showToast({type: 'success', text1: 'Contact number updated.'}),
    onError: error => tell(error, 'Contact number could not be updated.'),
    onSettled: fetchAgain,
  });

  const email = useMutation({
    mutationFn: (change: {email: string}) =>
      changeCustomer(() => customers.updateEmailAddress(change), ['updatedEmailAddress']),
    onError: error => tell(error, 'Failed to update email address'),
    onSettled: fetchAgain,
  });

  return {...useCustomerEntry(), updateContactNumbers: numbers.mutateAsync, updateEmailAddress: email.mutateAsync};
}
