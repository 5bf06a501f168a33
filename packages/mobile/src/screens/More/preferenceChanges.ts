import {useIsMutating, useMutation, useQueryClient} from '@tanstack/react-query';
import {logFailure} from '../../api/logFailure';

const mutationKey = ['preferences'];

/** Tells the pharmacy of one change of a subject after the other. Of those that wait for their turn only the last counts. */
export function usePreferenceChange<Change>(subject: string, send: (change: Change) => Promise<unknown>) {
  const mutations = useQueryClient().getMutationCache();
  const changesOfSubject = [...mutationKey, subject];
  const {mutate} = useMutation({
    mutationKey: changesOfSubject,
    scope: {id: changesOfSubject.join()},
    mutationFn: send,
    onError: error => logFailure('Could not change how the patient is reached', error),
  });
  return (change: Change) => {
    const waiting = mutations.findAll({mutationKey: changesOfSubject, predicate: ({state}) => state.isPaused});
    for (const mutation of waiting) mutations.remove(mutation);
    mutate(change);
  };
}

/** The pharmacy doesn't know yet of all that the patient has changed. */
export const useHasUnsentChanges = () => useIsMutating({mutationKey}) > 0;
