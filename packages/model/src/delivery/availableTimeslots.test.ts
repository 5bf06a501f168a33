import type {DateTime} from 'luxon';
import {
  getAvailableTimeslotsPerDay,
  getAvailableTimeslotsPerDayForDeliveryOptions,
  validateTimeslot,
} from './availableTimeslots';
import {DeliveryCategory} from './deliveryCategory';
import type {DeliveryOptionRecord} from './deliveryOption';
import {
  mockDidozerDeliveryOption,
  mockDidozerDeliveryOptionPackfleet,
  mockNhsDeliveryOption,
} from './deliveryOptionFixtures';
import {getDeliveryOptions} from './deliveryOptionLookup';
import {DeliveryProvider} from './deliveryProvider';

const easter = ['2024-03-29', '2024-04-01'];
const isAHoliday = (day: DateTime) => easter.includes(day.toFormat('yyyy-MM-dd'));

// Both every day: Gophr today until 18:00; Packfleet from tomorrow, or after 17:30 from the day after it.
const gophr = mockDidozerDeliveryOption;
const packfleet = mockDidozerDeliveryOptionPackfleet;
const ownDrivers = {...gophr, provider: DeliveryProvider.Kelvo};
const {deliveryConfiguration} = packfleet;
const {monday} = deliveryConfiguration;
const packfleetToday: DeliveryOptionRecord = {
  ...packfleet,
  deliveryConfiguration: {
    ...deliveryConfiguration,
    tuesday: {
      ...monday,
      realtimeDeliveryConfiguration: monday.realtimeDeliveryConfiguration && {
        ...monday.realtimeDeliveryConfiguration,
        isSameDayDeliveryDisabled: false,
      },
    },
  },
};

afterEach(() => jest.useRealTimers());

async function offer(now: string, options: DeliveryOptionRecord[], isSamedayDeliveriesAllowedAtWeekend = false) {
  jest.useFakeTimers({now: new Date(now)});
  return getAvailableTimeslotsPerDayForDeliveryOptions({
    deliveryOptions: options.map(deliveryOption => ({deliveryOption, availability: {isAvailable: true}})),
    date: new Date(),
    isAHoliday,
    isSamedayDeliveriesAllowedAtWeekend,
  });
}

// 5 March 2024 is a Tuesday.
test.each<[string, Parameters<typeof offer>, Record<string, string[]>]>([
  [
    'on a morning',
    ['2024-03-05T09:00Z', [gophr, packfleet]],
    {Gophr: ['Today'], Packfleet: ['Tomorrow', 'Thursday, 7th March', 'Friday, 8th March', 'Monday, 11th March']},
  ],
  [
    'after Packfleet’s cut-off',
    ['2024-03-05T17:31Z', [packfleet, gophr]],
    {Gophr: ['Today', 'Tomorrow'], Packfleet: ['Thursday, 7th March', 'Friday, 8th March', 'Monday, 11th March']},
  ],
  [
    'after Packfleet’s cut-off for the same day',
    ['2024-03-05T17:31Z', [gophr, packfleetToday]],
    {Gophr: ['Today'], Packfleet: ['Tomorrow', 'Thursday, 7th March', 'Friday, 8th March']},
  ],
  [
    'after both cut-offs',
    ['2024-03-05T18:00Z', [gophr, packfleet]],
    {
      Gophr: ['Tomorrow'],
      Packfleet: ['Thursday, 7th March', 'Friday, 8th March', 'Monday, 11th March', 'Tuesday, 12th March'],
    },
  ],
  [
    'before a weekend',
    ['2024-03-08T09:00Z', [gophr, packfleet]],
    {
      Gophr: ['Today', 'Monday, 11th March'],
      Packfleet: ['Monday, 11th March', 'Tuesday, 12th March', 'Wednesday, 13th March', 'Thursday, 14th March'],
    },
  ],
  [
    'before a weekend with deliveries',
    ['2024-03-08T09:00Z', [gophr, packfleet], true],
    {Gophr: ['Today'], Packfleet: ['Tomorrow', 'Sunday, 10th March', 'Monday, 11th March', 'Tuesday, 12th March']},
  ],
  [
    'before Easter',
    ['2024-03-28T09:00Z', [gophr, packfleet]],
    {
      Gophr: ['Today', 'Tuesday, 2nd April'],
      Packfleet: ['Tuesday, 2nd April', 'Wednesday, 3rd April', 'Thursday, 4th April', 'Friday, 5th April'],
    },
  ],
  [
    'with Packfleet beside another than Gophr',
    ['2024-03-05T17:31Z', [ownDrivers, packfleet]],
    {Packfleet: ['Thursday, 7th March', 'Friday, 8th March', 'Monday, 11th March']},
  ],
  [
    'with two others: the first',
    ['2024-03-05T09:00Z', [ownDrivers, gophr]],
    {Kelvo: ['Today', 'Tomorrow', 'Thursday, 7th March', 'Friday, 8th March', 'Monday, 11th March']},
  ],
  [
    'with three: the first',
    ['2024-03-05T18:00Z', [gophr, packfleet, ownDrivers]],
    {Gophr: ['Tomorrow', 'Thursday, 7th March', 'Friday, 8th March', 'Monday, 11th March', 'Tuesday, 12th March']},
  ],
  ['by post alone', ['2024-03-05T09:00Z', [{...gophr, category: DeliveryCategory.Postal}]], {}],
])('the days of the couriers %s', async (_when, situation, expected) => {
  const days = Object.entries(await offer(...situation));
  expect(Object.fromEntries(days.map(([courier, offered]) => [courier, offered.map(({name}) => name)]))).toEqual(
    expected,
  );
});

