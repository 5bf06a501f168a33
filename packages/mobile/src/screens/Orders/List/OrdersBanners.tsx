import {FeatureFlags} from '@kelvo/feature-flags';
import {type CustomerPromotion, countRemainingUses} from '@kelvo/model';
import {useEffect, useState} from 'react';
import {StyleSheet} from 'react-native';
import {useFeatureFlags} from '../../../api/FeatureFlagContext';
import {FreeDeliveryOfferBanner} from '../../../components/FreeDeliveryOfferBanner';
import {FreeDeliveryPromotionModal} from '../../../components/FreeDeliveryPromotionModal';
import {GPUpdatedBanner} from '../../../components/GPUpdatedBanner';
import {MessagingBanner} from '../../../components/MessagingBanner';
import {NominationModal} from '../../../components/NominationModal';
import {OrderBanner} from '../../../components/OrderBanner';
import {t} from '../../../i18n/i18n';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {showNominationRemoved, showVerificationInProgressBanner} from '../../../state/nomination/nominationBanners';
import {useProfile} from '../../../state/profile/ProfileContext';
import {useUsers} from '../../../state/user/UserContext';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

const styles = StyleSheet.create({
  squareCorners: {borderRadius: 0},
  message: {marginTop: 0, padding: Sizing.MD, backgroundColor: Colours.BACKGROUND.LIGHT_GREY},
});

/** The offer of free deliveries, and its explanation. */
function FreeDeliveryOffer({promotion}: {promotion: CustomerPromotion}) {
  const [isOpen, setIsOpen] = useState(false);
  const deliveriesRemaining = countRemainingUses(promotion);
  return (
    <>
      <FreeDeliveryOfferBanner
        isBeforeOrder
        variation="offer"
        deliveriesRemaining={deliveriesRemaining}
        onPress={() => setIsOpen(true)}
        style={styles.squareCorners}
      />
      <FreeDeliveryPromotionModal
        isOpen={isOpen}
        handleClose={() => setIsOpen(false)}
        deliveriesRemaining={deliveriesRemaining}
      />
    </>
  );
}

/** What a private patient's NHS care waits for. */
function NhsCareBanner() {
  const {userState} = useUsers();
  const {navigate} = useAppNavigation();
  const [isOpen, setIsOpen] = useState(false);
  const {customer, isPrivate} = userState;

  // Thanked for their nomination, the patient sees their orders again.
  useEffect(() => {
    if (customer?.nominationConsent) setIsOpen(false);
  }, [customer]);

  const isRemoved = showNominationRemoved(customer) && isPrivate;
  return (
    <>
      {isRemoved && (
        <OrderBanner
          variation="warning"
          title={t('order:nomination.title')}
          actionTitle={t('order:nomination.action')}
          onPress={() => setIsOpen(true)}
          testID="nomination-removed-banner"
        />
      )}
      {!isRemoved && showVerificationInProgressBanner(userState) && (
        <OrderBanner
          variation="inProgress"
          title={t('order:verificationInProgress.title')}
          actionTitle={t('order:verificationInProgress.action')}
          onPress={() => navigate('General', {screen: 'NhsVerificationInProgress'})}
          testID="verification-in-progress-banner"
        />
      )}
      <NominationModal isOpen={isOpen} handleClose={() => setIsOpen(false)} />
    </>
  );
}

/** What the patient should know before they look at their orders. */
export function OrdersBanners({offerPromotion}: {offerPromotion?: CustomerPromotion}) {
  const {activeFlags} = useFeatureFlags();
  const {customer} = useUsers().userState;
  const {gp} = useProfile().profileState;
  const message = activeFlags[FeatureFlags.Messaging];
  return (
    <>
      {activeFlags[FeatureFlags.FreeDeliveryBannerWhenNoOrders] &&
        offerPromotion &&
        countRemainingUses(offerPromotion) !== 0 && <FreeDeliveryOffer promotion={offerPromotion} />}
      <NhsCareBanner />
      {activeFlags[FeatureFlags.SelfServeGpUpdate] &&
        gp &&
        customer?.gpUpdatedAt &&
        !customer.gpUpdatedMessagingSeen && <GPUpdatedBanner customer={customer} gp={gp} />}
      {message?.title !== undefined && <MessagingBanner {...message} hideLogo={false} style={styles.message} />}
    </>
  );
}
