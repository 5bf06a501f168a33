/*
 * Runs the issuer's check in a web view and passes its outcome on to the order's confirmation. The
 * web view reports success or failure to the bank check hook, whose callback calls settle with the
 * payment and, after a refusal, with a function that brings the patient back to the pay step.
 */
import type {ThreeDsPaymentInfo} from '@kelvo/model';
import {useIsFocused} from '@react-navigation/native';
import {useRef} from 'react';
import {ThreeDSWebview} from '../../../components/ThreeDSWebview';
import {t} from '../../../i18n/i18n';
import {useCheckoutCtx} from '../../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType} from '../../../state/checkoutV3/checkoutV3Reducer';
import {useOrderConfirmation} from '../../../state/checkoutV3/useOrderConfirmation';
import {usePayment} from '../../../state/payment/PaymentContext';
import {useBankCheck} from '../../../state/payment/useBankCheck';
import {ExitCheckoutModal} from '../ExitCheckoutModal';
import {useCheckoutBack} from '../useCheckoutBack';

interface BankCheckProps {
  uri: string;
  paymentInfo: ThreeDsPaymentInfo;
  /** Takes what the pay step tells the patient once it shows again. */
  onFailure(message: string): void;
}

/** The card's issuer asks whether it is the patient who pays. */
export function BankCheck({uri, paymentInfo, onFailure}: BankCheckProps) {
  const {dispatchCheckout} = useCheckoutCtx();
  const {paidOrderId = ''} = usePayment();
  // useRef keeps its first value, so a later change of paidOrderId can't switch the order while
  // its check is running.
  const orderId = useRef(paidOrderId).current;
  const {settle} = useOrderConfirmation();
  const isFocused = useIsFocused();
  const {pass, refuse} = useBankCheck(orderId, (payment, refusal) =>
    settle(
      orderId,
      payment,
      refusal &&
        (() => {
          // A refusal with a reason shows its code and text; one without falls back on a general
          // message.
          onFailure(
            refusal.reason
              ? t('checkout:pay.paymentFailureInfo3ds', {
                  code: refusal.reason.errorCode,
                  reason: refusal.reason.errorMsg,
                })
              : t('checkout:pay.nativeWallets.errorMsg'),
          );
          // Comes after the message, so the pay step has been told before the web view's address
          // is cleared.
          dispatchCheckout({type: CheckoutV3ReducerActionType.setWebviewUri, payload: {webviewUri: undefined}});
        }),
    ),
  );
  useCheckoutBack();
  return (
    <>
      <ThreeDSWebview uri={uri} paymentInfo={paymentInfo} onSuccess={pass} onFailure={refuse} />
      {isFocused && <ExitCheckoutModal />}
    </>
  );
}
