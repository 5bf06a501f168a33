import {unlessBlank} from '@kelvo/utilities';
import {useIsFocused} from '@react-navigation/native';
import {useCallback, useState} from 'react';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import {AsyncCallStatus, useAsync} from '../../../state/async/useAsync';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useCheckout} from '../../../state/olderCheckout/CheckoutContext';
import {CheckoutActionTypes} from '../../../state/olderCheckout/checkoutReducer';
import {isRealtimeOrder} from '../../../state/olderCheckout/deliveryOptions';
import {tellCheckoutFailure, useStepSave} from '../../../state/olderCheckout/useStepSave';
import {stepAfterDelivery} from './stepAfterDelivery';

/** What the pharmacy asks for the courier on that day; it tells, and saves nothing. */
function usePriceOfDay(deliveryOptionId?: string, timeslotId?: string) {
  const {orders} = useStores();
  const {id, hash} = useCheckout().checkoutState.checkoutDetails?.data ?? {};

  const load = useCallback(async () => {
    if (!id || !hash || !deliveryOptionId) return undefined;
    try {
      const choices = {hash, selectedDeliveryOptionId: deliveryOptionId, selectedTimeslotId: timeslotId};
      const {data} = await orders.previewDeliveryMethods(id, choices);
      const option = data.deliveryOptions?.find(one => one.id === deliveryOptionId);
      if (!option?.cost) throw new Error('The preview holds no price');
      return option;
    } catch (error) {
      logFailure('Failed to load the price of the delivery', error);
      tellCheckoutFailure();
      throw error;
    }
  }, [orders, id, hash, deliveryOptionId, timeslotId]);
  // A later step that has changed the record doesn't wait for this one, nor hear of its failures.
  const {status, value, execute} = useAsync(load, useIsFocused());

  return {pricedOption: value, isPricing: status === AsyncCallStatus.pending, askAgain: execute};
}

export function useRealtimeTimeslot(isPreferredDay: boolean) {
  const {checkoutState, dispatchCheckout} = useCheckout();
  const {checkoutDetails, selectedDeliveryMethod} = checkoutState;
  const {navigate, isFocused} = useAppNavigation();
  const {saveStep, isSaving} = useStepSave();
  const [chosenDay, setChosenDay] = useState<string>();
  const [chosenTimeslotId, setChosenTimeslotId] = useState<string>();

  const {deliveryOptions, categorisedDeliveryDays, selectedAddress} = checkoutDetails?.data ?? {};
  // Who only changes the time would else take back what the courier was told.
  const [selectedDeliveryInstructions, setSelectedDeliveryInstructions] = useState(
    checkoutDetails?.data.selectedDeliveryInstructions ?? '',
  );
  const {sameDayDeliveryOption, preferredDayDeliveryOptions} = categorisedDeliveryDays ?? {};
  const days = [(isPreferredDay ? preferredDayDeliveryOptions : sameDayDeliveryOption) ?? []].flat();
  // What is no longer offered gives way to the first of what is.
  const day = days.find(({name}) => name === chosenDay) ?? days[0];
  const timeslot = day?.timeslots.find(({id}) => id === chosenTimeslotId) ?? day?.timeslots[0];

  const courier = deliveryOptions
    ?.filter(isRealtimeOrder)
    .find(({id, deliveryDays}) =>
      isPreferredDay ? deliveryDays?.some(({name}) => name === day?.name) : id === day?.deliveryOptionId,
    );
  const {pricedOption, isPricing, askAgain} = usePriceOfDay(
    courier?.id,
    isPreferredDay ? day?.timeslots[0]?.id : undefined,
  );

  return {
    days,
    day,
    timeslot,
    pricedOption,
    selectedDeliveryInstructions,
    setSelectedDeliveryInstructions,
    isSaving,
    inProgress: isPricing || isSaving,
    handleDeliveryDayChange: setChosenDay,
    handleTimeslotChange: setChosenTimeslotId,
    handleChangeDeliveryMethod: () => navigate('Checkout', {screen: 'DeliveryMethod'}),
    async handleConfirmDeliveryOptionPress() {
      if (!pricedOption) {
        await askAgain();
        return;
      }
      const {id, category, cost} = pricedOption;
      const accepted = await saveStep({
        selectedDeliveryOptionId: id,
        selectedAddress,
        selectedTimeslotId: timeslot?.id,
        selectedDeliveryInstructions: unlessBlank(selectedDeliveryInstructions),
      });
      if (!accepted) return;
      const {expectedArrivalDay = '', title = '', subtitle = ''} = selectedDeliveryMethod ?? {};
      dispatchCheckout({
        type: CheckoutActionTypes.SetDeliveryMethod,
        payload: {
          id,
          category,
          expectedArrivalDay,
          title,
          subtitle,
          selected: true,
          cost: cost.amountText,
          costAmount: cost.amount,
        },
      });
      if (isFocused()) navigate('Checkout', {screen: stepAfterDelivery(accepted)});
    },
  };
}
