import {FeatureFlags} from '@kelvo/feature-flags';
import {isOrderPaidFor, type OrderCheckoutState} from '@kelvo/model';
import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {useFeatureFlags} from '../../api/FeatureFlagContext';
import {useAppNavigation} from '../navigation/navigation';
import {isWaitingForPatient} from '../orders/orderRules';
import {usePayment} from '../payment/PaymentContext';
import {useOrderCompletion} from '../payment/useOrderCompletion';

/** The ways out of the checkout, to the order's details. Whoever has left it meanwhile isn't moved. */
export function useOrderOutcome() {
  const {activeFlags} = useFeatureFlags();
  const {completeOrder, forgetOrder} = useOrderCompletion();
  const {backTo, isFocused} = useAppNavigation();

  function showOrder(id: string, shouldShowFeedbackModal = false) {
    if (isFocused()) backTo('Order', {screen: 'Details', params: {id, shouldShowFeedbackModal}});
  }

  return {
    showPlacedOrder(id: string) {
      const mayAskForFeedback = isFocused() && activeFlags[FeatureFlags.InAppReviews] === true;
      const {shouldShowFeedbackModal} = completeOrder(id, mayAskForFeedback);
      showOrder(id, shouldShowFeedbackModal);
    },
    /** It was cancelled, for instance. */
    showClosedOrder(id: string) {
      void forgetOrder(id);
      showOrder(id);
    },
  };
}

/**
 * An order can turn out to be over at any step: the bank's yes came after its page was left, or it was paid for or
 * cancelled on another phone. Nothing that the patient chooses would change its delivery any more.
 */
export function useOrderThatIsOver(record?: OrderCheckoutState) {
  const {isPaying} = usePayment();
  const {showPlacedOrder, showClosedOrder} = useOrderOutcome();
  // Whoever reads the help meanwhile sees it on their return.
  const isShown = useIsFocused();
  const {id, state} = record?.data ?? {};
  const idOnceOver = isShown && !isPaying && !isWaitingForPatient(state) ? id : undefined;

  const show = useEffectEvent(isOrderPaidFor(state) ? showPlacedOrder : showClosedOrder);
  useEffect(() => {
    if (idOnceOver) show(idOnceOver);
  }, [idOnceOver]);
}
