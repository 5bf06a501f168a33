import {DeliveryCategory, DeliveryVehicleType, OrderState, type OrderSummaryRecord} from '@kelvo/model';
import {filterPastOrders, type OrderFilters} from './orderFilters';
import {isPastOrder, shouldShowTrackingMap} from './orderRules';

const daysAgo = (days: number) => new Date(Date.now() - days * 24 * 60 * 60 * 1000).toISOString();

const order = (id: string, state: OrderState, healthcareProviderId: string, days: number): OrderSummaryRecord => ({
  id,
  state,
  healthcareProviderId,
  createdAt: daysAgo(days),
  stateLastChangedAt: daysAgo(days),
  items: [],
});
const orders = [
  order('delivered', OrderState.Delivered, 'NHS', 7.5),
  order('cancelled', OrderState.CancelledVisible, 'bupa', 20),
  order('refunded', OrderState.Refunded, 'NHS', 70),
  order('old', OrderState.Delivered, 'a-new-clinic', 400),
];

test.each<[Partial<OrderFilters>, string[]]>([
  [{}, ['delivered', 'cancelled', 'refunded', 'old']],
  [{status: 'DELIVERED'}, ['delivered', 'old']],
  [{status: 'CANCELLED'}, ['cancelled']],
  [{prescriber: 'NHS'}, ['delivered', 'refunded']],
  [{prescriber: 'a-new-clinic'}, ['old']],
  [{date: 'LAST_7_DAYS'}, ['delivered']],
  [{date: 'LAST_30_DAYS'}, ['delivered', 'cancelled']],
  [{date: 'LAST_3_MONTHS'}, ['delivered', 'cancelled', 'refunded']],
  [{date: 'LAST_6_MONTHS', status: 'DELIVERED', prescriber: 'NHS'}, ['delivered']],
  [{status: 'CANCELLED', prescriber: 'NHS'}, []],
])('%j shows the past orders %j', (filters, ids) => {
  const shown = filterPastOrders(orders, {status: 'ALL', prescriber: 'ALL', date: 'ALL_TIME', ...filters});
  expect(shown.map(({id}) => id)).toEqual(ids);
});

test('an order is past once it is delivered, cancelled or refunded', () => {
  const past = Object.values(OrderState).filter(state => isPastOrder({state}));
  expect(past).toEqual(['delivered', 'cancelled_visible', 'refunded']);
});

test('the map shows only a courier who can be followed', () => {
  const place = {latitude: 51.5, longitude: -0.1};
  const realtimeTracking = {
    courierLocation: place,
    fromLocation: place,
    toLocation: place,
    vehicleType: DeliveryVehicleType.Bike,
  };
  const courier = {type: DeliveryCategory.Realtime, realtimeTracking};
  expect(shouldShowTrackingMap(courier, OrderState.Collected)).toBe(true);
  expect(shouldShowTrackingMap(courier, OrderState.Delivered)).toBe(false);
  expect(shouldShowTrackingMap({type: DeliveryCategory.Realtime}, OrderState.Collected)).toBe(false);
  expect(shouldShowTrackingMap({...courier, type: DeliveryCategory.Postal}, OrderState.Collected)).toBe(false);
});
