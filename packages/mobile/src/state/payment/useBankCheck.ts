import {useEffect, useEffectEvent, useRef} from 'react';
import {logFailure} from '../../api/logFailure';
import type {ThreeDsErrorDetails} from '../../api/orderStore';
import {useStores} from '../../api/StoresContext';
import {withinSeconds} from '../async/withinSeconds';
import {currentSession} from '../session/session';
import {type PaymentOutcome, usePayment} from './PaymentContext';
import {hearOfPayment} from './readOrderState';

interface Refusal {
  /** Left out when nobody could tell. */
  reason?: ThreeDsErrorDetails;
}

type Settle = (payment: PaymentOutcome<undefined>, refusal?: Refusal) => Promise<void> | void;

/**
 * What follows from the page on which the bank asks who pays: passed, refused, or left, which is when whoever uses this
 * goes. `refusal` is given only for a check that has failed.
 */
export function useBankCheck(orderId: string, settle: Settle) {
  const {orders} = useStores();
  const {payOnce, checkOrder} = usePayment();
  const session = useRef(currentSession()).current;
  const hasEnded = useRef(false);

  function pass() {
    hasEnded.current = true;
    return payOnce({
      orderId,
      isUnderWay: true,
      request: () => hearOfPayment(orders, orderId),
      follow: payment => settle(payment, {}),
    });
  }

  function refuse() {
    hasEnded.current = true;
    const refusal: Refusal = {};
    return payOnce<undefined>({
      orderId,
      isUnderWay: true,
      async request() {
        refusal.reason = await withinSeconds(10, orders.get3dsError(orderId)).catch(error => {
          logFailure('Could not read why the check has failed', error);
          return undefined;
        });
        throw new Error('The bank has refused the payment');
      },
      follow: payment => settle(payment, refusal),
    });
  }

  // Whoever leaves the page may have said yes on it before.
  const leave = useEffectEvent(() => {
    if (hasEnded.current || session.isOver) return;
    void checkOrder(orderId, payment => settle(payment));
  });
  useEffect(() => () => leave(), []);

  return {pass, refuse};
}
