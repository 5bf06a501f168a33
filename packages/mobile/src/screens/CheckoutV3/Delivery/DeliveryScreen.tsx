import {FeatureFlags} from '@kelvo/feature-flags';
import {useFeatureFlags} from '../../../api/FeatureFlagContext';
import {MessagingBanner} from '../../../components/MessagingBanner';
import {useCheckoutCtx} from '../../../state/checkoutV3/CheckoutV3Context';
import {useOrderCheckoutMetaData, useOrderSummary} from '../../../state/queries/checkoutQueries';
import {CheckoutContainer} from '../CheckoutContainer';
import {firstLoad} from '../firstLoad';
import {SelectDeliveryAddress} from './SelectDeliveryAddress';
import {SelectDeliveryMethod} from './SelectDeliveryMethod';

/** The second step: first the address, then how and when. */
export function DeliveryScreen() {
  const {shouldDisplayDeliveryOptions} = useCheckoutCtx().checkoutState;
  const message = useFeatureFlags().activeFlags?.[FeatureFlags.Messaging];
  const meta = useOrderCheckoutMetaData();
  const summary = useOrderSummary();
  return (
    <CheckoutContainer {...firstLoad(meta, summary)}>
      {message?.title !== undefined && <MessagingBanner {...message} />}
      {shouldDisplayDeliveryOptions ? <SelectDeliveryMethod /> : <SelectDeliveryAddress />}
    </CheckoutContainer>
  );
}
