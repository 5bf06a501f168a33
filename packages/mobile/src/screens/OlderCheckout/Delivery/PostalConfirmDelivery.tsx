import {FeatureFlags} from '@kelvo/feature-flags';
import {
  DeliveryCategory,
  KnownHealthcareProviderId,
  type OrderCheckoutDeliveryOption,
  type OrderCheckoutState,
  showAutoCheckoutBannerAtCheckout,
} from '@kelvo/model';
import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {useFeatureFlags} from '../../../api/FeatureFlagContext';
import SvgExpressPostalOnItsWay from '../../../assets/illustrations/SvgExpressPostalOnItsWay';
import SvgPostalOnItsWay from '../../../assets/illustrations/SvgPostalOnItsWay';
import {KelvoBanner} from '../../../components/Banner';
import {Bold} from '../../../components/Bold';
import {Button} from '../../../components/Button';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {format, isStillToCome} from '../../../state/dates/deliveryDates';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useCheckout} from '../../../state/olderCheckout/CheckoutContext';
import {formatPostalRange, isRealtimeOrder} from '../../../state/olderCheckout/deliveryOptions';
import {useStepSave} from '../../../state/olderCheckout/useStepSave';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {CheckoutStep} from '../CheckoutStep';
import {DeliveryHeading} from './DeliveryHeading';
import {stepAfterDelivery} from './stepAfterDelivery';

const styles = StyleSheet.create({
  picture: {alignItems: 'center'},
  arrival: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizing.SM,
    padding: Sizing.MD,
    borderRadius: Sizing.XS,
    backgroundColor: Colours.SUCCESS_50,
  },
  date: {flex: 1},
  warning: {gap: Sizing.MD},
  warningTexts: {gap: Sizing.SM},
});

interface PostalConfirmDeliveryProps {
  route: {params: {id: string; freeDeliveryPromotion: boolean}};
}

/** Whether the pharmacy could complete this patient's future orders by itself, and doesn't do so yet. */
function useIsAutoDeliveryOffered(record?: OrderCheckoutState, option?: OrderCheckoutDeliveryOption): boolean {
  const {activeFlags} = useFeatureFlags();
  if (!record || record.meta.customer?.autoOrderingStatus) return false;
  const {isExpressCheckoutEligible = false, deliveryOptions, selectedAddress} = record.data;
  return showAutoCheckoutBannerAtCheckout({
    isAutoCheckoutTogglesEnabled: Boolean(activeFlags[FeatureFlags.AutoCheckoutToggles]),
    isExpressCheckoutEligible,
    realtimeDeliveryAvailable: deliveryOptions?.some(isRealtimeOrder) ?? false,
    selectedDeliveryOption: option,
    deliveryAddressIsDefault: selectedAddress?.setDefaultAddress ?? false,
  });
}

function usePostalConfirmDelivery(id: string) {
  const {checkoutDetails} = useCheckout().checkoutState;
  const {navigate, goBack, isFocused} = useAppNavigation();
  const {saveStep, isSaving} = useStepSave();
  const {selectedAddress} = checkoutDetails?.data ?? {};
  const deliveryOptions = checkoutDetails?.data.deliveryOptions ?? [];
  const option = deliveryOptions.find(one => one.id === id && one.category === DeliveryCategory.Postal);
  const isAutoDeliveryOffered = useIsAutoDeliveryOffered(checkoutDetails, option);

  // From beneath another step it would close that one.
  const isShown = useIsFocused();
  const isGone = option === undefined;
  useEffect(() => {
    if (isGone && isShown) goBack();
  }, [isGone, isShown, goBack]);

  return {
    option,
    isAutoDeliveryOffered,
    isSaving,
    hasOtherOptions: deliveryOptions.length > 1,
    async confirm() {
      const accepted = await saveStep({selectedDeliveryOptionId: id, selectedAddress});
      if (!accepted || !isFocused()) return;
      navigate('Checkout', {screen: isAutoDeliveryOffered ? 'ExpressCheckoutScreen' : stepAfterDelivery(accepted)});
    },
    changeDeliveryMethod: () => navigate('Checkout', {screen: 'DeliveryMethod'}),
  };
}

