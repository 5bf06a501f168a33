import {CheckoutErrorMessages, isOrderPaidFor, type OrderState} from '@kelvo/model';
import {isAxiosError} from 'axios';
import {createContext, type PropsWithChildren, useCallback, useMemo, useRef} from 'react';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {useProvided} from '../../api/useProvided';
import {isWaitingForPatient} from '../orders/orderRules';
import {currentSession, type Session, useSessionState} from '../session/session';
import {readOrderState} from './readOrderState';

/** How an attempt to pay for an order has ended. */
export type PaymentOutcome<Answer> =
  | {outcome: 'answered'; answer: Answer}
  /** Paid for, though the answer was lost or the bank said yes late. */
  | {outcome: 'paid'}
  /** Still to be paid as far as anybody knows: the patient is told, and may try again. */
  | {outcome: 'unpaid'; error?: unknown}
  /** Neither: it was cancelled, for instance. */
  | {outcome: 'closed'; state: OrderState};

export interface PaymentAttempt<Answer> {
  orderId: string;
  /** Comes first, however long it takes: a wallet's sheet can stay open for minutes. */
  prepare?(): Promise<void>;
  /** Sends the payment. It fails when the pharmacy, the wallet or the bank refuses. */
  request(): Promise<Answer>;
  /** Completes the order or tells the patient. Until it has ended nothing else in the checkout reacts. */
  follow(outcome: PaymentOutcome<Answer>): Promise<void> | void;
  /** Hears how a payment went that was sent before, such as from the bank's page. */
  isUnderWay?: boolean;
}

interface PaymentValue {
  /** A checkout shows that it is busy, and nothing in it reacts, the way back included. */
  isPaying: boolean;
  /** Of the latest attempt; a link may have opened another one since. */
  paidOrderId?: string;
  /**
   * The one road to a payment, which keeps an order from being paid twice: one attempt runs at a time, and whatever
   * looks like a failure may have been paid, so the pharmacy is asked before anybody is told or may try again.
   */
  payOnce<Answer>(attempt: PaymentAttempt<Answer>): Promise<void>;
}

const PaymentContext = createContext<PaymentValue>({isPaying: false, async payOnce() {}});

/** The pharmacy has refused the payment for its timeslot, so nothing was paid. */
export const isTimeslotExpired = (error: unknown): boolean =>
  isAxiosError(error) && error.response?.data?.error === CheckoutErrorMessages.TimeslotExpired;

export function PaymentProvider({children}: PropsWithChildren) {
  const {orders} = useStores();
  const [isPaying, setIsPaying] = useSessionState(false);
  const [paidOrderId, setPaidOrderId] = useSessionState<string | undefined>(undefined);
  // A second press comes before the first has been drawn. After a sign-out no answer arrives that would clear the mark.
  const payingIn = useRef<Session>(undefined);
  const doubtful = useRef(new Set<string>()).current;

  const payOnce = useCallback(
    async <Answer,>({orderId, prepare, request, follow, isUnderWay}: PaymentAttempt<Answer>) => {
      const session = currentSession();
      if (payingIn.current === session) return;
      payingIn.current = session;
      setIsPaying(true);
      setPaidOrderId(orderId);

      /** Nothing while the order is ready to be paid. */
      async function settled(error?: unknown): Promise<PaymentOutcome<Answer> | undefined> {
        const state = await readOrderState(orders, orderId);
        if (!state) return {outcome: 'unpaid', error};
        if (isOrderPaidFor(state)) return {outcome: 'paid'};
        return isWaitingForPatient(state) ? undefined : {outcome: 'closed', state};
      }

      const isDoubtful = () => doubtful.has(orderId) && !isUnderWay;

      async function attempt(): Promise<PaymentOutcome<Answer>> {
        try {
          let before = isDoubtful() ? await settled() : undefined;
          if (prepare && !before) {
            await prepare();
            // The next patient isn't asked for: a wallet, unlike the pharmacy, also answers after a sign-out.
            if (session.isOver) return {outcome: 'unpaid'};
            before = isDoubtful() ? await settled() : undefined;
          }
          if (before) return before;
          const answer = await request();
          // The pharmacy's record may follow later.
          doubtful.add(orderId);
          return {outcome: 'answered', answer};
        } catch (error) {
          logFailure('Could not pay for the order', error);
          if (isTimeslotExpired(error) || session.isOver) return {outcome: 'unpaid', error};
          doubtful.add(orderId);
          return (await settled(error)) ?? {outcome: 'unpaid', error};
        }
      }

      try {
        const outcome = await attempt();
        if (!session.isOver) await follow(outcome);
      } finally {
        if (payingIn.current === session) payingIn.current = undefined;
        if (!session.isOver) setIsPaying(false);
      }
    },
    [orders, doubtful, setIsPaying, setPaidOrderId],
  );

  const value = useMemo(() => ({isPaying, paidOrderId, payOnce}), [isPaying, paidOrderId, payOnce]);
  return <PaymentContext value={value}>{children}</PaymentContext>;
}

export const usePayment = () => useProvided(PaymentContext, 'Payment');
