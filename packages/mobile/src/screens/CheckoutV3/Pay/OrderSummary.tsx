import {type CheckoutOrderSummary, type CheckoutReviewItem, KnownHealthcareProviderId} from '@kelvo/model';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {useCheckoutCtx} from '../../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType, CheckoutV3Step} from '../../../state/checkoutV3/checkoutV3Reducer';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {ReviewSummaryItem} from '../ReviewSummaryItem';
import {SharedAccountButton, SharedAccountModal} from '../SharedAccountModal';

interface OrderSummaryProps {
  exemptionCode?: string | null;
  items: CheckoutReviewItem[];
  summary: Partial<CheckoutOrderSummary>;
  /** The name of the order's patient, for an account that other people's orders are linked to. */
  linkedAccountInfo?: string;
}

const styles = StyleSheet.create({
  rows: {gap: 12},
});

/** What the patient has chosen, each with the way back to it. */
export function OrderSummary({exemptionCode, items, summary, linkedAccountInfo}: OrderSummaryProps) {
  const {dispatchCheckout} = useCheckoutCtx();
  const {navigate} = useAppNavigation();
  const [isExplained, setIsExplained] = useState(false);
  const {address, deliveryMethod, healthcareProviderId} = summary;
  const isExempt = exemptionCode && healthcareProviderId === KnownHealthcareProviderId.NHS;
  const isLinked = linkedAccountInfo && healthcareProviderId === KnownHealthcareProviderId.Didozer;

  function backToItems() {
    dispatchCheckout({
      type: CheckoutV3ReducerActionType.setActiveStep,
      payload: {activeStep: CheckoutV3Step.ReviewOrder},
    });
    navigate('CheckoutV3', {screen: 'ReviewOrder'});
  }

  function backToDelivery(shouldDisplayDeliveryOptions: boolean) {
    dispatchCheckout({
      type: CheckoutV3ReducerActionType.setDeliveryScreenWhenNavigatedTo,
      payload: {shouldDisplayDeliveryOptions},
    });
    navigate('CheckoutV3', {screen: 'Delivery'});
  }

  return (
    <View style={styles.rows}>
      {isExempt && (
        <ReviewSummaryItem
          iconName="card-account-mail-outline"
          title={t('checkout:pay.summary.exemption', {code: exemptionCode})}
        />
      )}
      {isLinked && (
        <ReviewSummaryItem
          iconName="account-outline"
          title={linkedAccountInfo}
          rightIcon={<SharedAccountButton size={18} onPress={() => setIsExplained(true)} />}
        />
      )}
      <ReviewSummaryItem
        iconName="pill"
        title={t('checkout:pay.summary.item', {count: items.length})}
        actionTitle={t('checkout:pay.summary.viewAction')}
        actionTestID="items"
        onPress={backToItems}
      />
      {address && (
        <ReviewSummaryItem
          iconName="map-marker-check"
          actionTitle={t('checkout:pay.summary.editAction')}
          actionTestID="address"
          onPress={() => backToDelivery(false)}
        >
          {address.nickname && <KelvoText variation="T2">{address.nickname}</KelvoText>}
          {address.formattedAddress && <KelvoText variation="B2">{address.formattedAddress}</KelvoText>}
        </ReviewSummaryItem>
      )}
      {deliveryMethod && healthcareProviderId !== KnownHealthcareProviderId.DodiV21 && (
        <ReviewSummaryItem
          iconName="truck-check-outline"
          title={deliveryMethod}
          actionTitle={t('checkout:pay.summary.editAction')}
          actionTestID="delivery-method"
          onPress={() => backToDelivery(true)}
          showDivider={false}
        />
      )}
      <SharedAccountModal isOpen={isExplained} handleClose={() => setIsExplained(false)} />
    </View>
  );
}