/** Tells when the post will bring the order, before the patient settles for it. */
export function PostalConfirmDelivery({route}: PostalConfirmDeliveryProps) {
  const {id, freeDeliveryPromotion} = route.params;
  const {prescriber} = useCheckout().checkoutState.checkoutDetails?.data ?? {};
  const {option, isAutoDeliveryOffered, isSaving, ...step} = usePostalConfirmDelivery(id);
  if (!option) return null;

  const kind = option.isExpress ? 'expressPostal' : 'standardPostal';
  const Illustration = option.isExpress ? SvgExpressPostalOnItsWay : SvgPostalOnItsWay;
  return (
    <CheckoutStep
      progress="50%"
      footer={
        <>
          <Button.Primary
            title={
              isAutoDeliveryOffered
                ? t('order:checkout.orderSummary.confirmPostal.continueButtonText')
                : t(`order:checkout.orderSummary.confirmPostal.${kind}.confirmTitle`)
            }
            disabled={isSaving}
            inProgress={isSaving}
            handlePress={step.confirm}
            testID={
              isAutoDeliveryOffered ? 'continue-to-auto-delivery-screen' : 'postal-confirm-delivery-confirm-button'
            }
          />
          {step.hasOtherOptions && (
            <Button.Secondary
              title={t('order:checkout.orderSummary.confirmPostal.changeDeliveryMethodTitle')}
              disabled={isSaving}
              handlePress={step.changeDeliveryMethod}
            />
          )}
        </>
      }
      testID="postal-confirm-delivery"
    >
      <View style={styles.picture}>
        <Illustration />
      </View>
      {prescriber?.id === KnownHealthcareProviderId.DodiV21 ? (
        <PaperPrescriptionWarning name={option.name} />
      ) : (
        <>
          <DeliveryHeading title={option.name} option={option} freeDeliveryPromotion={freeDeliveryPromotion} />
          <KelvoText variation="body2">{t(`order:checkout.orderSummary.confirmPostal.${kind}.subtitle`)}</KelvoText>
          <Arrival option={option} />
        </>
      )}
    </CheckoutStep>
  );
}

function Arrival({option}: {option: OrderCheckoutDeliveryOption}) {
  const {earliest, cutOff} = option.estimatedDeliveryDates ?? {};
  const lastMoment = cutOff?.timestamp;
  const range =
    formatPostalRange(option.estimatedDeliveryDates) ?? (earliest && format(earliest.timestamp, 'EEE d MMM'));
  return (
    <>
      <KelvoText variation="body2">
        {isStillToCome(lastMoment)
          ? t('order:checkout.orderSummary.confirmPostal.placeBySubtitle', {time: format(lastMoment, 'ha')})
          : t('order:checkout.orderSummary.confirmPostal.placeByTodaySubtitle')}
      </KelvoText>
      {range && (
        <>
          <KelvoText variation="title2">
            {t('order:checkout.orderSummary.confirmPostal.expectedDeliveryDateTitle')}
          </KelvoText>
          <View style={styles.arrival}>
            <Icon name="check-circle-outline" color={Colours.SUCCESS_800} />
            <KelvoText variation="title1" style={styles.date}>
              {t('order:checkout.orderSummary.confirmPostal.estimatedDeliveryRange', {range})}
            </KelvoText>
          </View>
        </>
      )}
    </>
  );
}

/** This clinic posts its prescriptions, so nobody can say yet when the order leaves. */
const PaperPrescriptionWarning = ({name}: {name: string}) => (
  <View style={styles.warning} testID="zovi-t21-delivery-warning">
    <KelvoText role="heading" variation="header1">
      {name}
    </KelvoText>
    <KelvoBanner variation="caution">
      <View style={styles.warningTexts}>
        <KelvoText variation="body1">
          <Bold>{t('order:checkout.orderSummary.confirmPostal.dodiV21DeliveryInfo.title')}</Bold>
        </KelvoText>
        <KelvoText variation="body1">
          {t('order:checkout.orderSummary.confirmPostal.dodiV21DeliveryInfo.headerText')}
        </KelvoText>
        <KelvoText variation="body1">
          {t('order:checkout.orderSummary.confirmPostal.dodiV21DeliveryInfo.bodyText')}
        </KelvoText>
        <KelvoText variation="body1">
          <Bold>{t('order:checkout.orderSummary.confirmPostal.dodiV21DeliveryInfo.footerText')}</Bold>
        </KelvoText>
      </View>
    </KelvoBanner>
  </View>
);
