import {FeatureFlags} from '@kelvo/feature-flags';
import {useEffect, useRef} from 'react';
import {StyleSheet, type Text} from 'react-native';
import {useFeatureFlags} from '../../../api/FeatureFlagContext';
import {MessagingBanner} from '../../../components/MessagingBanner';
import {readFrom} from '../../../platform/focusHeading';
import {useCheckoutCtx} from '../../../state/checkoutV3/CheckoutV3Context';
import {useOrderCheckoutMetaData, useOrderSummary} from '../../../state/queries/checkoutQueries';
import {CheckoutContainer} from '../CheckoutContainer';
import {firstLoad} from '../firstLoad';
import {SelectDeliveryAddress} from './SelectDeliveryAddress';
import {SelectDeliveryMethod} from './SelectDeliveryMethod';

const styles = StyleSheet.create({message: {marginTop: 0}});

/** The second step: first the address, then how and when. */
export function DeliveryScreen() {
  const {shouldDisplayDeliveryOptions} = useCheckoutCtx().checkoutState;
  const message = useFeatureFlags().activeFlags?.[FeatureFlags.Messaging];
  const meta = useOrderCheckoutMetaData();
  const summary = useOrderSummary();

  // Both halves are one screen: who can't see is led from one to the other.
  const title = useRef<Text>(null);
  const wasChoosingHow = useRef(shouldDisplayDeliveryOptions);
  useEffect(() => {
    if (wasChoosingHow.current !== shouldDisplayDeliveryOptions) readFrom(title.current);
    wasChoosingHow.current = shouldDisplayDeliveryOptions;
  }, [shouldDisplayDeliveryOptions]);

  return (
    <CheckoutContainer {...firstLoad(meta, summary)}>
      {message?.title !== undefined && <MessagingBanner {...message} hideLogo={false} style={styles.message} />}
      {shouldDisplayDeliveryOptions ? (
        <SelectDeliveryMethod titleRef={title} />
      ) : (
        <SelectDeliveryAddress titleRef={title} />
      )}
    </CheckoutContainer>
  );
}
