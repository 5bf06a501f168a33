import {type CheckoutDeliveryOption, KnownHealthcareProviderId} from '@kelvo/model';
import {StyleSheet, View} from 'react-native';
import {KelvoBanner} from '../../../components/Banner';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {isStillToCome} from '../../../state/dates/deliveryDates';
import {useOrderCheckoutItems, useOrderCheckoutMetaData} from '../../../state/queries/checkoutQueries';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {hasControlledDrug, hasRefrigeratedItem} from '../specialItems';
import {DeliveryOption} from './DeliveryOption';
import {DodiV21Banner} from './DodiV21Banner';

const styles = StyleSheet.create({
  card: {gap: Sizing.MD},
  arrival: {alignItems: 'center', gap: Sizing.SM},
  estimate: {
    alignSelf: 'stretch',
    paddingBottom: Sizing.SM,
    borderBottomWidth: 1,
    borderBottomColor: Colours.NAVY_50,
  },
});

export function PostalCard({option}: {option: CheckoutDeliveryOption}) {
  const items = useOrderCheckoutItems().data ?? [];
  const provider = useOrderCheckoutMetaData().data?.healthcareProvider;
  const {earliest, latest, cutOff} = option.estimatedDeliveryDates ?? {};
  // Until the last moment of today the dates hold only for those who order before it.
  const isBeforeCutOff = isStillToCome(cutOff?.timestamp);
  // Some items can't go by the slower post, so the pharmacy pays for the faster one.
  const isUpgraded =
    (hasControlledDrug(items) || hasRefrigeratedItem(items)) &&
    !provider?.isPrivateProvider &&
    option.cost.baseCost?.amount === 0;

  return (
    <View style={styles.card} testID="postal-card">
      <DeliveryOption neverStyleAsSelected option={option} />
      {isUpgraded && <FreeDeliveryUpgradeBanner />}
      {provider?.id === KnownHealthcareProviderId.DodiV21 ? (
        <DodiV21Banner smallVariation />
      ) : (
        <View style={styles.arrival}>
          <KelvoText variation="B1" color={Colours.NAVY_700}>
            {t('checkout:deliveryMethodModal.arriving')}
          </KelvoText>
          <KelvoText center variation="T1" style={styles.estimate}>
            {[earliest?.shortText, latest?.shortText].filter(Boolean).join(' - ')}
          </KelvoText>
          {!isBeforeCutOff && (
            <KelvoText variation="B1" color={Colours.NAVY_700}>
              {t('checkout:deliveryMethodModal.orderAtAnyTime')}
            </KelvoText>
          )}
        </View>
      )}
    </View>
  );
}

function FreeDeliveryUpgradeBanner() {
  return (
    <KelvoBanner variation="caution" testID="free-delivery-upgrade-banner">
      <KelvoText variation="T3">{t('checkout:freeDeliveryUpgradeBanner.title')}</KelvoText>
      <KelvoText variation="B2">
        {t('checkout:freeDeliveryUpgradeBanner.content')}
        <KelvoText variation="T3">{t('checkout:freeDeliveryUpgradeBanner.contentBold')}</KelvoText>
        {t('checkout:freeDeliveryUpgradeBanner.contentRest')}
      </KelvoText>
    </KelvoBanner>
  );
}
