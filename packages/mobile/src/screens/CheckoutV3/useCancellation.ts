import type {RequestCancellation} from '@kelvo/model';
import {logFailure} from '../../api/logFailure';
import {useCheckoutCtx} from '../../state/checkoutV3/CheckoutV3Context';
import {useOrderConfirmation} from '../../state/checkoutV3/useOrderConfirmation';
import {isCancelled} from '../../state/orders/orderRules';
import {usePayment} from '../../state/payment/PaymentContext';
import {useOrderRequestCancellation} from '../../state/queries/checkoutQueries';

export function useCancellation(closeSheet: () => void) {
  const {orderId = ''} = useCheckoutCtx().checkoutState;
  const {checkOrder} = usePayment();
  const {settle} = useOrderConfirmation();

  /** The answer may have been lost; or the order was paid for on another phone, and is shown as it stands. */
  async function hasTakenEffect(refusal: unknown) {
    logFailure('Could not request the cancellation', refusal);
    let isDone = false;
    await checkOrder(orderId, payment => {
      if (payment.outcome === 'paid') settle(orderId, payment);
      isDone = payment.outcome === 'closed' && isCancelled(payment.state);
    });
    return isDone;
  }

  const {requestCancellation, isRequestCancellationLoading} = useOrderRequestCancellation(closeSheet, hasTakenEffect);
  return {
    requestCancellation: (reason: RequestCancellation) => requestCancellation({orderId, requestCancellation: reason}),
    isRequestCancellationLoading,
  };
}