test('a slot is offered with its times', async () => {
  const {Gophr: days} = await offer('2023-06-20T09:00Z', [gophr]);
  expect(days?.[1]).toMatchObject({name: 'Tomorrow', deliveryOptionId: gophr.id});
  expect(days?.[1].timeslots[0]).toEqual({
    id: '2023-06-21T09:00:00+01:00#PT4H',
    name: '09:00 – 13:00',
    earliestDate: '2023-06-21T08:00:00.000Z',
    latestDate: '2023-06-21T12:00:00.000Z',
  });
});

test('a courier who can’t take the order is not offered', async () => {
  const context = {date: new Date(), isAHoliday, isSamedayDeliveriesAllowedAtWeekend: false};
  const deliveryOptions = [{deliveryOption: gophr, availability: {isAvailable: false}}];
  await expect(getAvailableTimeslotsPerDayForDeliveryOptions({...context, deliveryOptions})).resolves.toEqual({});
  await expect(getAvailableTimeslotsPerDayForDeliveryOptions(context)).resolves.toEqual({});
});

describe('the slots for an address', () => {
  const address = {line1: '1 The Mall', postTown: 'LONDON', postcode: 'SW1A 1AA'};
  const find = (options: DeliveryOptionRecord[], reached: string[], lookup = {}) =>
    getAvailableTimeslotsPerDay(
      {address, ...lookup},
      getDeliveryOptions,
      async (_address, radius) => ({isServiceable: reached.includes(radius)}),
      {id: 'London'},
      isAHoliday,
      async id => (id === 'Nobody' ? undefined : {id}),
      async ({healthcareProviderId}) => options.filter(option => option.healthcareProviderId === healthcareProviderId),
      new Date('2024-03-05T09:00Z'),
      false,
    );

  test('are those of the NHS’s courier, also for today', async () => {
    const option = {...mockNhsDeliveryOption, deliveryRadius: null as never};
    const days = await find([option], ['Standard'], {healthcareProviderId: null});
    expect(Object.keys(days ?? {})).toEqual(['2024-03-05', '2024-03-06', '2024-03-07', '2024-03-08', '2024-03-11']);
  });

  test('are none beyond the reach of Gophr', async () => {
    await expect(find([gophr], ['Standard'], {healthcareProviderId: 'Didozer'})).resolves.toBeUndefined();
    await expect(find([packfleet], ['Extended'], {healthcareProviderId: 'Didozer'})).resolves.toBeUndefined();
  });

  test.each([
    ['Nobody', 'Healthcare provider with ID Nobody does not exist.'],
    ['Didozer', "Delivery options for Healthcare Provider 'Didozer' do not exist."],
  ])('fail for %s', async (healthcareProviderId, message) => {
    await expect(find([], [], {healthcareProviderId})).rejects.toThrow(message);
  });
});

// Booked 25 minutes ahead, and for the same day until 15:00; collected from 17:00 at the latest and until 17:30.
test.each([
  ['2024-03-05T10:30:00Z#PT4H', '2024-03-05T10:10Z', undefined],
  ['2024-03-05T10:30:00Z#PT4H', '2024-03-05T10:05Z', {earliest: '2024-03-05T10:30:00Z', deadline: undefined}],
  [
    '2024-03-05T17:00:00Z#PT4H',
    '2024-03-05T15:00Z',
    {earliest: '2024-03-05T17:00:00Z', deadline: '2024-03-05T17:30:00Z'},
  ],
  ['2024-03-05T17:00:00Z#PT4H', '2024-03-05T15:01Z', undefined],
  ['2024-03-06T10:00:00Z#PT4H', '2024-03-05T15:01Z', {earliest: '2024-03-06T10:00:00Z', deadline: undefined}],
  // In London it is the 21st already, and before the cut-off.
  [
    '2023-06-21T18:00:00+01:00#PT4H',
    '2023-06-20T23:30Z',
    {earliest: '2023-06-21T17:00:00+01:00', deadline: '2023-06-21T17:30:00+01:00'},
  ],
])('%s, booked at %s, is collected %j', (id, now, expected) => {
  jest.useFakeTimers({now: new Date(now)});
  const slot = validateTimeslot(id, 'Tuesday', mockNhsDeliveryOption.deliveryConfiguration.tuesday);
  expect(slot && {earliest: slot.earliestPickupTime, deadline: slot.pickupDeadlineInLocalTimezone}).toEqual(expected);
});

test('no slot can be booked on a day without a courier', () => {
  const {saturday} = mockNhsDeliveryOption.deliveryConfiguration;
  expect(validateTimeslot('2124-03-04T10:00:00Z#PT4H', 'Saturday', saturday)).toBeUndefined();
});
