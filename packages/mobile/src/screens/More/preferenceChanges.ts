import {useIsMutating, useMutation} from '@tanstack/react-query';
import {logFailure} from '../../api/logFailure';

const mutationKey = ['preferences'];

/** Tells the pharmacy of one change after the other, so that of several quick ones the last holds. */
export const usePreferenceChange = <Change>(mutationFn: (change: Change) => Promise<unknown>) =>
  useMutation({
    mutationKey,
    mutationFn,
    scope: {id: 'preferences'},
    onError: error => logFailure('Could not change how the patient is reached', error),
  }).mutate;

/** The pharmacy doesn't know yet of all that the patient has changed. */
export const useHasUnsentChanges = () => useIsMutating({mutationKey}) > 0;
