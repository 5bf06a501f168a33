import {DeliveryCategory} from '@kelvo/model';
import {useState} from 'react';
import {logFailure} from '../../../api/logFailure';
import {useCheckoutCtx} from '../../../state/checkoutV3/CheckoutV3Context';
import {
  CheckoutV3ReducerActionType,
  type CheckoutV3State,
  CheckoutV3Step,
  screenOfStep,
} from '../../../state/checkoutV3/checkoutV3Reducer';
import {isNoLongerReady, useOrderConfirmation} from '../../../state/checkoutV3/useOrderConfirmation';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {isTimeslotExpired} from '../../../state/payment/PaymentContext';
import {useUpdateDeliveryOption} from '../../../state/queries/checkoutQueries';

/** What the pharmacy is told. A courier's day has an option of its own. */
function choiceOf({
  selectedDeliveryOption: option,
  selectedDeliveryDay,
  selectedDeliveryTimeslotId: timeslotId,
  deliveryInstructions,
}: CheckoutV3State) {
  if (option?.category === DeliveryCategory.Postal) return {deliveryOptionId: option.id};
  const day = option?.isToday ? option.deliveryDays?.at(0) : selectedDeliveryDay;
  return day?.deliveryOptionId ? {deliveryOptionId: day.deliveryOptionId, timeslotId, deliveryInstructions} : undefined;
}

export function useConfirmDeliveryMethod() {
  const {checkoutState, dispatchCheckout} = useCheckoutCtx();
  const {navigate, isFocused} = useAppNavigation();
  const {followOrder} = useOrderConfirmation();
  const {orderId = ''} = checkoutState;
  const [hasExpired, setHasExpired] = useState(false);

  function close() {
    setHasExpired(false);
    dispatchCheckout({
      type: CheckoutV3ReducerActionType.setIsConfirmDeliveryMethodModalVisible,
      payload: {isConfirmDeliveryMethodModalVisible: false},
    });
  }

  /** Who has left the checkout meanwhile isn't moved. */
  function leadTo(activeStep: CheckoutV3Step) {
    close();
    if (!isFocused()) return;
    dispatchCheckout({type: CheckoutV3ReducerActionType.setActiveStep, payload: {activeStep}});
    navigate('CheckoutV3', {screen: screenOfStep(activeStep)});
  }

  const {mutateAsync, isLoading: isConfirming} = useUpdateDeliveryOption(
    () => leadTo(CheckoutV3Step.Pay),
    async error => {
      logFailure('Updating delivery option failed', error);
      setHasExpired(isTimeslotExpired(error));
      if (!isNoLongerReady(error)) return false;
      const hasGoneOn = await followOrder(orderId);
      if (hasGoneOn) close();
      else leadTo(CheckoutV3Step.ReviewOrder);
      return hasGoneOn;
    },
  );

  async function confirm() {
    const choice = choiceOf(checkoutState);
    if (!choice) return console.error('deliveryOptionId is not available');
    // What a failure means has been told by then.
    await mutateAsync(choice).catch(() => undefined);
  }

  function cancel() {
    dispatchCheckout({
      type: CheckoutV3ReducerActionType.setSelectedDeliveryDay,
      payload: {selectedDeliveryDay: undefined},
    });
    dispatchCheckout({
      type: CheckoutV3ReducerActionType.setSelectedDeliveryTimeslotId,
      payload: {selectedDeliveryTimeslotId: undefined},
    });
    close();
  }

  return {confirm, isConfirming, hasExpired, cancel};
}
