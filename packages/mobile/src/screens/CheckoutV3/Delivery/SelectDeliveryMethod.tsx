import {
  type CheckoutDeliveryOption,
  type CustomerPromotion,
  countRemainingUses,
  KnownHealthcareProviderId,
  PromotionDiscountType,
} from '@kelvo/model';
import {type Ref, useEffect, useState} from 'react';
import {StyleSheet, type Text, View} from 'react-native';
import {KelvoBanner} from '../../../components/Banner';
import {FreeDeliveryPromotionModal} from '../../../components/FreeDeliveryPromotionModal';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {TryAgain} from '../../../components/TryAgain';
import {t} from '../../../i18n/i18n';
import {useCheckoutCtx} from '../../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType, CheckoutV3Step} from '../../../state/checkoutV3/checkoutV3Reducer';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {usePromotions} from '../../../state/queries/accountQueries';
import {useDeliveryOptions, useOrderCheckoutMetaData} from '../../../state/queries/checkoutQueries';
import {Sizing} from '../../../theme/sizing';
import {CheckoutSkeletonLoad} from '../CheckoutSkeletonLoad';
import {EditTextButton} from '../EditTextButton';
import {ConfirmDeliveryMethodModal} from './ConfirmDeliveryMethodModal';
import {DeliveryAddress} from './DeliveryAddress';
import {DeliveryOption} from './DeliveryOption';
import {DodiV21Banner} from './DodiV21Banner';

const styles = StyleSheet.create({
  view: {gap: Sizing.MD},
  heading: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  list: {gap: 12},
  promotion: {borderWidth: 1, borderColor: '#FFC802', backgroundColor: '#FFFCF2'},
  promotionRow: {flexDirection: 'row', alignItems: 'center', gap: Sizing.SM},
  promotionTitle: {flex: 1},
});

/** The second half of the delivery step: how the order gets to the address that the pharmacy has accepted. */
export function SelectDeliveryMethod({titleRef}: {titleRef: Ref<Text>}) {
  const {selectedAddress, isConfirmDeliveryMethodModalVisible} = useCheckoutCtx().checkoutState;
  useForgetGoneDelivery();
  const {goBack} = useAppNavigation();
  const options = useDeliveryOptions();
  const promotions = usePromotions();
  const [isPromotionOpen, setIsPromotionOpen] = useState(false);
  const activePromo = promotions.data?.find(
    ({promotionType}) => promotionType === PromotionDiscountType.FreeNhsPaidDelivery,
  );
  const isLoading = options.isFetching || promotions.isLoading;

  return (
    <View style={styles.view}>
      <View style={styles.heading}>
        <KelvoText role="heading" aria-level={2} variation="T2">
          {t('checkout:deliveryMethod.subtitle')}
        </KelvoText>
        <EditTextButton label={t('checkout:deliveryMethod.subtitle')} onEditButtonPress={goBack} />
      </View>
      {selectedAddress && <DeliveryAddress address={selectedAddress} />}
      <KelvoText ref={titleRef} role="heading" aria-level={2} variation="T2">
        {t('checkout:deliveryMethod.listTitle')}
      </KelvoText>
      <CheckoutSkeletonLoad isLoading={isLoading} step={CheckoutV3Step.Delivery} />
      {!isLoading && options.data && (
        <DeliveryOptionList
          deliveryOptions={options.data}
          activePromo={activePromo}
          openDeliveryPromoBanner={() => setIsPromotionOpen(true)}
        />
      )}
      {!isLoading && !options.data && options.isError && <TryAgain onPress={options.refetch} />}
      {activePromo && (
        <FreeDeliveryPromotionModal
          isOpen={isPromotionOpen}
          handleClose={() => setIsPromotionOpen(false)}
          deliveriesRemaining={countRemainingUses(activePromo)}
        />
      )}
      <ConfirmDeliveryMethodModal isOpen={isConfirmDeliveryMethodModalVisible} />
    </View>
  );
}

/** Whoever cancels, because the courier can't be booked any more, isn't led back to him. */
function useForgetGoneDelivery() {
  const {checkoutState, dispatchCheckout} = useCheckoutCtx();
  const {selectedDeliveryOption: chosen, isConfirmDeliveryMethodModalVisible} = checkoutState;
  const offered = useDeliveryOptions().data;
  const isGone =
    chosen !== undefined &&
    offered !== undefined &&
    !offered.some(({id, isToday}) => id === chosen.id && Boolean(isToday) === Boolean(chosen.isToday));
  // The sheet still shows it.
  const isForgotten = isGone && !isConfirmDeliveryMethodModalVisible;
  useEffect(() => {
    if (isForgotten)
      dispatchCheckout({
        type: CheckoutV3ReducerActionType.setSelectedDeliveryOption,
        payload: {selectedDeliveryOption: undefined},
      });
  }, [isForgotten, dispatchCheckout]);
}

type DeliveryOptionListProps = {
  deliveryOptions: CheckoutDeliveryOption[];
  activePromo?: CustomerPromotion;
  openDeliveryPromoBanner: () => void;
};

function DeliveryOptionList({deliveryOptions, activePromo, openDeliveryPromoBanner}: DeliveryOptionListProps) {
  const meta = useOrderCheckoutMetaData().data;
  const {numberOfUses = 0, maxNumberOfUses = 0} = activePromo ?? {};
  return (
    <View role="radiogroup" aria-label={t('checkout:deliveryMethod.listTitle')} style={styles.list}>
      {numberOfUses < maxNumberOfUses && <DeliveryPromoBanner openDeliveryPromoBanner={openDeliveryPromoBanner} />}
      {deliveryOptions.map(option => (
        <DeliveryOption key={option.name} option={option} />
      ))}
      {meta?.healthcareProvider.id === KnownHealthcareProviderId.DodiV21 && <DodiV21Banner />}
    </View>
  );
}

function DeliveryPromoBanner({openDeliveryPromoBanner}: {openDeliveryPromoBanner: () => void}) {
  return (
    <KelvoBanner variation="caution" hideLogo style={styles.promotion} onPress={openDeliveryPromoBanner}>
      <View style={styles.promotionRow}>
        <Icon name="gift-outline" />
        <KelvoText variation="B2" style={styles.promotionTitle}>
          {t('checkout:deliveryMethod.promoBannerTitle')}
        </KelvoText>
        <Icon name="information-outline" label="information icon" />
      </View>
    </KelvoBanner>
  );
}
