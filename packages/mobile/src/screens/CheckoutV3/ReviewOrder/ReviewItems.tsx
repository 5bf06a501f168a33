import {type CheckoutMetaData, type CheckoutReviewItem, KnownHealthcareProviderId} from '@kelvo/model';
import {Fragment, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import SvgShield from '../../../assets/illustrations/SvgShield';
import SvgSnowflake from '../../../assets/illustrations/SvgSnowflake';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {useCheckoutCtx} from '../../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType} from '../../../state/checkoutV3/checkoutV3Reducer';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {costText} from '../costText';
import {ProviderBadge} from '../ProviderBadge';
import {hasControlledDrug, hasRefrigeratedItem} from '../specialItems';
import {ExemptionStatus} from './ExemptionStatus';
import {SharedAccountInfo} from './SharedAccountInfo';
import {SpecialBanner, SpecialBannerVariations} from './SpecialBanner';
import {SpecialItemsModal} from './SpecialItemsModal';

const styles = StyleSheet.create({
  heading: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Sizing.SM},
  list: {borderWidth: 1, borderColor: Colours.NAVY_100, borderRadius: Sizing.XS, minHeight: Sizing.XL},
  divider: {height: 1, backgroundColor: Colours.NAVY_50},
  item: {padding: 12, gap: Sizing.XS},
  special: {flexDirection: 'row', alignItems: 'center', gap: Sizing.SM},
  icon: {width: 20, height: 20},
  amount: {flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: Sizing.SM},
  incorrect: {alignSelf: 'flex-end', paddingVertical: Sizing.XS},
});

interface ReviewItemsProps {
  items: CheckoutReviewItem[];
  /** Who prescribed. */
  hcp: CheckoutMetaData['healthcareProvider'];
}

/** What the pharmacy has prepared, and for whom. */
export function ReviewItems({items, hcp}: ReviewItemsProps) {
  const {dispatchCheckout} = useCheckoutCtx();
  const [isExplained, setIsExplained] = useState(false);
  const variation = specialDeliveryOf(items);
  return (
    <>
      <ListHeader count={items.length} hcpName={hcp.name} />
      {variation && <SpecialBanner variation={variation} onPress={() => setIsExplained(true)} />}
      <View style={styles.list}>
        {items.map((item, index) => (
          <Fragment key={item.id}>
            {index > 0 && <View style={styles.divider} />}
            <ReviewItem item={item} isPrivateProvider={hcp.isPrivateProvider} />
          </Fragment>
        ))}
      </View>
      <KelvoText
        role="button"
        variation="T2"
        color={Colours.TEAL_800}
        onPress={() => dispatchCheckout({type: CheckoutV3ReducerActionType.toggleNeedHelpModalVisibility})}
        style={styles.incorrect}
      >
        {t('checkout:reviewOrder.itemsList.incorrectItems')}
      </KelvoText>
      {variation && (
        <SpecialItemsModal isOpen={isExplained} closeModal={() => setIsExplained(false)} variation={variation} />
      )}
    </>
  );
}

function specialDeliveryOf(items: CheckoutReviewItem[]): SpecialBannerVariations | undefined {
  if (!hasControlledDrug(items)) {
    return hasRefrigeratedItem(items) ? SpecialBannerVariations.FRIDGERED_ITEMS : undefined;
  }
  return hasRefrigeratedItem(items) ? SpecialBannerVariations.SPECIAL_DELIVERY : SpecialBannerVariations.CD_ITEMS;
}

function ListHeader({count, hcpName}: {count: number; hcpName: string}) {
  return (
    <>
      <SharedAccountInfo />
      {hcpName === KnownHealthcareProviderId.NHS && <ExemptionStatus />}
      <View>
        <View style={styles.heading}>
          <KelvoText variation="T2">{t('checkout:reviewOrder.itemsList.title', {count})}</KelvoText>
          <ProviderBadge provider={hcpName} />
        </View>
        <KelvoText variation="B2">{t('checkout:reviewOrder.itemsList.subtitle')}</KelvoText>
      </View>
    </>
  );
}

function ReviewItem({item, isPrivateProvider}: {item: CheckoutReviewItem; isPrivateProvider: boolean}) {
  const {description, quantity, unit, isControlled, isRefrigerated, costToCustomer} = item;
  return (
    <View style={styles.item}>
      {isControlled && (
        <View style={styles.special}>
          <SvgShield style={styles.icon} />
          <KelvoText variation="T3" color={Colours.INFO_800}>
            {t('checkout:reviewOrder.specialItems.controlledDrug')}
          </KelvoText>
        </View>
      )}
      {isRefrigerated && (
        <View style={styles.special}>
          <SvgSnowflake style={styles.icon} />
          <KelvoText variation="T3" color={Colours.INFO_800}>
            {t('checkout:reviewOrder.specialItems.fridgeItem')}
          </KelvoText>
        </View>
      )}
      <KelvoText variation="B2">{description}</KelvoText>
      <View style={styles.amount}>
        <KelvoText variation="ostrel-label" color={Colours.NAVY_400}>
          {quantity} {unit}
        </KelvoText>
        {isPrivateProvider && (
          <KelvoText variation="T3" testID="priceElement">
            {typeof costToCustomer === 'number' && costText(costToCustomer)}
          </KelvoText>
        )}
      </View>
    </View>
  );
}
