import {isOrderPaidFor, type OrderState} from '@kelvo/model';
import {logFailure} from '../../api/logFailure';
import type {OrderStore} from '../../api/orderStore';
import {withinSeconds} from '../async/withinSeconds';
import {isWaitingForPatient} from '../orders/orderRules';
import {currentSession, unlessOver} from '../session/session';

const SECONDS = 10;

/** How the order stands at the pharmacy. Nothing when that can't be read in time. */
export const readOrderState = (orders: OrderStore, orderId: string): Promise<OrderState | undefined> =>
  unlessOver(withinSeconds(SECONDS, orders.getDetail(orderId))).then(
    ({state}) => state,
    error => {
      logFailure('Could not read how the order stands', error);
      return undefined;
    },
  );

/**
 * The same after a payment of which the pharmacy may hear later than the patient, such as by the bank's yes: it is asked
 * again while the order is still ready to be paid.
 */
export async function readOrderStateOnceHeard(orders: OrderStore, orderId: string): Promise<OrderState | undefined> {
  const session = currentSession();
  let state: OrderState | undefined;
  let isTimeUp = false;
  async function read() {
    while (!isTimeUp && !session.isOver) {
      state = (await readOrderState(orders, orderId)) ?? state;
      if (state && !isWaitingForPatient(state)) return;
      await new Promise(resolve => setTimeout(resolve, 1000));
    }
  }
  await withinSeconds(SECONDS, read()).catch(() => (isTimeUp = true));
  return state;
}

/** Fails if the order is still not paid for. One that can't be read shows by its details. */
export async function hearOfPayment(orders: OrderStore, orderId: string): Promise<undefined> {
  const state = await readOrderStateOnceHeard(orders, orderId);
  if (state && !isOrderPaidFor(state)) throw new Error('The pharmacy has not heard of the payment');
}
