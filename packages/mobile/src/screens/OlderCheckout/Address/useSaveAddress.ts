import type {OrderCheckoutAddress} from '@kelvo/model';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useCheckout} from '../../../state/olderCheckout/CheckoutContext';
import {useStepSave} from '../../../state/olderCheckout/useStepSave';

/** Has the order go to an address, and leads on to the ways of delivery there. */
export function useSaveAddress() {
  const {navigate, isFocused} = useAppNavigation();
  const {checkoutDetails} = useCheckout().checkoutState;
  const {saveStep, isSaving} = useStepSave();

  /** Whether the pharmacy has accepted it. */
  async function saveAddress(selectedAddress: OrderCheckoutAddress): Promise<boolean> {
    const {selectedDeliveryOptionId, selectedTimeslotId, selectedDeliveryInstructions} = checkoutDetails?.data ?? {};
    const choices = {selectedAddress, selectedDeliveryInstructions};
    const accepted = await saveStep({...choices, selectedDeliveryOptionId, selectedTimeslotId}, choices);
    if (accepted && isFocused()) navigate('Checkout', {screen: 'DeliveryMethod'});
    return accepted !== undefined;
  }

  return {saveAddress, isSaving};
}
