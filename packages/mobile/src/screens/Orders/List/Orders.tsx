import {countRemainingUses, KnownHealthcareProviderId} from '@kelvo/model';
import {type ReactElement, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {AcutePrescriptionInfoBanner} from '../../../components/AcutePrescriptionInfoBanner';
import {AcutePrescriptionInfoModal} from '../../../components/AcutePrescriptionInfoModal';
import {FreeDeliveryPromotionModal} from '../../../components/FreeDeliveryPromotionModal';
import {HolidayInfoBanner} from '../../../components/HolidayInfoBanner';
import {NominatePharmacy} from '../../../components/NominatePharmacy';
import {NominationInfoHeader} from '../../../components/NominationInfoHeader';
import {SafeView} from '../../../components/SafeView';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {showNominationRemoved} from '../../../state/nomination/nominationBanners';
import {useOrders} from '../../../state/orders/OrdersContext';
import {OrderTypes} from '../../../state/orders/orderFilters';
import {useUsers} from '../../../state/user/UserContext';
import {Sizing} from '../../../theme/sizing';
import {usePostRegistration} from '../../PostRegistration/usePostRegistration';
import {FilterModal} from './FilterModal';
import {NhsNumberRequired} from './NhsNumberRequired';
import {type FreeDeliveryModalContext, OrderList} from './OrderList';
import {OrdersBanners} from './OrdersBanners';
import {OrdersHeader, OrdersHeaderBar} from './OrdersHeader';
import {useOrdersScreen} from './useOrdersScreen';

const styles = StyleSheet.create({
  tab: {flex: 1},
  left: {display: 'none'},
  renominate: {padding: Sizing.MD, gap: Sizing.MD},
});

/** Drawn once the patient has been there. From then on it keeps its place in the list. */
function KeptTab({isShown, children}: {isShown: boolean; children: ReactElement}) {
  const [wasShown, setWasShown] = useState(isShown);
  if (isShown && !wasShown) setWasShown(true);
  return wasShown && <View style={[styles.tab, !isShown && styles.left]}>{children}</View>;
}

/** The first thing that a signed-in patient sees: their orders, or what keeps them from ordering. */
export function Orders() {
  const {userState} = useUsers();
  const {customer, isGuest = false, isPrivate, shouldShowPrivateToNhs, linkedAccounts = []} = userState;
  const {ordersState, reloadOrders} = useOrders();
  const {navigate} = useAppNavigation();
  const {userHasRequirement, Requirement} = usePostRegistration();
  const orders = useOrdersScreen();
  const {currentTab, filters, listPromotion, showRenominatePrompt} = orders;
  const [isFilterOpen, setIsFilterOpen] = useState(false);
  const [isOneOffOpen, setIsOneOffOpen] = useState(false);
  const [freeDelivery, setFreeDelivery] = useState<FreeDeliveryModalContext>({open: false, orderId: ''});

  if (customer?.toProvideNhsNumber) return <NhsNumberRequired />;

  const banners = <OrdersBanners offerPromotion={orders.offerPromotion} />;
  const {isUpdating, hasFailed, lastUpdated} = ordersState;
  const list = {
    handleRefresh: reloadOrders,
    hasFailed: hasFailed && !lastUpdated,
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
        <ScrollView testID="renominate-prompt">
          {banners}
          <View style={styles.renominate}>
            <NominationInfoHeader />
            <NominatePharmacy />
          </View>
        </ScrollView>
      );
    }
    const {currentOrders} = ordersState;
    const isPast = currentTab === OrderTypes.past;
    const shown = {
      Header: banners,
      // The first load is about to begin.
      isUpdating: isUpdating || !(hasFailed || lastUpdated),
    };
    return (
      <>
        <KeptTab isShown={!isPast}>
          <OrderList
            {...list}
            {...(!isPast && shown)}
            type="current"
            // Without the nomination the pharmacy can't deliver them.
            orders={
              showNominationRemoved(customer) && isPrivate
                ? currentOrders.filter(
                    ({healthcareProviderId}) => healthcareProviderId !== KnownHealthcareProviderId.NHS,
                  )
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
        </KeptTab>
        <KeptTab isShown={isPast}>
          <OrderList {...list} {...(isPast && shown)} type="past" orders={orders.filteredPastOrders} />
        </KeptTab>
      </>
    );
  }

  return (
    <SafeView testID="orders-screen">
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
