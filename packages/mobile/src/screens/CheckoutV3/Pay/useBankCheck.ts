import {useEffect, useEffectEvent, useRef} from 'react';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import {t} from '../../../i18n/i18n';
import {useCheckoutCtx} from '../../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType} from '../../../state/checkoutV3/checkoutV3Reducer';
import {useOrderConfirmation} from '../../../state/checkoutV3/useOrderConfirmation';
import {usePayment} from '../../../state/payment/PaymentContext';
import {withinSeconds} from '../../../state/payment/withinSeconds';
import {currentSession} from '../../../state/session/session';

/** What follows from the bank's check, passed, failed or left. */
export function useBankCheck(onFailure: (message: string) => void) {
  const {orders} = useStores();
  const {dispatchCheckout} = useCheckoutCtx();
  const {payOnce, paidOrderId = ''} = usePayment();
  const {settle} = useOrderConfirmation();
  const orderId = useRef(paidOrderId).current;
  const session = useRef(currentSession()).current;
  const hasEnded = useRef(false);

  const closePage = () =>
    dispatchCheckout({type: CheckoutV3ReducerActionType.setWebviewUri, payload: {webviewUri: undefined}});

  function handlePaymentComplete() {
    hasEnded.current = true;
    return payOnce({
      orderId,
      isUnderWay: true,
      request: async () => undefined,
      follow: payment => settle(orderId, payment),
    });
  }

  async function readReason() {
    try {
      const {errorCode, errorMsg} = await withinSeconds(10, orders.get3dsError(orderId));
      return t('checkout:pay.paymentFailureInfo3ds', {
        code: errorCode,
        reason: errorMsg,
      });
    } catch (error) {
      logFailure('Could not read why the check has failed', error);
      return t('checkout:pay.nativeWallets.errorMsg');
    }
  }

  function handle3dsFailure() {
    hasEnded.current = true;
    let reason = '';
    return payOnce({
      orderId,
      isUnderWay: true,
      async request() {
        reason = await readReason();
        throw new Error('The bank has refused the payment');
      },
      follow: payment =>
        settle(orderId, payment, () => {
          onFailure(reason);
          closePage();
        }),
    });
  }

  // Whoever leaves the page may have said yes on it before.
  const leave = useEffectEvent(() => {
    if (hasEnded.current || session.isOver) return;
    void payOnce({
      orderId,
      isUnderWay: true,
      request: () => Promise.reject(new Error("The bank's page was left")),
      follow: payment => settle(orderId, payment),
    });
  });
  useEffect(() => () => leave(), []);

  return {handlePaymentComplete, handle3dsFailure};
}
