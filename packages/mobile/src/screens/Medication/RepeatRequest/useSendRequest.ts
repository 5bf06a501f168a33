import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import {useFailedRequest} from '../../../state/error/ErrorContext';
import {useMedication} from '../../../state/medication/MedicationContext';
import {MedicationReducerActionType, nextMoment} from '../../../state/medication/medicationReducer';
import {useAppNavigation} from '../../../state/navigation/navigation';

/**
 * Sends the request that the patient has prepared. One at a time, whichever screen began it; and as a request whose
 * answer got lost may be with the GP already, the next one asks first what is still to be requested.
 */
export function useSendRequest() {
  const {customerRepeats, repeatRequests} = useStores();
  const {medicationState, dispatchMedications} = useMedication();
  const {openFailedRequestModal} = useFailedRequest();
  const {navigate, isFocused} = useAppNavigation();
  const {selectedRequests = [], gpNote, sending} = medicationState;

  async function sendWhatIsMissing(mayHaveArrived: boolean) {
    const repeats = mayHaveArrived ? await customerRepeats.list() : [];
    const open = new Set(repeats.filter(({hasOpenRepeatRequest}) => hasOpenRepeatRequest).map(({id}) => id));
    const items = selectedRequests.filter(({id}) => !open.has(id));
    if (items.length > 0)
      await repeatRequests.createRequest({
        items: items.map(({genericProductId, brandedProductId}) => ({
          genericProductId: genericProductId ?? '',
          brandedProductId,
        })),
        note: gpNote || undefined,
      });
  }

  /** Fails when the request may not have arrived. */
  async function attempt(mayHaveArrived: boolean): Promise<void> {
    dispatchMedications({type: MedicationReducerActionType.setSending, payload: 'running'});
    try {
      await sendWhatIsMissing(mayHaveArrived);
      const payload = {items: selectedRequests, asOf: nextMoment()};
      dispatchMedications({type: MedicationReducerActionType.setRequested, payload});
    } catch (error) {
      logFailure('Failed to send the repeat request', error);
      dispatchMedications({type: MedicationReducerActionType.setSending, payload: 'failed'});
      throw error;
    }
    try {
      const requests = await repeatRequests.getRepeats();
      const payload = requests.filter(({completed}) => !completed);
      dispatchMedications({type: MedicationReducerActionType.setRepeatRequests, payload});
    } catch (error) {
      logFailure('Failed to refresh the repeat requests', error);
    }
    dispatchMedications({type: MedicationReducerActionType.endRequest});
    if (isFocused()) navigate('Medication', {screen: 'RequestSent'});
  }

  return {
    isSending: sending === 'running',
    hasItems: selectedRequests.length > 0,
    // "Retry" is pressed wherever the patient has gone meanwhile, and this screen may have closed.
    send: () => attempt(sending === 'failed').catch(() => openFailedRequestModal(() => attempt(true))),
  };
}
