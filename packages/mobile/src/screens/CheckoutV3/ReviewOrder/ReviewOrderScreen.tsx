import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {useCheckoutCtx} from '../../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType} from '../../../state/checkoutV3/checkoutV3Reducer';
import {useOrderConfirmation} from '../../../state/checkoutV3/useOrderConfirmation';
import {isWaitingForPatient} from '../../../state/orders/orderRules';
import {useOrderCheckoutItems, useOrderCheckoutMetaData, useOrderSummary} from '../../../state/queries/checkoutQueries';
import {usePatientOrder} from '../../../state/queries/usePatientOrder';
import {CheckoutContainer} from '../CheckoutContainer';
import {firstLoad} from '../firstLoad';
import {ReviewItems} from './ReviewItems';

/** The first step, which lives as long as the checkout. */
export function ReviewOrderScreen() {
  const {dispatchCheckout} = useCheckoutCtx();
  const items = useOrderCheckoutItems();
  const meta = useOrderCheckoutMetaData();
  const summary = useOrderSummary();

  // Nothing of an earlier checkout is chosen now, and no card or code outlives this one.
  useEffect(() => {
    const reset = () => dispatchCheckout({type: CheckoutV3ReducerActionType.reset});
    reset();
    return reset;
  }, [dispatchCheckout]);

  // The browser's forward button leads back into a checkout that is over.
  const {patientOrder} = usePatientOrder();
  const {settle} = useOrderConfirmation();
  const isOver = useIsFocused() && patientOrder !== undefined && !isWaitingForPatient(patientOrder.state);
  const showOrder = useEffectEvent(() => {
    if (patientOrder) settle(patientOrder.id, {outcome: 'closed', state: patientOrder.state});
  });
  useEffect(() => {
    if (isOver) showOrder();
  }, [isOver]);

  return (
    <CheckoutContainer {...firstLoad(items, meta, summary)}>
      {items.data && meta.data && <ReviewItems items={items.data} hcp={meta.data.healthcareProvider} />}
    </CheckoutContainer>
  );
}
