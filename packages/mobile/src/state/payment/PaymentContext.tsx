import {CheckoutErrorMessages, isOrderPaidFor, type OrderState} from '@kelvo/model';
import {isAxiosError} from 'axios';
import {createContext, type PropsWithChildren, useMemo, useRef} from 'react';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {useProvided} from '../../api/useProvided';
import {isWaitingForPatient} from '../orders/orderRules';
import {currentSession, type Session, useSessionState} from '../session/session';
import {readOrderState, readOrderStateOnceHeard} from './readOrderState';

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
  /**
   * Asks how the order stands after something else has failed, such as its cancellation. Nobody can pay for it until
   * `follow` has ended, and the next payment asks first.
   */
  checkOrder(orderId: string, follow: (outcome: PaymentOutcome<never>) => Promise<void> | void): Promise<void>;
}

const PaymentContext = createContext<PaymentValue>({isPaying: false, async payOnce() {}, async checkOrder() {}});

/** The pharmacy has refused the payment for its timeslot, so nothing was paid. */
export const isTimeslotExpired = (error: unknown): boolean =>
  isAxiosError(error) && error.response?.data?.error === CheckoutErrorMessages.TimeslotExpired;

/** Nobody has heard how the payment went: it may be charged a moment later. */
const isUnanswered = (error: unknown): boolean =>
  isAxiosError(error) && [undefined, 502, 504].includes(error.response?.status);

export function PaymentProvider({children}: PropsWithChildren) {
  const {orders} = useStores();
  const [isPaying, setIsPaying] = useSessionState(false);
  const [paidOrderId, setPaidOrderId] = useSessionState<string | undefined>(undefined);
  // A second press comes before the first has been drawn. After a sign-out no answer arrives that would clear the mark.
  const payingIn = useRef<Session>(undefined);
  const doubtful = useRef(new Set<string>()).current;

  const operations = useMemo(() => {
    /** One at a time; the checkout shows that it is busy. */
    async function alone(orderId: string, work: (session: Session) => Promise<void>) {
      const session = currentSession();
      if (payingIn.current === session) return;
      payingIn.current = session;
      setIsPaying(true);
      setPaidOrderId(orderId);
      try {
        await work(session);
      } finally {
        if (payingIn.current === session) payingIn.current = undefined;
        if (!session.isOver) setIsPaying(false);
      }
    }

    /** Nothing while the order is ready to be paid. */
    async function settled(
      orderId: string,
      error?: unknown,
      read = readOrderState,
    ): Promise<PaymentOutcome<never> | undefined> {
      const state = await read(orders, orderId);
      if (!state) return {outcome: 'unpaid', error};
      if (isOrderPaidFor(state)) return {outcome: 'paid'};
      return isWaitingForPatient(state) ? undefined : {outcome: 'closed', state};
    }

    async function pay<Answer>(
      {orderId, prepare, request, isUnderWay}: PaymentAttempt<Answer>,
      session: Session,
    ): Promise<PaymentOutcome<Answer>> {
      const settledBefore = () => (doubtful.has(orderId) && !isUnderWay ? settled(orderId) : undefined);
      let isSent = false;
      try {
        let before = await settledBefore();
        if (prepare && !before) {
          await prepare();
          // The next patient isn't asked for: a wallet, unlike the pharmacy, also answers after a sign-out.
          if (session.isOver) return {outcome: 'unpaid'};
          before = await settledBefore();
        }
        if (before) return before;
        isSent = true;
        const answer = await request();
        // The pharmacy's record may follow later.
        doubtful.add(orderId);
        return {outcome: 'answered', answer};
      } catch (error) {
        logFailure('Could not pay for the order', error);
        if (isTimeslotExpired(error) || session.isOver) return {outcome: 'unpaid', error};
        doubtful.add(orderId);
        const read = isSent && isUnanswered(error) ? readOrderStateOnceHeard : readOrderState;
        return (await settled(orderId, error, read)) ?? {outcome: 'unpaid', error};
      }
    }

    return {
      payOnce: <Answer,>(attempt: PaymentAttempt<Answer>) =>
        alone(attempt.orderId, async session => {
          const outcome = await pay(attempt, session);
          if (!session.isOver) await attempt.follow(outcome);
        }),
      checkOrder: (orderId: string, follow: (outcome: PaymentOutcome<never>) => Promise<void> | void) =>
        alone(orderId, async () => {
          doubtful.add(orderId);
          await follow((await settled(orderId)) ?? {outcome: 'unpaid'});
        }),
    };
  }, [orders, doubtful, setIsPaying, setPaidOrderId]);

  const value = useMemo(() => ({isPaying, paidOrderId, ...operations}), [isPaying, paidOrderId, operations]);
  return <PaymentContext value={value}>{children}</PaymentContext>;
}

export const usePayment = () => useProvided(PaymentContext, 'Payment');
