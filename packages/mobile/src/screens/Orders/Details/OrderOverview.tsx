import {FeatureFlags} from '@kelvo/feature-flags';
import {
  DeliveryCategory,
  KnownHealthcareProviderId,
  type OrderCheckoutData,
  type OrderDeliveryAttempt,
  OrderState,
} from '@kelvo/model';
import type {ComponentType} from 'react';
import {type ColorValue, StyleSheet, View} from 'react-native';
import {useFeatureFlags} from '../../../api/FeatureFlagContext';
import SvgDeliveryAttempted from '../../../assets/illustrations/SvgDeliveryAttempted';
import SvgExpressDeliveryAttempted from '../../../assets/illustrations/SvgExpressDeliveryAttempted';
import SvgExpressPostalOnItsWay from '../../../assets/illustrations/SvgExpressPostalOnItsWay';
import SvgOrderCancelled from '../../../assets/illustrations/SvgOrderCancelled';
import SvgOrderDelivered from '../../../assets/illustrations/SvgOrderDelivered';
import SvgOrderPlaced from '../../../assets/illustrations/SvgOrderPlaced';
import SvgPostalOnItsWay from '../../../assets/illustrations/SvgPostalOnItsWay';
import {KelvoBanner} from '../../../components/Banner';
import {Button} from '../../../components/Button';
import {openIfPossible} from '../../../components/contactPharmacy';
import {ExpressCheckoutConfirmation} from '../../../components/ExpressCheckoutConfirmation';
import {Icon} from '../../../components/Icon';
import type {IllustrationProps} from '../../../components/Image';
import {KelvoText} from '../../../components/KelvoText';
import {MessagingBanner} from '../../../components/MessagingBanner';
import {Panel} from '../../../components/Panel';
import {SecureDeliveryCode} from '../../../components/SecureDeliveryCode';
import {t} from '../../../i18n/i18n';
import {type ShownOrderState, toShownState} from '../../../state/orders/shownState';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import type {OrderDeliveryDetails} from './deliveryDates';

type Illustration = ComponentType<IllustrationProps>;

interface Overview {
  title?: () => string;
  colour?: ColorValue;
  /** The secure delivery code counts until the order has arrived. */
  hasCode?: boolean;
  /** No delivery is to come any more. */
  isOver?: boolean;
  illustration?: Illustration;
  /** In place of the usual one, for the post and for express post. */
  postalIllustration?: Illustration;
  expressIllustration?: Illustration;
}

const placed: Overview = {
  title: () => t('order:orderDetails.overview.states.orderPlaced'),
  illustration: SvgOrderPlaced,
  hasCode: true,
};

const overviews: Record<ShownOrderState, Overview> = {
  [OrderState.Ordered]: placed,
  [OrderState.Dispensed]: placed,
  [OrderState.ToBePacked]: placed,
  [OrderState.Packed]: placed,
  [OrderState.Collected]: {
    title: () => t('order:orderDetails.overview.states.outForDelivery'),
    postalIllustration: SvgPostalOnItsWay,
    expressIllustration: SvgExpressPostalOnItsWay,
    hasCode: true,
  },
  [OrderState.Delivered]: {
    title: () => t('order:orderDetails.overview.states.delivered'),
    colour: Colours.SUCCESS_1000,
    illustration: SvgOrderDelivered,
    isOver: true,
  },
  [OrderState.DeliveryReturned]: {
    title: () => t('order:orderDetails.overview.states.deliveryFailed'),
    colour: Colours.ERROR_900,
    illustration: SvgDeliveryAttempted,
    expressIllustration: SvgExpressDeliveryAttempted,
  },
  [OrderState.CancelledVisible]: {
    title: () => t('order:orderDetails.overview.states.cancelled'),
    colour: Colours.ERROR_900,
    illustration: SvgOrderCancelled,
    isOver: true,
  },
  [OrderState.CancellationRequested]: {
    title: () => t('order:orderDetails.overview.states.cancellationRequested'),
  },
  [OrderState.Refunded]: {title: () => t('order:orderDetails.overview.states.refunded'), isOver: true},
  [OrderState.OnHold]: {title: () => t('order:orderDetails.overview.states.onHold')},
  [OrderState.OrderCombined]: {title: () => t('order:orders.states.orderCombined'), isOver: true},
  [OrderState.CancelledHidden]: {isOver: true},
  // An order that waits for the patient has an overview of its own.
  [OrderState.ReadyToOrder]: {},
  [OrderState.ReadyToRedeliver]: {},
};

export function getOrderOverviewIcon({
  isPostal,
  isExpress,
  state,
}: {
  isPostal: boolean;
  isExpress: boolean;
  state: OrderState;
}): Illustration | undefined {
  const {illustration, postalIllustration, expressIllustration} = overviews[toShownState(state)];
  return (isExpress && expressIllustration) || (isPostal && postalIllustration) || illustration;
}

const styles = StyleSheet.create({
  panel: {gap: Sizing.MD, borderTopWidth: 0},
  illustration: {alignSelf: 'center', marginVertical: Sizing.LG},
  number: {paddingBottom: Sizing.MD, borderBottomWidth: 0.5, borderBottomColor: Colours.NAVY_100},
  message: {marginTop: 0},
  block: {gap: Sizing.MD},
  divided: {paddingTop: Sizing.MD, borderTopWidth: 0.5, borderTopColor: Colours.NAVY_100},
  timeslot: {gap: Sizing.SM},
  row: {flexDirection: 'row', alignItems: 'center', gap: Sizing.SM},
  text: {flex: 1},
});

type OrderOverviewProps = {
  orderDetails: OrderCheckoutData;
  deliveryDetails?: OrderDeliveryDetails;
  autoOrderingStatus: boolean;
};

