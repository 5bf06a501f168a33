import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useRef} from 'react';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {AsyncCallStatus, useAsync} from '../async/useAsync';
import {isReloadDue} from '../dates/timeSince';
import {showNominationRemoved} from '../nomination/nominationBanners';
import {useUsers} from '../user/UserContext';
import {useMedication} from './MedicationContext';
import {MedicationReducerActionType, nextMoment} from './medicationReducer';
import {isRepeatDue} from './repeatDates';

/**
 * What the patient takes regularly and has asked their GP for. It loads when a screen that shows it opens, when the
 * patient's record changes, and when the patient returns after a minute.
 */
export function useFetchRepeats() {
  const {customerRepeats, repeatRequests: requestStore} = useStores();
  const {userState} = useUsers();
  const {medicationState, dispatchMedications} = useMedication();
  const {repeatMedication, repeatRequests, sectionedRepeatMedication, lastUpdated} = medicationState;
  const {customer, isGuest, isPrivate, customerHasNhsProvider} = userState;
  const running = useRef(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the pharmacy's lists may differ for a changed record
  const load = useCallback(async () => {
    if (isGuest) return true;
    const asOf = nextMoment();
    running.current += 1;
    try {
      const [repeats, requests] = await Promise.all([customerRepeats.list(), requestStore.getRepeats()]);
      dispatchMedications({
        type: MedicationReducerActionType.setRepeats,
        payload: {
          asOf,
          repeatMedication: repeats,
          repeatRequests: requests.filter(({completed}) => !completed),
          sectionedRepeatMedication: [
            {title: 'Running low?', data: repeats.filter(isRepeatDue)},
            {title: 'Other items', data: repeats.filter(repeat => !isRepeatDue(repeat))},
          ],
        },
      });
      return true;
    } catch (error) {
      logFailure('Failed to load repeat medication', error);
      throw error;
    } finally {
      running.current -= 1;
    }
  }, [userState, customerRepeats, requestStore, dispatchMedications]);
  const {status, value: hasSucceeded = false, execute: reload} = useAsync(load);

  const latest = useRef({lastUpdated, reload});
  latest.current = {lastUpdated, reload};
  useFocusEffect(
    useCallback(() => {
      if (running.current === 0 && isReloadDue(latest.current.lastUpdated)) latest.current.reload();
    }, []),
  );

  return {
    repeatMedication,
    repeatRequests,
    sectionedRepeatMedication,
    showEmptyState: medicationState.shouldShowEmptyState,
    shouldShowTabBar: Boolean(repeatMedication?.length && repeatRequests?.length),
    isLoading: status === AsyncCallStatus.idle || status === AsyncCallStatus.pending,
    /** A load has succeeded, be it for another screen. */
    hasLoaded: hasSucceeded || lastUpdated !== undefined,
    showNominationComponent: showNominationRemoved(customer),
    showRequestMedication: Boolean(
      !isGuest && customerHasNhsProvider && customer?.nominationConsent && repeatMedication?.length,
    ),
    hideNominationHeaderComponent: Boolean(isPrivate && customerHasNhsProvider),
    reload,
  };
}
