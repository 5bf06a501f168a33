import {DeliveryCategory, type OrderCheckoutDeliveryOption, type TimeslotDay} from '@kelvo/model';
import type {DeliveryMethodOption} from './deliveryMethods';
import {deliveryNow} from './deliveryNow';
import {
  formatDeliveryOptionsRealtimePostalSplit,
  getDeliveryOptions,
  getDeliveryOptionsRealtimePostalSplit,
  mapPostalDeliveryMethodOptions,
} from './deliveryOptions';

// A Tuesday.
beforeEach(() => jest.useFakeTimers({now: new Date('2023-02-28T10:00:00Z')}));
afterAll(() => jest.useRealTimers());

const at = (timestamp: string) => ({timestamp});
const cost = (amount: number) => ({amount, amountText: `£${(amount / 100).toFixed(2)}`});

const byPost = (id: string, earliest: string, more: Partial<OrderCheckoutDeliveryOption> = {}) => ({
  id,
  name: `Royal Mail ${id}`,
  category: DeliveryCategory.Postal,
  isExpress: false,
  cost: cost(199),
  estimatedDeliveryDates: {earliest: at(earliest)},
  ...more,
});

const courier = (id: string, more: Partial<OrderCheckoutDeliveryOption> = {}): OrderCheckoutDeliveryOption => ({
  id,
  name: 'Courier',
  category: DeliveryCategory.Realtime,
  cost: cost(499),
  previousCost: cost(599),
  ...more,
});

const day = (deliveryOptionId: string, earliestDate: string, latestDate = ''): TimeslotDay => ({
  name: 'A day',
  deliveryOptionId,
  timeslots: [{id: 'slot', name: 'A slot', earliestDate, latestDate}],
});

const today = day('today', '2023-02-28T14:00:00Z', '2023-02-28T16:00:00Z');
const tomorrow = day('chosen', '2023-03-01T09:00:00Z', '2023-03-01T13:00:00Z');
const thursday = day('chosen', '2023-03-02T09:00:00Z');
const couriers = [courier('today', {lastBookingTimeForSameDayDispatch: at('2023-02-28T13:00:00Z')}), courier('chosen')];
const postal = [byPost('24', '2023-03-03'), byPost('48', '2023-03-02')].map(option =>
  mapPostalDeliveryMethodOptions(option),
);

test.each([
  ['2023-03-01', undefined, undefined, 'Get it by 1st March', 'Order any time today', undefined],
  ['2023-03-22', '2023-03-23', undefined, 'Get it by 22nd March', 'Order any time today', '22nd Mar - 23rd Mar'],
  ['2023-03-11', undefined, '2023-02-28T17:30:00Z', 'Get it by 11th March', 'Order by 5pm today', undefined],
  ['2023-03-31', undefined, '2023-02-28T10:00:00Z', 'Get it by 31st March', 'Order by 10am today', undefined],
  ['2023-03-12', undefined, '2023-02-28T09:59:59Z', 'Get it by 12th March', 'Order any time today', undefined],
])('post between %s and %s, ordered until %s', (earliest, latest, cutOff, arrival, subtitle, range) => {
  const dates = {
    earliest: at(earliest),
    latest: latest ? at(latest) : undefined,
    cutOff: cutOff ? at(cutOff) : undefined,
  };
  const option = byPost('24', earliest, {estimatedDeliveryDates: dates, previousCost: cost(299)});
  expect(mapPostalDeliveryMethodOptions(option, '24')).toEqual({
    id: '24',
    category: DeliveryCategory.Postal,
    isExpress: false,
    title: 'Royal Mail 24',
    subtitle,
    expectedArrivalDay: arrival,
    earliestPostalDate: new Date(`${earliest}T00:00`),
    formattedDateRange: range,
    cost: '£1.99',
    costAmount: 199,
    previousCost: '£2.99',
    selected: true,
  });
});

/** What the patient reads on a card, a star before the fastest. */
const read = ({isFastest, expectedArrivalDay, title, subtitle, formattedDateRange}: DeliveryMethodOption) =>
  [`${isFastest ? '*' : ''}${expectedArrivalDay}`, title, subtitle, formattedDateRange].filter(Boolean).join('; ');

const getToday = '*Get it today; Same day delivery; Order by 1pm today - Bookable timeslots; Today, 14:00 - 16:00';
const chooseDay = 'Preferred day delivery; Order any time today - Bookable timeslots';
const getTomorrow = `Get it from tomorrow; ${chooseDay}; Tomorrow, 09:00 - 13:00`;