/** Where a placed order stands, at one glance. */
export function OrderOverview({orderDetails, deliveryDetails, autoOrderingStatus}: OrderOverviewProps) {
  const {state, number} = orderDetails;
  const {title, colour, hasCode, isOver} = overviews[toShownState(state)];
  const isDelivered = state === OrderState.Delivered;
  const attempt = orderDetails.deliveryAttempts?.at(-1);
  const isPostal = attempt?.type === DeliveryCategory.Postal;
  const Illustration = getOrderOverviewIcon({isPostal, isExpress: isPostal && Boolean(attempt.isExpress), state});
  const isOnTheWay = state === OrderState.Collected;
  const message = useFeatureFlags().activeFlags[FeatureFlags.Messaging];

  const contactlessCode = hasCode && attempt?.type === DeliveryCategory.Realtime && attempt.contactlessCode;
  const code = contactlessCode && <SecureDeliveryCode showInfoBanner code={contactlessCode} orderState={state} />;
  const timeslot = deliveryDetails && <Timeslot {...{orderDetails, deliveryDetails, autoOrderingStatus}} />;
  // The driver at the door asks for the code.
  const [first, second] = isOnTheWay && code ? [code, timeslot] : [timeslot, code];

  return (
    <Panel style={styles.panel} testID="order-overview">
      {Illustration && <Illustration style={styles.illustration} />}
      <KelvoText variation="header1" color={colour}>
        {(isOnTheWay && deliveryDetails?.overviewDeliveryTitle) || title?.()}
      </KelvoText>
      {state === OrderState.OnHold ? (
        <KelvoText variation="body1">{t('order:orderDetails.overview.onHold')}</KelvoText>
      ) : (
        <View style={styles.number}>
          <KelvoText variation="label" color={Colours.NAVY_400}>
            {t('order:orderDetails.overview.orderNumber', {number})}
          </KelvoText>
        </View>
      )}
      {message?.enabled === true && message.type !== 'info' && state !== OrderState.OnHold && (
        <MessagingBanner {...message} style={styles.message} />
      )}
      {isOnTheWay && attempt && <OrderTrackingLink {...attempt} />}
      {deliveryDetails?.deliveryTimeslot && (isDelivered || !isOver) && (
        <>
          {first}
          {second && <View style={styles.divided}>{second}</View>}
        </>
      )}
    </Panel>
  );
}

/** Leads to the carrier's own page where the app has no map. */
function OrderTrackingLink({type, postalTrackingUrl, trackingUrl, realtimeTracking}: OrderDeliveryAttempt) {
  const isPostal = type === DeliveryCategory.Postal;
  // Without all of these there is no map.
  const {courierLocation, fromLocation, toLocation} = realtimeTracking ?? {};
  const hasMap = courierLocation && fromLocation && toLocation;
  const url = isPostal ? postalTrackingUrl : !hasMap && trackingUrl;
  if (!url) return null;
  return (
    <View style={styles.block}>
      {!isPostal && <KelvoText variation="body1">{t('order:orderDetails.overview.noTrackingMap')}</KelvoText>}
      <Button.Primary
        title={t('order:orderDetails.overview.trackParcel')}
        onPress={() => openIfPossible(url)}
        testID="track-parcel-button"
      />
    </View>
  );
}

/** When the order comes, and what happens when nobody is at home. */
function Timeslot({
  orderDetails: {state, prescriber, isExpressCheckoutEligible, isGuest},
  deliveryDetails: {deliveryTimeslot, isRealtime},
  autoOrderingStatus,
}: Required<OrderOverviewProps>) {
  const hasAutoDelivery = useFeatureFlags().activeFlags[FeatureFlags.AutoCheckoutToggles];
  const isMissed = state === OrderState.DeliveryReturned;
  const isDelivered = state === OrderState.Delivered;
  const colour = isMissed ? Colours.ERROR_800 : Colours.TEAL_800;
  const icon = isRealtime ? 'moped' : 'truck';
  return (
    <View style={styles.block}>
      {prescriber?.id !== KnownHealthcareProviderId.DodiV21 && (
        <View style={styles.timeslot}>
          {/* What has arrived is no estimate any more. */}
          {!isDelivered && (
            <KelvoText variation="title2">
              {t(
                isMissed
                  ? 'order:orderDetails.overview.deliveryFailedTimeslot'
                  : isRealtime
                    ? 'order:orderDetails.overview.timeslot'
                    : 'order:orderDetails.overview.estimatedDelivery',
              )}
            </KelvoText>
          )}
          <View style={styles.row}>
            <Icon name={isMissed ? 'alert-circle-outline' : icon} color={colour} />
            <KelvoText variation="title1" color={colour} style={styles.text}>
              {deliveryTimeslot}
            </KelvoText>
          </View>
        </View>
      )}
      {isMissed && (
        <KelvoBanner variation="info">
          <KelvoText variation="body2">{t('order:orderDetails.overview.deliveryFailedInfo')}</KelvoText>
        </KelvoBanner>
      )}
      {hasAutoDelivery && isExpressCheckoutEligible && isGuest === false && autoOrderingStatus && (
        <View style={styles.divided}>
          <ExpressCheckoutConfirmation />
        </View>
      )}
      {!isMissed && !isDelivered && (
        <KelvoBanner variation="info">
          <KelvoText variation="title2">{t('order:orderDetails.overview.missDelivery.title')}</KelvoText>
          <KelvoText variation="body2">{t('order:orderDetails.overview.missDelivery.subtitle')}</KelvoText>
        </KelvoBanner>
      )}
    </View>
  );
}
