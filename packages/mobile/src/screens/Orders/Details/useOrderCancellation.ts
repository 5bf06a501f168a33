import type {OrderCheckoutState} from '@kelvo/model';
import {unlessBlank} from '@kelvo/utilities';
import {useCallback, useState} from 'react';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import {callPharmacy, emailPharmacy} from '../../../components/contactPharmacy';
import {AsyncCallStatus, useAsync} from '../../../state/async/useAsync';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {isCancelled} from '../../../state/orders/orderRules';
import {useOrderCompletion} from '../../../state/payment/useOrderCompletion';

/** Help with an order, as far as asking the pharmacy to cancel it; or without one. */
export function useOrderCancellation(orderId?: string) {
  const {orders} = useStores();
  const {forgetOrder} = useOrderCompletion();
  const {navigate, isFocused} = useAppNavigation();

  const load = useCallback(async () => (orderId ? orders.getCheckoutState(orderId) : undefined), [orders, orderId]);
  const {status, value: loaded, execute: loadAgain} = useAsync(load);
  const [amended, setAmended] = useState<OrderCheckoutState>();
  const checkout = amended ?? loaded;
  const reasons = checkout?.meta.cancellationReasonOptions ?? [];

  const [cancellationInProgress, setCancellationInProgress] = useState(false);
  const [isReasonListOpen, setIsReasonListOpen] = useState(false);
  const [reasonId, setReasonId] = useState<string>();
  const [reasonNote, setReasonNote] = useState<string>();

  function toggleCancellationRequest() {
    // Without the order there are no reasons to choose from.
    if (!checkout) loadAgain();
    setCancellationInProgress(!cancellationInProgress);
    setReasonId(undefined);
  }

  async function cancelOrder() {
    if (!checkout) return;
    try {
      const answer = await orders.commit(checkout.data.id, {
        hash: checkout.data.hash,
        selectedCancellationReasonId: reasonId,
        selectedCancellationReasonNote: unlessBlank(reasonNote),
      });
      // Refused, unless an earlier request had arrived whose answer was lost.
      if (answer.errors?.length && !isCancelled(answer.data.state)) {
        // The order has changed meanwhile: the next request is about the order as it is now.
        setAmended(answer);
        return;
      }
    } catch (error) {
      logFailure('Failed to request a cancellation', error);
      return;
    }
    await forgetOrder(checkout.data.id);
    if (isFocused()) navigate('Main', {screen: 'OrdersMain'});
  }
  const cancellation = useAsync(cancelOrder, false);

  return {
    isLoading: Boolean(orderId) && (status === AsyncCallStatus.idle || status === AsyncCallStatus.pending),
    cancellationInProgress,
    reasons,
    reasonId,
    setReasonId,
    reasonDetails: reasons.find(({id}) => id === reasonId),
    isReasonListOpen,
    setIsReasonListOpen,
    reasonNote,
    setReasonNote,
    cancelOrderInProgress: cancellation.status === AsyncCallStatus.pending,
    handleCallPharmacistPress: () => callPharmacy(checkout?.meta.pharmacyTel),
    handleEmailPress: emailPharmacy,
    toggleCancellationRequest,
    handleCancelOrder: cancellation.execute,
  };
}
