import type {DataConsent} from '@kelvo/model';
import {useMutation, useMutationState, useQueryClient} from '@tanstack/react-query';
import {useState} from 'react';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {readAgain} from '../async/readAgain';
import {entry, ServerStateQueryKeys, useServerState} from './serverState';

const queryKey = [ServerStateQueryKeys.DataConsent];

/** What the pharmacy may do with what it knows of the patient. A change that is on its way shows already. */
export function useDataConsent() {
  const {customers} = useStores();
  const queries = useQueryClient();
  const {data} = useServerState(entry(queryKey, () => customers.getDataConsent()));

  // The patient's choice at once: a mutation tells of itself a moment later.
  const [chosen, setChosen] = useState<Partial<DataConsent>>();
  const {mutate} = useMutation({
    mutationKey: queryKey,
    scope: {id: ServerStateQueryKeys.DataConsent},
    mutationFn: (consent: Partial<DataConsent>) => customers.updateDataConsent(consent),
    async onSuccess(answer, consent) {
      // What was asked for before lacks the change.
      await queries.cancelQueries({queryKey});
      queries.setQueryData<DataConsent>(queryKey, held => held && {...held, ...consent, ...answer});
    },
    onError(error) {
      logFailure('Could not change a data consent', error);
      return readAgain(queries.invalidateQueries({queryKey}));
    },
  });
  const onTheirWay = useMutationState({
    filters: {mutationKey: queryKey, status: 'pending'},
    select: ({state}) => state.variables as Partial<DataConsent>,
  });
  return {
    current: data && (Object.assign({}, data, ...onTheirWay, chosen) as DataConsent),
    isBusy: Boolean(chosen) || onTheirWay.length > 0,
    change(consent: Partial<DataConsent>) {
      setChosen(consent);
      mutate(consent, {onSettled: () => setChosen(undefined)});
    },
  };
}
