import {useEffect, useState} from 'react';
import {ShareFeedbackModal} from '../../../components/ShareFeedbackModal';
import {SomethingWentWrong} from '../../../components/SomethingWentWrong';
import {AsyncCallStatus} from '../../../state/async/useAsync';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {isWaitingForPatient} from '../../../state/orders/orderRules';
import {FullOrderDetails} from './FullOrderDetails';
import {OrderSpinner} from './OrderSpinner';
import {ReadyToOrderDetails} from './ReadyToOrderDetails';
import {useOrderDetails} from './useOrderDetails';

type ExistingOrderDetailsProps = {
  id: string;
  /** Nobody knows yet whether there is such an order to show: one spinner stands for that and for its details. */
  isWaiting: boolean;
  shouldShowFeedbackModal?: boolean;
  leave: () => void;
};

/** An order that the pharmacy knows: what is to be done about it, or where it is. */
export function ExistingOrderDetails({id, isWaiting, shouldShowFeedbackModal, leave}: ExistingOrderDetailsProps) {
  const {isFocused} = useAppNavigation();
  const {orderCheckoutData, status, fetchOrderDetails, ...details} = useOrderDetails(id, !isWaiting);

  const [asksForFeedback, setAsksForFeedback] = useState(false);
  useEffect(() => {
    if (shouldShowFeedbackModal) setAsksForFeedback(true);
  }, [shouldShowFeedbackModal]);

  const [hasTriedAgain, setHasTriedAgain] = useState(false);
  const hasFailed = status === AsyncCallStatus.error;
  useEffect(() => {
    if (hasFailed && hasTriedAgain && isFocused()) leave();
  }, [hasFailed, hasTriedAgain, isFocused, leave]);

  if (isWaiting || status === AsyncCallStatus.idle || status === AsyncCallStatus.pending)
    return <OrderSpinner onBack={leave} />;
  if (!orderCheckoutData) {
    const tryAgain = () => {
      setHasTriedAgain(true);
      fetchOrderDetails();
    };
    return <SomethingWentWrong tryAgainCallback={tryAgain} onBackButtonPress={leave} />;
  }
  if (isWaitingForPatient(orderCheckoutData.state)) {
    return <ReadyToOrderDetails order={orderCheckoutData} handleBackPress={leave} {...details} />;
  }
  return (
    <>
      <FullOrderDetails orderDetails={orderCheckoutData} handleBackPress={leave} {...details} />
      <ShareFeedbackModal isVisible={asksForFeedback} handleClose={() => setAsksForFeedback(false)} />
    </>
  );
}
