import {type CheckoutPaymentInfo, type OrderCheckoutState, PaymentProcessor, PaymentWalletType} from '@kelvo/model';
import {useState} from 'react';
import {logFailure} from '../../../api/logFailure';
import type {ThreeDsErrorDetails} from '../../../api/orderStore';
import {useStores} from '../../../api/StoresContext';
import {readAgain} from '../../../state/async/readAgain';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useCheckout} from '../../../state/olderCheckout/CheckoutContext';
import {CheckoutActionTypes} from '../../../state/olderCheckout/checkoutReducer';
import {stepToMend} from '../../../state/olderCheckout/stepToMend';
import {useOrderOutcome} from '../../../state/olderCheckout/useOrderOutcome';
import {tellCheckoutFailure} from '../../../state/olderCheckout/useStepSave';
import {type PaymentOutcome, usePayment} from '../../../state/payment/PaymentContext';
import {readOrderStateOnceHeard} from '../../../state/payment/readOrderState';

interface Commit {
  /** Given when the bank first asks whether it is the patient who pays; else the order is placed. */
  bankPage?: string;
}

/** The pharmacy doesn't take the order as it is; its record tells why. */
class Refusal extends Error {
  constructor(readonly record: OrderCheckoutState) {
    super(`The pharmacy refuses: ${record.errors?.map(({id}) => id).join(', ')}`);
  }
}

export interface Consent {
  toTerms: boolean;
  toMarketing: boolean;
}

/** Places the order as its summary shows it, and does what follows from the pharmacy's and the bank's answer. */
export function useConfirmOrder({toTerms, toMarketing}: Consent) {
  const {orders} = useStores();
  const {checkoutState, dispatchCheckout, fetchCheckoutDetails} = useCheckout();
  const {checkoutDetails, paymentDetails} = checkoutState;
  const {payOnce} = usePayment();
  const {showPlacedOrder, showClosedOrder} = useOrderOutcome();
  const {navigate, isFocused} = useAppNavigation();
  const [bankPage, setBankPage] = useState<string>();

  async function gatherPayment(): Promise<CheckoutPaymentInfo | undefined> {
    const {applePayPaymentData, googlePayPaymentData, selectedSavedCard} = checkoutState;
    const processor = PaymentProcessor.CheckoutDotCom;
    if (paymentDetails) {
      const {cvv, saveCardDetails, token} = paymentDetails;
      return {cvv, processor: paymentDetails.processor, saveCardDetails, token};
    }
    try {
      if (applePayPaymentData) {
        const {token} = await orders.convertApplePayToToken(applePayPaymentData);
        return {token, processor, walletType: PaymentWalletType.ApplePay};
      }
      if (googlePayPaymentData) {
        const {token} = await orders.convertGooglePayToToken(googlePayPaymentData);
        return {token, processor, walletType: PaymentWalletType.GooglePay};
      }
    } catch (error) {
      logFailure(`Failed to convert ${applePayPaymentData ? 'Apple' : 'Google'} Pay to Token`, error);
      return undefined;
    }
    return selectedSavedCard;
  }

  async function commit({data, meta}: OrderCheckoutState): Promise<Commit> {
    const selectedPaymentInfo = await gatherPayment();
    if (!selectedPaymentInfo && data.totalCost?.amount !== 0) throw new Error('There is nothing to pay with');
    const answer = await orders.commit(data.id, {
      hash: data.hash,
      selectedAddress: data.selectedAddress,
      selectedPaymentInfo,
      selectedDeliveryOptionId: data.selectedDeliveryOptionId,
      selectedDeliveryInstructions: data.selectedDeliveryInstructions,
      selectedTimeslotId: data.selectedTimeslotId,
      selectedTermsAndConditionsAgreed: meta.requireTermsAndConditionsAgreed ? toTerms : true,
      selectedMarketingPreference: meta.showMarketingPreferenceOptIn ? toMarketing : undefined,
    });
    const page = answer.data['3dsRedirectUrl'];
    if (page && !meta.threeDsPaymentInfo) throw new Error('Nobody knows how the check of the bank ends');
    if (!page && answer.errors?.length) throw new Refusal(answer);
    // Until its record follows, the order's details would offer to order it again.
    if (!page) await readOrderStateOnceHeard(orders, data.id);
    return {bankPage: page};
  }

  /** `refusal` is the bank's, whose check has failed. */
  async function settle(
    id: string,
    payment: PaymentOutcome<Commit | undefined>,
    refusal?: {reason?: ThreeDsErrorDetails},
  ): Promise<void> {
    const page = payment.outcome === 'answered' ? payment.answer?.bankPage : undefined;
    if (page) return setBankPage(page);

    // Whoever has left the checkout returns to it as it is now, and not to the bank's page.
    if (payment.outcome !== 'unpaid' && !isFocused()) {
      setBankPage(undefined);
      void fetchCheckoutDetails(id);
    }
    if (payment.outcome === 'answered' || payment.outcome === 'paid') return showPlacedOrder(id);
    if (payment.outcome === 'closed') return showClosedOrder(id);

    // The next press must send what the summary shows by then.
    const refused = payment.error instanceof Refusal ? payment.error.record : undefined;
    if (refused) dispatchCheckout({type: CheckoutActionTypes.SetCheckoutDetails, payload: refused});
    else await readAgain(fetchCheckoutDetails(id));
    setBankPage(undefined);
    // The step at which the delivery is chosen tells by itself why it must be chosen again.
    if (stepToMend(refused?.errors) !== 'DeliveryMethod') tellCheckoutFailure();
    if (!refusal) return;
    if (refusal.reason) dispatchCheckout({type: CheckoutActionTypes.SetThreeDsErrorDetails, payload: refusal.reason});
    const hasSavedCards = Boolean(checkoutDetails?.data.savedCards?.cards?.length);
    if (isFocused())
      navigate('Checkout', {
        screen: 'EnterPayment',
        params: {addDifferentCard: hasSavedCards && paymentDetails !== undefined},
      });
  }

  function confirm(order: OrderCheckoutState) {
    const {id} = order.data;
    return payOnce({orderId: id, request: () => commit(order), follow: payment => settle(id, payment)});
  }

  return {confirm, settle, bankPage, leaveBankPage: () => setBankPage(undefined)};
}
