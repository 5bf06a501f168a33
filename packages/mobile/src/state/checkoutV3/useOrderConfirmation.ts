import {CheckoutErrorMessages, type CheckoutPaymentInfo} from '@kelvo/model';
import {StackActions, useNavigation} from '@react-navigation/native';
import {isAxiosError} from 'axios';
import {useStores} from '../../api/StoresContext';
import {showToast} from '../../platform/toast';
import {isTimeslotExpired, type PaymentOutcome, usePayment} from '../payment/PaymentContext';
import {hearOfPayment, readOrderStateOnceHeard} from '../payment/readOrderState';
import {useOrderCompletion} from '../payment/useOrderCompletion';
import {useOrderCheckoutMetaData} from '../queries/checkoutQueries';
import {useCheckoutCtx} from './CheckoutV3Context';
import {CheckoutV3ReducerActionType} from './checkoutV3Reducer';

interface OrderToConfirm {
  orderId: string;
  /** Left out when there is nothing to pay. */
  paymentInfo?: CheckoutPaymentInfo;
}

export interface Confirmation {
  /** Given when the card's issuer first asks whether it is the patient who pays; else the order is placed. */
  bankPage?: string;
}

const refusalsBeforePayment: readonly unknown[] = Object.values(CheckoutErrorMessages);

/** Paid or refused: a card that isn't saved needs another token now. Without an answer it may not have been charged. */
function isPaymentAnswered(payment: PaymentOutcome<Confirmation>): boolean {
  if (payment.outcome !== 'unpaid') return true;
  const answer = isAxiosError(payment.error) ? payment.error.response : undefined;
  return answer !== undefined && answer.status < 500 && !refusalsBeforePayment.includes(answer.data?.error);
}

/** The pharmacy changes nothing any more, neither the address nor the delivery. */
export const isNoLongerReady = (error: unknown): boolean =>
  isAxiosError(error) && Boolean(error.response?.data?.errorDetail?.includes('Order state is not ready to order'));

/** Places the order, and does what follows from the pharmacy's answer or from having none. */
export function useOrderConfirmation() {
  const {checkout, orders} = useStores();
  const {checkoutState, dispatchCheckout} = useCheckoutCtx();
  const {isMarketingPreferenceSelected, isTermsConditionsSelected, selectedPaymentCard} = checkoutState;
  const meta = useOrderCheckoutMetaData().data;
  const {payOnce, checkOrder} = usePayment();
  const {completeOrder, forgetOrder} = useOrderCompletion();
  // The whole checkout, which outlives its steps.
  const root = useNavigation().getParent();

  const showBankPage = (webviewUri?: string) =>
    dispatchCheckout({type: CheckoutV3ReducerActionType.setWebviewUri, payload: {webviewUri}});

  /** Who has left the checkout meanwhile isn't moved, and finds no page of the bank on their return. */
  function showOrder(id: string, shouldShowFeedbackModal = false) {
    if (root?.isFocused())
      root.dispatch(StackActions.replace('Order', {screen: 'Details', params: {id, shouldShowFeedbackModal}}));
    else showBankPage(undefined);
  }

  function finishOrder(orderId: string) {
    const {shouldShowFeedbackModal} = completeOrder(orderId);
    showOrder(orderId, shouldShowFeedbackModal);
  }

  async function sendConfirmation({orderId, paymentInfo}: OrderToConfirm): Promise<Confirmation> {
    const answer = await checkout.confirmOrder({
      orderId,
      paymentInfo,
      isMarketingPreferenceEnabled: isMarketingPreferenceSelected,
      isTermsAndConditionAccepted: isTermsConditionsSelected,
    });
    if (!answer?.orderResult3ds) {
      // Nobody has said that the order is placed, but it may be charged a moment later.
      await hearOfPayment(orders, orderId);
      return {};
    }
    const bankPage = answer.orderResult3ds['3dsRedirectUrl'];
    if (bankPage && !meta?.threeDsPaymentInfo) throw new Error('Nobody knows how the check of the bank ends');
    // Until its record follows, the order's details would open the checkout again.
    if (!bankPage) await readOrderStateOnceHeard(orders, orderId);
    return {bankPage};
  }

  const tellFailure = () => showToast({type: 'warning', text1: 'Failed to confirm order. Please try again'});

  /** The same for each way to pay, but for how a failure is told. */
  function settle(orderId: string, payment: PaymentOutcome<Confirmation | undefined>, tell = tellFailure) {
    const webviewUri = payment.outcome === 'answered' && payment.answer?.bankPage;
    if (webviewUri) {
      showBankPage(webviewUri);
    } else if (payment.outcome === 'answered' || payment.outcome === 'paid') {
      finishOrder(orderId);
    } else if (payment.outcome === 'closed') {
      forgetOrder(orderId);
      showOrder(orderId);
    } else if (isTimeslotExpired(payment.error)) {
      dispatchCheckout({type: CheckoutV3ReducerActionType.toggleExpiredTimeslotModal});
    } else {
      tell();
    }
  }

  const confirmOrder = (order: OrderToConfirm) =>
    payOnce({
      orderId: order.orderId,
      request: () => sendConfirmation(order),
      follow(payment) {
        const isWithNewCard = order.paymentInfo && order.paymentInfo.token === selectedPaymentCard?.newCard?.token;
        if (isWithNewCard && isPaymentAnswered(payment))
          dispatchCheckout({type: CheckoutV3ReducerActionType.setPaymentCard, payload: {newCard: undefined}});
        settle(order.orderId, payment);
      },
    });

  /** Tells whether the order has gone on without this phone, and shows it then: it may be paid for, or cancelled. */
  async function followOrder(orderId: string): Promise<boolean> {
    let hasGoneOn = false;
    await checkOrder(orderId, payment => {
      hasGoneOn = payment.outcome !== 'unpaid';
      if (hasGoneOn) settle(orderId, payment);
    });
    return hasGoneOn;
  }

  return {confirmOrder, sendConfirmation, settle, followOrder};
}
