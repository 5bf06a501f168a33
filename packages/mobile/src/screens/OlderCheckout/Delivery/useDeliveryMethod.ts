import {DeliveryCategory, type OrderCheckoutState} from '@kelvo/model';
import {useEffect, useReducer, useState} from 'react';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useCheckout} from '../../../state/olderCheckout/CheckoutContext';
import {CheckoutActionTypes} from '../../../state/olderCheckout/checkoutReducer';
import {DeliveryMethodActionTypes, type DeliveryMethodOption} from '../../../state/olderCheckout/deliveryMethods';
import {isRealtimeOrder} from '../../../state/olderCheckout/deliveryOptions';
import {stepToMend} from '../../../state/olderCheckout/stepToMend';
import {tellCheckoutFailure} from '../../../state/olderCheckout/useStepSave';
import {type DeliveryMethodsState, deliveryMethodReducer, groupDeliveryMethods} from './deliveryMethodReducer';

/** The courier's options, and those of the post. */
export type DeliveryTab = 0 | 1;

/** Opens with the tab that holds the saved option. */
function tabOf({currentlySelected}: DeliveryMethodsState, record?: OrderCheckoutState): DeliveryTab | undefined {
  if (!record?.data.selectedDeliveryOptionId) return undefined;
  const isByPost = currentlySelected?.category === DeliveryCategory.Postal;
  return isByPost && record.data.deliveryOptions?.some(isRealtimeOrder) ? 1 : 0;
}

/** The delivery that was chosen earlier is no longer offered. */
const hasExpired = (errors: OrderCheckoutState['errors']) => stepToMend(errors) === 'DeliveryMethod';

export function useDeliveryMethod() {
  const {checkoutState, dispatchCheckout} = useCheckout();
  const {checkoutDetails, freeDeliveriesRemaining} = checkoutState;
  const errors = checkoutDetails?.errors;
  const {navigate} = useAppNavigation();
  const [deliveryMethods, dispatch] = useReducer(deliveryMethodReducer, checkoutDetails, groupDeliveryMethods);
  const [selectedOption, setSelectedOption] = useState(() => tabOf(deliveryMethods, checkoutDetails) ?? 0);
  const [isExpiredModalOpen, setIsExpiredModalOpen] = useState(() => hasExpired(errors));

  const [shownRecord, setShownRecord] = useState(checkoutDetails);
  if (checkoutDetails !== shownRecord) {
    const payload = groupDeliveryMethods(checkoutDetails);
    setShownRecord(checkoutDetails);
    dispatch({type: DeliveryMethodActionTypes.setDeliveryMethods, payload});
    setSelectedOption(tabOf(payload, checkoutDetails) ?? selectedOption);
    setIsExpiredModalOpen(hasExpired(errors));
  }

  const {fastestDeliveryMethods, flexibleDeliveryMethods, postalDeliveryMethods, currentlySelected} = deliveryMethods;
  const group = selectedOption === 0 ? fastestDeliveryMethods : flexibleDeliveryMethods;
  const nextAvailable = fastestDeliveryMethods?.options[0];

  // Else nobody says why the patient is back here: the sheet does, but only to offer the courier's next time.
  const hasNothingToOffer = nextAvailable === undefined;
  useEffect(() => {
    if (hasNothingToOffer && hasExpired(errors)) tellCheckoutFailure();
  }, [errors, hasNothingToOffer]);

  function confirm(method: DeliveryMethodOption) {
    dispatchCheckout({type: CheckoutActionTypes.SetDeliveryMethod, payload: method});
    const {id, category, isPreferred = false, isFastest = false} = method;
    const freeDeliveryPromotion = freeDeliveriesRemaining > 0;
    if (category === DeliveryCategory.Postal)
      navigate('Checkout', {screen: 'PostalConfirmDelivery', params: {id, freeDeliveryPromotion}});
    else
      navigate('Checkout', {
        screen: 'RealtimeConfirmTimeslot',
        params: {id, isPreferredDay: isPreferred, isFastest, freeDeliveryPromotion},
      });
  }

  return {
    deliveryMethods,
    deliveryOptions: postalDeliveryMethods ?? group?.options ?? [],
    selectedOption,
    currentOption: currentlySelected,
    /** What to offer in place of an expired delivery. */
    nextAvailable,
    isExpiredModalOpen: isExpiredModalOpen && nextAvailable !== undefined,
    onDeliveryOptionSelect: (payload: DeliveryMethodOption) =>
      dispatch({type: DeliveryMethodActionTypes.setSelectedMethod, payload}),
    handleDeliveryMethodSelect: setSelectedOption,
    handleContinuePress: () => currentlySelected && confirm(currentlySelected),
    closeExpiredModal: () => setIsExpiredModalOpen(false),
    confirmNextAvailable() {
      setIsExpiredModalOpen(false);
      if (nextAvailable) confirm({...nextAvailable, isFastest: true});
    },
  };
}
