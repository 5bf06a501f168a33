import {useRef, useState} from 'react';
import {logFailure} from '../../../api/logFailure';
import type {Wallet, WalletRequest} from '../../../platform/wallet';
import {currentSession, type Session} from '../../../state/session/session';

interface WalletPaymentOptions<Given, Payment> {
  wallet: Wallet<Given>;
  request: WalletRequest;
  /** Gives nothing for data with which nobody can pay. */
  read(given: Given): Payment | undefined;
  onPayment(payment: Payment): void;
}

/** Asks the phone's wallet for a payment, which is made only with the order's confirmation. */
export function useWalletPayment<Given, Payment>({
  wallet,
  request,
  read,
  onPayment,
}: WalletPaymentOptions<Given, Payment>) {
  const [hasFailed, setHasFailed] = useState(false);
  const askedIn = useRef<Session>(undefined);

  async function ask(session: Session) {
    const asked = await wallet.pay(request);
    if (!asked) return;
    const payment = session.isOver ? undefined : read(asked.data);
    await asked.complete(payment ? 'success' : 'fail').catch(error => logFailure('Could not close the wallet', error));
    if (session.isOver) return;
    if (!payment) throw new Error('The wallet gave nothing to pay with');
    onPayment(payment);
  }

  async function pay() {
    const session = currentSession();
    // The wallet's sheet takes a moment to come.
    if (askedIn.current === session) return;
    askedIn.current = session;
    setHasFailed(false);
    try {
      await ask(session);
    } catch (error) {
      logFailure('Could not pay with the wallet', error);
      setHasFailed(true);
    } finally {
      askedIn.current = undefined;
    }
  }

  return {pay, hasFailed};
}
