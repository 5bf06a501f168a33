import {useEffect, useState} from 'react';
import {useCheckoutCtx} from '../../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType} from '../../../state/checkoutV3/checkoutV3Reducer';
import {useOrderCheckoutItems, useOrderCheckoutMetaData, useOrderSummary} from '../../../state/queries/checkoutQueries';
import {usePatientOrder} from '../../../state/queries/usePatientOrder';
import {CheckoutContainer} from '../CheckoutContainer';
import {firstLoad} from '../firstLoad';
import {BankCheck} from './BankCheck';
import {PaymentFailureBanner} from './PaymentFailureBanner';

/** The last step. While the card's issuer checks the payment, its page takes the place of all. */
export function PayOrderScreen() {
  const {checkoutState, dispatchCheckout} = useCheckoutCtx();
  const items = useOrderCheckoutItems();
  const meta = useOrderCheckoutMetaData();
  const summary = useOrderSummary();
  const {isPatientOrderLoading} = usePatientOrder();
  const [paymentFailure, setPaymentFailure] = useState<string>();

  useEffect(
    () => () => dispatchCheckout({type: CheckoutV3ReducerActionType.setWebviewUri, payload: {webviewUri: undefined}}),
    [dispatchCheckout],
  );

  if (checkoutState.webviewUri && meta.data?.threeDsPaymentInfo) {
    return (
      <BankCheck
        uri={checkoutState.webviewUri}
        paymentInfo={meta.data.threeDsPaymentInfo}
        onFailure={setPaymentFailure}
      />
    );
  }

  const {isLoading, tryAgain} = firstLoad(items, summary, meta);
  return (
    <CheckoutContainer isLoading={isLoading || isPatientOrderLoading} tryAgain={tryAgain}>
      {paymentFailure && <PaymentFailureBanner message={paymentFailure} />}
    </CheckoutContainer>
  );
}
