import {FeatureFlags} from '@kelvo/feature-flags';
import {type CustomerPromotion, countRemainingUses, KnownHealthcareProviderId} from '@kelvo/model';
import {type ReactElement, useEffect, useState} from 'react';
import {ScrollView, StatusBar, StyleSheet} from 'react-native';
import {useFeatureFlags} from '../../../api/FeatureFlagContext';
import {AcutePrescriptionInfoBanner} from '../../../components/AcutePrescriptionInfoBanner';
import {AcutePrescriptionInfoModal} from '../../../components/AcutePrescriptionInfoModal';
import {FreeDeliveryOfferBanner} from '../../../components/FreeDeliveryOfferBanner';
import {FreeDeliveryPromotionModal} from '../../../components/FreeDeliveryPromotionModal';
import {GPUpdatedBanner} from '../../../components/GPUpdatedBanner';
import {HolidayInfoBanner} from '../../../components/HolidayInfoBanner';
import {MessagingBanner} from '../../../components/MessagingBanner';
import {NominatePharmacy} from '../../../components/NominatePharmacy';
import {NominationInfoHeader} from '../../../components/NominationInfoHeader';
import {NominationModal} from '../../../components/NominationModal';
import {OrderBanner} from '../../../components/OrderBanner';
import {SafeView} from '../../../components/SafeView';
import {t} from '../../../i18n/i18n';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {showNominationRemoved, showVerificationInProgressBanner} from '../../../state/nomination/nominationBanners';
import {useOrders} from '../../../state/orders/OrdersContext';
import {OrderTypes} from '../../../state/orders/orderFilters';
import {useProfile} from '../../../state/profile/ProfileContext';
import {useUsers} from '../../../state/user/UserContext';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {usePostRegistration} from '../../PostRegistration/usePostRegistration';
import {FilterModal} from './FilterModal';
import {NhsNumberRequired} from './NhsNumberRequired';
import {type FreeDeliveryModalContext, OrderList} from './OrderList';
import {OrdersHeader, OrdersHeaderBar} from './OrdersHeader';
import {useOrdersScreen} from './useOrdersScreen';

const styles = StyleSheet.create({
  squareCorners: {borderRadius: 0},
  message: {padding: Sizing.MD, paddingTop: 0, backgroundColor: Colours.BACKGROUND.LIGHT_GREY},
  renominate: {padding: Sizing.MD, gap: Sizing.MD},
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

function Banners({offerPromotion}: {offerPromotion?: CustomerPromotion}) {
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
      {message?.title !== undefined && <MessagingBanner {...message} style={styles.message} />}
    </>
  );
}

/** The first thing that a signed-in patient sees: their orders, or what keeps them from ordering. */
export function Orders() {
  const {userState} = useUsers();
  const {customer, isGuest = false, isPrivate, shouldShowPrivateToNhs, linkedAccounts = []} = userState;
  const {ordersState, fetchOrders} = useOrders();
  const {navigate} = useAppNavigation();
  const {userHasRequirement, Requirement} = usePostRegistration();
  const orders = useOrdersScreen();
  const {currentTab, filters, listPromotion, showRenominatePrompt} = orders;
  const [isFilterOpen, setIsFilterOpen] = useState(false);
  const [isOneOffOpen, setIsOneOffOpen] = useState(false);
  const [freeDelivery, setFreeDelivery] = useState<FreeDeliveryModalContext>({open: false, orderId: ''});

  if (customer?.toProvideNhsNumber) return <NhsNumberRequired />;

  const banners = <Banners offerPromotion={orders.offerPromotion} />;
  const list = {
    Header: banners,
    handleRefresh: fetchOrders,
    isUpdating: ordersState.isUpdating,
    hasFailed: ordersState.hasFailed && !ordersState.lastUpdated,
    showRegisterForNhsPrompt: isGuest || shouldShowPrivateToNhs,
    isGuest,
    isPrimaryAccount: linkedAccounts.length > 0,
  };
  const closeFreeDelivery = () => setFreeDelivery(({orderId}) => ({open: false, orderId}));

  function content(): ReactElement {
    if (userHasRequirement) {
      return (
        <>
          {banners}
          {Requirement}
        </>
      );
    }
    if (showRenominatePrompt) {
      return (
        <>
          {banners}
          <ScrollView contentContainerStyle={styles.renominate} testID="renominate-prompt">
            <NominationInfoHeader />
            <NominatePharmacy />
          </ScrollView>
        </>
      );
    }
    if (currentTab === OrderTypes.past) return <OrderList {...list} type="past" orders={orders.filteredPastOrders} />;
    const {currentOrders} = ordersState;
    return (
      <OrderList
        {...list}
        type="current"
        // Without the nomination the pharmacy can't deliver them.
        orders={
          showNominationRemoved(customer) && isPrivate
            ? currentOrders.filter(({healthcareProviderId}) => healthcareProviderId !== KnownHealthcareProviderId.NHS)
            : currentOrders
        }
        freeDeliveryPromotion={listPromotion}
        setFreeDeliveryModalContext={setFreeDelivery}
        Footer={
          <>
            {customer?.healthcareProviders?.some(({name}) => name === 'NHS') && (
              <AcutePrescriptionInfoBanner onPress={() => setIsOneOffOpen(true)} />
            )}
            <HolidayInfoBanner />
          </>
        }
      />
    );
  }

  return (
    <SafeView testID="orders-screen">
      <StatusBar barStyle="dark-content" backgroundColor={Colours.WHITE} />
      <OrdersHeader
        headerBar={
          !(userHasRequirement || showRenominatePrompt || isGuest) && (
            <OrdersHeaderBar
              currentTab={currentTab}
              showOrderFilter={orders.hasPastOrders}
              onTabPress={orders.handleTabPress}
              onFilterPress={() => setIsFilterOpen(true)}
            />
          )
        }
      />
      {content()}
      <FilterModal
        currentFilters={filters}
        isOpen={isFilterOpen}
        providers={orders.prescribers}
        handleClose={() => setIsFilterOpen(false)}
        handleFilter={chosen => {
          orders.applyFilters(chosen);
          setIsFilterOpen(false);
        }}
      />
      <AcutePrescriptionInfoModal isOpen={isOneOffOpen} handleClose={() => setIsOneOffOpen(false)} />
      {listPromotion && (
        <FreeDeliveryPromotionModal
          isOpen={freeDelivery.open}
          handleClose={closeFreeDelivery}
          handleScheduleDelivery={() => {
            closeFreeDelivery();
            navigate('Checkout', {screen: 'ReviewItems', params: {id: freeDelivery.orderId}});
          }}
          deliveriesRemaining={countRemainingUses(listPromotion)}
        />
      )}
    </SafeView>
  );
}
