import {useEffect} from 'react';
import {useCheckoutCtx} from '../../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType} from '../../../state/checkoutV3/checkoutV3Reducer';
import {useOrderCheckoutItems, useOrderCheckoutMetaData, useOrderSummary} from '../../../state/queries/checkoutQueries';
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

  return (
    <CheckoutContainer {...firstLoad(items, meta, summary)}>
      {items.data && meta.data && <ReviewItems items={items.data} hcp={meta.data.healthcareProvider} />}
    </CheckoutContainer>
  );
}
