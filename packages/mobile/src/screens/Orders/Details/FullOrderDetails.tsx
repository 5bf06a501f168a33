import {FeatureFlags} from '@kelvo/feature-flags';
import {
  type CustomerPromotion,
  countRemainingUses,
  isInvoicingEnabledForPrescriber,
  type OrderCheckoutData,
  type OrderCheckoutMeta,
  OrderState,
  PromotionDiscountType,
} from '@kelvo/model';
import {ScrollView, StyleSheet} from 'react-native';
import {useFeatureFlags} from '../../../api/FeatureFlagContext';
import {FreeDeliveryOfferBanner} from '../../../components/FreeDeliveryOfferBanner';
import {HolidayInfoBanner} from '../../../components/HolidayInfoBanner';
import {OrderItems} from '../../../components/OrderItems';
import {OrderPatient} from '../../../components/OrderPatient';
import {SafeView} from '../../../components/SafeView';
import {shouldShowTrackingMap} from '../../../state/orders/orderRules';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {DeliveryAddress} from './DeliveryAddress';
import {DeliveryDetailsPanel} from './DeliveryDetailsPanel';
import {DeliveryInfo} from './DeliveryInfo';
import type {OrderDeliveryDetails} from './deliveryDates';
import {OrderDetailsHeader} from './OrderDetailsHeader';
import {OrderOverview} from './OrderOverview';
import {PaymentDetails} from './PaymentDetails';
import {TrackOrderMap} from './TrackOrderMap';

type FullOrderDetailsProps = {
  orderDetails: OrderCheckoutData;
  orderCheckoutMeta?: OrderCheckoutMeta;
  deliveryDetails?: OrderDeliveryDetails;
  autoOrderingStatus: boolean;
  handleBackPress: () => void;
  freeDeliveryPromotion?: CustomerPromotion;
};

const styles = StyleSheet.create({
  page: {backgroundColor: Colours.BACKGROUND.LIGHT_BLUE},
  body: {gap: Sizing.MD, paddingBottom: Sizing.MD},
});

/** An order that has been placed. */
export function FullOrderDetails({
  orderDetails,
  orderCheckoutMeta,
  deliveryDetails,
  autoOrderingStatus,
  handleBackPress,
  freeDeliveryPromotion,
}: FullOrderDetailsProps) {
  const {activeFlags} = useFeatureFlags();
  const {state, items, prescriber} = orderDetails;
  const deliveryAttempts = orderDetails.deliveryAttempts ?? [];
  const isOnHold = state === OrderState.OnHold;
  const attempt = deliveryAttempts.at(-1);
  const info = attempt?.info ?? [];
  const usedPromotion =
    attempt?.promotionType === PromotionDiscountType.FreeNhsPaidDelivery ? freeDeliveryPromotion : undefined;

  return (
    <SafeView testID="full-order-details">
      <OrderDetailsHeader status={state} onBack={handleBackPress} />
      {attempt?.realtimeTracking && shouldShowTrackingMap(attempt, state) && (
        <TrackOrderMap {...attempt.realtimeTracking} courierVehicleType={attempt.realtimeTracking.vehicleType} />
      )}
      <ScrollView
        tabIndex={0}
        showsVerticalScrollIndicator={false}
        style={styles.page}
        contentContainerStyle={styles.body}
      >
        <OrderOverview
          orderDetails={orderDetails}
          deliveryDetails={deliveryDetails}
          autoOrderingStatus={autoOrderingStatus}
        />
        <OrderPatient name={orderCheckoutMeta?.customer?.fullName} />
        {attempt && (
          <DeliveryAddress deliveryAttempt={attempt}>
            <HolidayInfoBanner />
          </DeliveryAddress>
        )}
        {activeFlags[FeatureFlags.RedeliveryCharging] && deliveryAttempts.length > 1 && (
          <DeliveryDetailsPanel deliveryAttempts={deliveryAttempts} />
        )}
        {items && <OrderItems items={items} orderIsOnHold={isOnHold} />}
        {!isOnHold && (
          <PaymentDetails
            orderCheckoutData={orderDetails}
            isInvoicingEnabled={isInvoicingEnabledForPrescriber(
              activeFlags[FeatureFlags.PatientOrderInvoicing],
              prescriber?.id,
            )}
          />
        )}
        {(info.length > 0 || usedPromotion) && (
          <DeliveryInfo info={info}>
            {usedPromotion && (
              <FreeDeliveryOfferBanner variation="on-us" deliveriesRemaining={countRemainingUses(usedPromotion)} />
            )}
          </DeliveryInfo>
        )}
      </ScrollView>
    </SafeView>
  );
}
