import {FeatureFlags} from '@kelvo/feature-flags';
import {DeliveryCategory, type OrderSummaryRecord} from '@kelvo/model';
import type {ComponentType} from 'react';
import {useFeatureFlags} from '../../../api/FeatureFlagContext';
import {KelvoBanner} from '../../../components/Banner';
import {Button} from '../../../components/Button';
import {FreeDeliveryBanner} from '../../../components/FreeDeliveryBanner';
import {KelvoText} from '../../../components/KelvoText';
import type {OrderCardModel} from '../../../components/OrderCard';
import {t} from '../../../i18n/i18n';
import type {order as texts} from '../../../i18n/order';
import {
  formatOrderToFullDate,
  formatPostalEstimatedDeliveryDate,
  formatRealTimeDeliveryDate,
  getDeliveryTime,
  isDeliveringToday,
} from '../../../state/dates/deliveryDates';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {type ShownOrderState, toShownState} from '../../../state/orders/shownState';
import type {MissedDeliveryState} from './DeliveryStatusCard';

/** An order of the list with what its card can do besides opening it. */
export interface ListedOrder extends OrderCardModel {
  id: string;
  /** 0 where none can be used. */
  freeDeliveriesRemaining: number;
  explainFreeDeliveries: () => void;
}

type Texts = (typeof texts)['orders'];

interface CardLook {
  title: Exclude<keyof Texts['states'], 'arrivingToday'>;
  /** When it will arrive stands in a block of its own; any other date in the sentence of `subtitle`. */
  date?: 'delivery' | 'stateLastChangedAt' | 'createdAt';
  subtitle?: keyof Texts['card']['subtitle'];
  Button?: ComponentType<{order: ListedOrder}>;
  Banner?: ComponentType<{order: ListedOrder}>;
}

function useOpenOrder() {
  const {navigate} = useAppNavigation();
  return (id: string) => navigate('Order', {screen: 'Details', params: {id}});
}

function ViewDetails({order}: {order: ListedOrder}) {
  const open = useOpenOrder();
  return <Button.Secondary title={t('order:orders.card.viewDetails')} onPress={() => open(order.id)} />;
}

function TrackOrder({order}: {order: ListedOrder}) {
  const open = useOpenOrder();
  return <Button.Primary title={t('order:orders.card.trackOrderTitle')} onPress={() => open(order.id)} />;
}

function ScheduleDelivery({order: {id}}: {order: ListedOrder}) {
  const {activeFlags} = useFeatureFlags();
  const {navigate} = useAppNavigation();
  const schedule = () =>
    // The details of an order that is ready are the newer checkout.
    activeFlags[FeatureFlags.CheckoutV3]
      ? navigate('Order', {screen: 'Details', params: {id}})
      : navigate('Checkout', {screen: 'ReviewItems', params: {id}});
  return <Button.Primary title={t('order:orders.card.scheduleDeliveryTitle')} onPress={schedule} />;
}

const FreeDeliveries = ({order}: {order: ListedOrder}) =>
  order.freeDeliveriesRemaining > 0 && (
    <FreeDeliveryBanner deliveriesRemaining={order.freeDeliveriesRemaining} onPress={order.explainFreeDeliveries} />
  );

const UnderReview = () => (
  <KelvoBanner hideLogo variation="caution">
    <KelvoText variation="body2">{t('order:orders.card.onholdBannerText')}</KelvoText>
  </KelvoBanner>
);

const orderPlaced: CardLook = {title: 'ordered', date: 'delivery'};

/** Those that a courier missed or brings again have a card of their own. */
const looks: Record<Exclude<ShownOrderState, MissedDeliveryState>, CardLook> = {
  on_hold: {title: 'onHold', Banner: UnderReview, Button: ViewDetails},
  ready_to_order: {
    title: 'readyToOrder',
    date: 'createdAt',
    subtitle: 'ready_to_order',
    Banner: FreeDeliveries,
    Button: ScheduleDelivery,
  },
  ordered: orderPlaced,
  dispensed: orderPlaced,
  to_be_packed: orderPlaced,
  packed: orderPlaced,
  collected: {title: 'outForDelivery', date: 'delivery', Button: TrackOrder},
  delivered: {title: 'delivered', date: 'stateLastChangedAt', subtitle: 'delivered', Button: ViewDetails},
  cancellation_requested: {
    title: 'cancellationRequested',
    date: 'stateLastChangedAt',
    subtitle: 'cancellation_requested',
  },
  cancelled_visible: {title: 'cancelled', date: 'stateLastChangedAt', subtitle: 'cancelled_visible'},
  // The lists leave it out.
  cancelled_hidden: {title: 'cancelled'},
  refunded: {title: 'refunded'},
  order_combined: {title: 'orderCombined'},
};

const courierArrives = ({deliveryCategory, parsedTimeslot}: OrderSummaryRecord) =>
  deliveryCategory === DeliveryCategory.Realtime ? parsedTimeslot?.end : undefined;

function deliveryDate(order: OrderSummaryRecord): string | undefined {
  const end = courierArrives(order);
  if (end) return formatRealTimeDeliveryDate(end);
  const {earliest, latest} = order.estimatedDeliveryDates ?? {};
  return order.deliveryCategory === DeliveryCategory.Postal && earliest && latest
    ? formatPostalEstimatedDeliveryDate(earliest.timestamp, latest.timestamp)
    : undefined;
}

const day = (date: string | null | undefined) => (date ? formatOrderToFullDate(date) : undefined);

/** What the card of an order says, in the words and with the buttons of its state. */
export function describeOrder(order: OrderSummaryRecord) {
  const state = toShownState(order.state) as keyof typeof looks;
  const look = looks[state];
  const showDeliveryTimes = look.date === 'delivery';
  const arrival = showDeliveryTimes ? courierArrives(order) : undefined;
  const date = look.date === 'delivery' ? deliveryDate(order) : day(look.date && order[look.date]);
  return {
    card: {
      state,
      status:
        arrival && isDeliveringToday(arrival)
          ? t('order:orders.states.arrivingToday', {time: getDeliveryTime(arrival)})
          : t(`order:orders.states.${look.title}`),
      numberOfItems: t('order:orders.card.numberOfItems', {count: order.items.length}),
      date,
      customerGivenNames: order.customerGivenNames ?? '',
      customerFamilyNames: order.customerFamilyNames ?? '',
      healthcareProviderId: order.healthcareProviderId,
      contactlessDeliveryCode: order.realtimeContactlessCode ?? undefined,
    },
    subtitle: look.subtitle && date && t(`order:orders.card.subtitle.${look.subtitle}`, {date}),
    showDeliveryTimes,
    Button: look.Button,
    Banner: look.Banner,
  };
}
