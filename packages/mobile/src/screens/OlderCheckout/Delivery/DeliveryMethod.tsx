import {KnownHealthcareProviderId, OrderState} from '@kelvo/model';
import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {KelvoBanner} from '../../../components/Banner';
import {Button} from '../../../components/Button';
import {openIfPossible} from '../../../components/contactPharmacy';
import {FreeDeliveryOfferBanner} from '../../../components/FreeDeliveryOfferBanner';
import {FreeDeliveryPromotionModal} from '../../../components/FreeDeliveryPromotionModal';
import {Icon, type IconName} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {settings} from '../../../platform/settings';
import {useCheckout} from '../../../state/olderCheckout/CheckoutContext';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {CheckoutStep} from '../CheckoutStep';
import {DeliveryOption} from '../DeliveryOption';
import {DeliveryMethodCard} from './DeliveryMethodCard';
import type {DeliveryMethodsState} from './deliveryMethodReducer';
import {ExpiredDeliveryMethodModal} from './ExpiredDeliveryMethodModal';
import {type DeliveryTab, useDeliveryMethod} from './useDeliveryMethod';

const styles = StyleSheet.create({
  tabs: {flexDirection: 'row', gap: Sizing.SM, marginBottom: Sizing.XS},
  list: {gap: Sizing.SM},
  disabled: {opacity: 0.75},
});

/** The fourth step: by courier or by post. What is chosen is saved once it is confirmed on the next one. */
export function DeliveryMethod() {
  const {checkoutState, discountedRtdDeliveryEnabled} = useCheckout();
  const {checkoutDetails, freeDeliveriesRemaining} = checkoutState;
  // The step stays mounted beneath the later ones.
  const isFocused = useIsFocused();
  const step = useDeliveryMethod();
  const [isFreeDeliveryModalOpen, setFreeDeliveryModalOpen] = useState(false);
  const {prescriber, state} = checkoutDetails?.data ?? {};
  const hasCourier = step.deliveryMethods.fastestDeliveryMethods !== undefined;
  const isRedelivery = state === OrderState.ReadyToRedeliver;
  const hasOffer = freeDeliveriesRemaining > 0 && prescriber?.id === KnownHealthcareProviderId.NHS && !isRedelivery;

  return (
    <CheckoutStep
      progress="50%"
      title={t('order:checkout.deliveryMethod.title')}
      footer={
        <Button.Primary
          title={t('order:checkout.deliveryMethod.continueButton')}
          disabled={!step.currentOption}
          disabledStyle={styles.disabled}
          handlePress={step.handleContinuePress}
          testID="delivery-method-continue-button"
        />
      }
      testID="delivery-method"
    >
      {isRedelivery && !hasCourier && (
        <ContactBanner title={t('order:checkout.deliveryMethod.sameDayDelivery.title')} />
      )}
      <KelvoText variation="title2">{t('order:checkout.deliveryMethod.subtitle')}</KelvoText>
      {hasOffer && (
        <FreeDeliveryOfferBanner
          deliveriesRemaining={freeDeliveriesRemaining}
          variation="offer"
          onPress={() => setFreeDeliveryModalOpen(true)}
        />
      )}
      <DeliveryTabs {...step.deliveryMethods} active={step.selectedOption} onPress={step.handleDeliveryMethodSelect} />
      <View role="radiogroup" aria-label={t('order:checkout.deliveryMethod.title')} style={styles.list}>
        {step.deliveryOptions.map(option => (
          <DeliveryOption
            key={`${option.id}-${option.title}`}
            option={option}
            handlePress={() => step.onDeliveryOptionSelect(option)}
            discountedRtdDeliveryIsEnabled={discountedRtdDeliveryEnabled}
            freeDeliveryPromotion={freeDeliveriesRemaining > 0}
            hideExpectedArrivalDate={prescriber?.id === KnownHealthcareProviderId.DodiV21}
          />
        ))}
      </View>
      {!hasCourier && step.deliveryOptions.length === 0 && !isRedelivery && <ContactBanner />}
      <ExpiredDeliveryMethodModal
        isOpen={step.isExpiredModalOpen && isFocused}
        nextAvailableDate={step.nextAvailable?.formattedDateRange}
        handleClose={step.closeExpiredModal}
        handleConfirm={step.confirmNextAvailable}
      />
      <FreeDeliveryPromotionModal
        isOpen={isFreeDeliveryModalOpen && isFocused}
        handleClose={() => setFreeDeliveryModalOpen(false)}
        deliveriesRemaining={freeDeliveriesRemaining}
      />
    </CheckoutStep>
  );
}

/** Where the app can't help the patient to a delivery, the pharmacy's people can. */
const ContactBanner = ({title}: {title?: string}) => (
  <KelvoBanner variation="info" onPress={() => void openIfPossible(`${settings.publicSite}/contact`)}>
    {title && (
      <KelvoText variation="title2" color={Colours.INFO_700}>
        {title}
      </KelvoText>
    )}
    <KelvoText variation="body2" color={Colours.INFO_700}>
      {t('order:checkout.deliveryMethod.sameDayDelivery.subtitle')}
    </KelvoText>
  </KelvoBanner>
);

const tabIcon = (name: IconName, isActive: boolean) => () => (
  <Icon name={name} size={28} color={isActive ? Colours.NAVY_50 : Colours.NAVY_500} />
);

interface DeliveryTabsProps extends DeliveryMethodsState {
  active: DeliveryTab;
  onPress(tab: DeliveryTab): void;
}

/** Only where there is a choice between the courier and the post. */
const DeliveryTabs = ({fastestDeliveryMethods, flexibleDeliveryMethods, active, onPress}: DeliveryTabsProps) =>
  fastestDeliveryMethods &&
  flexibleDeliveryMethods && (
    <View role="tablist" style={styles.tabs}>
      <DeliveryMethodCard
        subtitle={t('order:checkout.deliveryMethod.deliveryMethodCard.fastestDelivery')}
        title={fastestDeliveryMethods.name ?? 'Fastest'}
        cost={fastestDeliveryMethods.options[0]?.cost}
        Icon={tabIcon('moped', active === 0)}
        isActive={active === 0}
        handlePress={() => onPress(0)}
        testID="delivery-method-card-fastest"
      />
      <DeliveryMethodCard
        subtitle={t('order:checkout.deliveryMethod.deliveryMethodCard.postalDelivery')}
        title={flexibleDeliveryMethods.name ?? 'Flexible'}
        cost={flexibleDeliveryMethods.options[0]?.cost}
        Icon={tabIcon('truck', active === 1)}
        isActive={active === 1}
        handlePress={() => onPress(1)}
        testID="delivery-method-card-flexible"
      />
    </View>
  );
