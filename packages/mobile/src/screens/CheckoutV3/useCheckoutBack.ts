import {useNavigation, usePreventRemove} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {useCheckoutCtx} from '../../state/checkoutV3/CheckoutV3Context';
import {
  CheckoutV3ReducerActionType,
  CheckoutV3Step,
  ExitCheckoutScreen,
} from '../../state/checkoutV3/checkoutV3Reducer';
import {usePayment} from '../../state/payment/PaymentContext';

/** The arrow, Android's button and an iPhone's swipe; whoever opens another place or is led on goes. */
const isBack = ({type}: {type: string}) => type === 'GO_BACK' || type === 'POP';

/** Back leads through the steps, and out of the checkout only after a question. */
export function useCheckoutBack() {
  const navigation = useNavigation();
  const {checkoutState, dispatchCheckout} = useCheckoutCtx();
  const {activeStep, shouldDisplayDeliveryOptions, isConfirmDeliveryMethodModalVisible} = checkoutState;
  const {isPaying} = usePayment();

  const forgetDeliveryOption = () =>
    dispatchCheckout({
      type: CheckoutV3ReducerActionType.setSelectedDeliveryOption,
      payload: {selectedDeliveryOption: undefined},
    });

  const isFirst = activeStep === CheckoutV3Step.ReviewOrder;
  const showsOptions = activeStep === CheckoutV3Step.Delivery && shouldDisplayDeliveryOptions;
  // In a browser back reaches the step under an open sheet; a phone closes the sheet by itself.
  const closeSheet = checkoutState.isNeedHelpModalVisible
    ? CheckoutV3ReducerActionType.toggleNeedHelpModalVisibility
    : checkoutState.isOrderSummaryOverlayVisible && CheckoutV3ReducerActionType.toggleOrderSummaryOverlayVisibility;
  const stays = isPaying || Boolean(closeSheet) || isFirst || showsOptions;

  // An iPhone's swipe is held back by this alone.
  usePreventRemove(stays, ({data: {action}}) => {
    if (!isBack(action)) return navigation.dispatch(action);
    // Over the options stands the sheet that confirms one, which may be waiting for the pharmacy.
    if (isPaying || isConfirmDeliveryMethodModalVisible) return;
    if (closeSheet) return dispatchCheckout({type: closeSheet});
    if (isFirst) {
      dispatchCheckout({
        type: CheckoutV3ReducerActionType.setExitCheckoutModalVisibility,
        payload: {leavingCheckoutScreen: ExitCheckoutScreen.OrderMain},
      });
      return;
    }
    dispatchCheckout({
      type: CheckoutV3ReducerActionType.setShouldDisplayDeliveryOptions,
      payload: {shouldDisplayDeliveryOptions: false},
    });
    forgetDeliveryOption();
  });

  const followBack = useEffectEvent((action: {type: string}) => {
    if (stays || !isBack(action)) return;
    if (activeStep === CheckoutV3Step.Pay) forgetDeliveryOption();
    dispatchCheckout({type: CheckoutV3ReducerActionType.setActiveStep, payload: {activeStep: activeStep - 1}});
  });
  useEffect(() => navigation.addListener('beforeRemove', ({data}) => followBack(data.action)), [navigation]);
}
