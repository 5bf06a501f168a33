import {useRef} from 'react';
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
  const latest = useRef(medicationState);
  latest.current = medicationState;

  async function sendWhatIsMissing() {
    const {selectedRequests = [], gpNote, sending} = latest.current;
    const repeats = sending === 'failed' ? await customerRepeats.list() : [];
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
    return selectedRequests;
  }

  /** Fails when the request may not have arrived. */
  async function attempt(): Promise<void> {
    const sent = sendWhatIsMissing();
    dispatchMedications({type: MedicationReducerActionType.setSending, payload: 'running'});
    try {
      const items = await sent;
      dispatchMedications({type: MedicationReducerActionType.setRequested, payload: {items, asOf: nextMoment()}});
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
    isSending: medicationState.sending === 'running',
    hasItems: Boolean(medicationState.selectedRequests?.length),
    send: () => attempt().catch(() => openFailedRequestModal(attempt)),
  };
}