test.each([
  ['today and tomorrow', today, [tomorrow, thursday], 'From today', [getToday, getTomorrow]],
  ['today and in two days', today, [thursday], 'From today', [getToday, `Get it from Thursday; ${chooseDay}`]],
  ['from tomorrow', undefined, [tomorrow], 'From tomorrow', [`*${getTomorrow}`]],
  ['in two days', undefined, [thursday], 'From Thursday', [`*Get it from Thursday; ${chooseDay}`]],
  [
    'today by an option that is not offered',
    {...today, deliveryOptionId: '?'},
    [tomorrow],
    'From today',
    [getTomorrow],
  ],
  ['today without times', day('today', ''), [tomorrow], 'Fastest delivery', []],
])('a courier who comes %s', (_case, sameDay, preferredDays, name, cards) => {
  const split = formatDeliveryOptionsRealtimePostalSplit({
    sameDayOrderCheckoutDeliveryDay: sameDay,
    preferredDayOrderCheckoutDeliveryDays: preferredDays,
    postalOptions: postal,
    preSelectedDeliveryOption: 'chosen',
    allDeliveryOptions: couriers,
  });
  expect(split?.fastestDeliveryMethodName).toBe(name);
  expect(split?.fastestDeliveryOptions.map(read)).toEqual(cards);
  expect(split?.fastestDeliveryOptions.every(({id, selected}) => selected === (id === 'chosen'))).toBe(true);
  expect(split?.flexibleDeliveryMethodName).toBe(cards.length ? 'From 2nd March' : 'Flexible delivery');
  expect(split?.flexibleDeliveryOptions.map(({id}) => id)).toEqual(['24', '48']);
});

test('without days to choose from there is only the post; without a last booking time one can order at any', () => {
  const options = {postalOptions: [], allDeliveryOptions: [courier('today')], sameDayOrderCheckoutDeliveryDay: today};
  expect(formatDeliveryOptionsRealtimePostalSplit(options)).toBeUndefined();
  expect(
    formatDeliveryOptionsRealtimePostalSplit({...options, preferredDayOrderCheckoutDeliveryDays: []}),
  ).toBeUndefined();
  const split = formatDeliveryOptionsRealtimePostalSplit({
    ...options,
    preferredDayOrderCheckoutDeliveryDays: [tomorrow],
  });
  expect(split?.fastestDeliveryOptions[0].subtitle).toBe('Order any time today - Bookable timeslots');
  expect(split?.flexibleDeliveryMethodName).toBe('Flexible delivery');
});

const tracked = (card: string) => card.replace('Bookable timeslots', 'Live tracked');
const thursdayTimes = `Get it from Thursday; ${chooseDay}; Thursday, 09:00`;

test.each([
  [[today, tomorrow], 'Today', [getToday], 'From tomorrow', getTomorrow, 'From today', [getToday, getTomorrow]],
  [[today, thursday], 'Today', [getToday], 'From Thursday', thursdayTimes, 'From today', [getToday, thursdayTimes]],
  [
    [tomorrow, thursday],
    'From tomorrow',
    [`*${getTomorrow}`],
    'From Thursday',
    `Get it from Thursday; ${chooseDay}`,
    'From tomorrow',
    [`*${getTomorrow}`],
  ],
])('older groupings of %#', (deliveryDays, soonName, soon, laterName, later, courierName, byCourier) => {
  const options = [courier('today', {deliveryDays, lastBookingTimeForSameDayDispatch: at('2023-02-28T13:00:00Z')})];
  const days = getDeliveryOptions(options, postal, 'today');
  expect([days?.fastestDeliveryMethodName, days?.flexibleDeliveryMethodName]).toEqual([soonName, laterName]);
  expect(days?.fastestDeliveryOptions.map(read)).toEqual(soon.map(tracked));
  expect(days?.flexibleDeliveryOptions.map(read)).toEqual([tracked(later), ...postal.map(read)]);
  const ways = getDeliveryOptionsRealtimePostalSplit(options, postal, 'today');
  expect([ways?.fastestDeliveryMethodName, ways?.flexibleDeliveryMethodName]).toEqual([courierName, 'From 2nd March']);
  expect(ways?.fastestDeliveryOptions.map(read)).toEqual(byCourier);
  expect(ways?.fastestDeliveryOptions.map(({selected}) => selected)).toEqual(byCourier.map((_, index) => !index));
});

test('a delivery that the pharmacy has changed shows in place of the chosen one', () => {
  const deliveryOptions = [byPost('48', '2023-03-02'), courier('today')];
  const shown = (selectedDeliveryOptionId?: string) =>
    deliveryNow({deliveryOptions, selectedDeliveryOptionId}, postal[1])?.title;
  expect([undefined, '48', 'today'].map(shown)).toEqual(['Royal Mail 48', 'Royal Mail 48', 'Courier']);
  expect(deliveryNow({deliveryOptions, selectedDeliveryOptionId: 'today'})?.title).toBe('Courier');
});
