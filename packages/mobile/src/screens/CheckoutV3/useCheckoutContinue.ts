import {customerDeliveryAddressToAddress, PaymentProcessor, type SetDeliveryAddressRequest} from '@kelvo/model';
import {logFailure} from '../../api/logFailure';
import {t} from '../../i18n/i18n';
import {showToast} from '../../platform/toast';
import {AsyncCallStatus, useAsync} from '../../state/async/useAsync';
import {useCheckoutCtx} from '../../state/checkoutV3/CheckoutV3Context';
import {
  CheckoutV3ReducerActionType,
  type CheckoutV3State,
  CheckoutV3Step,
} from '../../state/checkoutV3/checkoutV3Reducer';
import {isNoLongerReady, useOrderConfirmation} from '../../state/checkoutV3/useOrderConfirmation';
import {useAppNavigation} from '../../state/navigation/navigation';
import {useDeliveryAddresses, useOrderSummary} from '../../state/queries/checkoutQueries';
import {useUsers} from '../../state/user/UserContext';

/** What the button in the footer does on each step. */
export function useCheckoutContinue({openCvvModal}: {openCvvModal(): void}) {
  const {checkoutState, dispatchCheckout} = useCheckoutCtx();
  const {orderId, activeStep, selectedAddress, selectedDeliveryOption, shouldDisplayDeliveryOptions} = checkoutState;
  const {savedCard, newCard} = checkoutState.selectedPaymentCard ?? {};
  const {navigate} = useAppNavigation();
  const totalCost = useOrderSummary().data?.totalCost;
  const {updateSelectedDeliveryAddress} = useDeliveryAddresses();
  const {confirmOrder, followOrder} = useOrderConfirmation();
  const {getCurrentStatus} = useUsers();

  const {execute: confirmAddress, status} = useAsync(async (address: NonNullable<typeof selectedAddress>) => {
    try {
      await updateSelectedDeliveryAddress(addressRequest(address));
    } catch (error) {
      logFailure('Could not confirm the delivery address', error);
      if (orderId && isNoLongerReady(error) && (await followOrder(orderId))) return;
      showToast({type: 'warning', text1: t('profile:profile.paymentMethods.addedNewPaymentMethodFailure')});
    }
    // The account shows the patient's new default address, which they may have even if the answer was lost.
    if ('setDefaultAddress' in address && address.setDefaultAddress) void getCurrentStatus();
  }, false);

  async function onFooterButtonContinue() {
    if (activeStep === CheckoutV3Step.Delivery && selectedAddress && !shouldDisplayDeliveryOptions && orderId)
      return confirmAddress(selectedAddress);
    if (activeStep === CheckoutV3Step.Delivery && selectedAddress && selectedDeliveryOption)
      return dispatchCheckout({
        type: CheckoutV3ReducerActionType.setIsConfirmDeliveryMethodModalVisible,
        payload: {isConfirmDeliveryMethodModalVisible: true},
      });
    if (activeStep === CheckoutV3Step.Pay) {
      if (orderId && totalCost === 0) return confirmOrder({orderId});
      if (orderId && newCard?.isSelected) {
        const {token, cvv, saveCardDetails} = newCard;
        const paymentInfo = {processor: PaymentProcessor.CheckoutDotCom, token, cvv, saveCardDetails};
        return confirmOrder({orderId, paymentInfo});
      }
      if (savedCard) openCvvModal();
      return;
    }
    // Nobody pays before they have chosen a delivery: what showed when they pressed may have gone since.
    if (activeStep !== CheckoutV3Step.ReviewOrder) return;
    navigate('CheckoutV3', {screen: 'Delivery'});
    dispatchCheckout({
      type: CheckoutV3ReducerActionType.setActiveStep,
      payload: {activeStep: CheckoutV3Step.Delivery},
    });
  }

  async function handlePayWithSavedCard(cvv: string) {
    if (!orderId || !savedCard) return console.error('Could not checkout: Missing order id or saved card');
    await confirmOrder({
      orderId,
      paymentInfo: {processor: PaymentProcessor.CheckoutDotCom, token: savedCard.id, cvv},
    });
  }

  return {
    onFooterButtonContinue,
    handlePayWithSavedCard,
    // The delivery options show a moment before it has ended, and their title takes the focus at once.
    isSendingAddress: status === AsyncCallStatus.pending && !shouldDisplayDeliveryOptions,
  };
}

/** The order's own address can come without an id; then the pharmacy takes it for a new one. */
function addressRequest(address: NonNullable<CheckoutV3State['selectedAddress']>): SetDeliveryAddressRequest {
  if ('id' in address) {
    return address.id
      ? {deliveryAddressId: address.id}
      : {newAddress: customerDeliveryAddressToAddress(address), options: {shouldSetAsDefaultAddress: false}};
  }
  return {newAddress: address, options: {shouldSetAsDefaultAddress: address.setDefaultAddress}};
}
