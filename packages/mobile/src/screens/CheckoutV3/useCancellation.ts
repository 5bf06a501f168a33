import {OrderState, type RequestCancellation} from '@kelvo/model';
import {useCheckoutCtx} from '../../state/checkoutV3/CheckoutV3Context';
import {useOrderConfirmation} from '../../state/checkoutV3/useOrderConfirmation';
import {usePayment} from '../../state/payment/PaymentContext';
import {useOrderRequestCancellation} from '../../state/queries/checkoutQueries';

const cancelled: readonly OrderState[] = [
  OrderState.CancellationRequested,
  OrderState.CancelledVisible,
  OrderState.CancelledHidden,
];

export function useCancellation(closeSheet: () => void) {
  const {orderId = ''} = useCheckoutCtx().checkoutState;
  const {payOnce} = usePayment();
  const {settle} = useOrderConfirmation();

  /** The answer may have been lost; or the order was paid for on another phone, and is shown as it stands. */
  async function isCancelled(refusal: unknown) {
    let hasTakenEffect = false;
    await payOnce({
      orderId,
      isUnderWay: true,
      request: () => Promise.reject(refusal),
      follow(payment) {
        if (payment.outcome === 'paid') settle(orderId, payment);
        hasTakenEffect = payment.outcome === 'closed' && cancelled.includes(payment.state);
      },
    });
    return hasTakenEffect;
  }

  const {requestCancellation, isRequestCancellationLoading} = useOrderRequestCancellation(closeSheet, isCancelled);
  return {
    requestCancellation: (reason: RequestCancellation) => requestCancellation({orderId, requestCancellation: reason}),
    isRequestCancellationLoading,
  };
}
