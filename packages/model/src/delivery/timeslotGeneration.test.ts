import type {DateTime} from 'luxon';
import {type DaysOfTheWeek, type DeliveryConfigurationPerDay, validDaysOfTheWeek} from './deliveryConfiguration';
import {mockNhsDeliveryOption} from './deliveryOptionFixtures';
import {toLondonTime} from './londonTime';
import {
  type DeliveryWindow,
  deliveryConfigurationPerDayToDurations,
  type GeneratedTimeslots,
  generateTimeslots,
} from './timeslotGeneration';

const {monday} = mockNhsDeliveryOption.deliveryConfiguration;

/** Slots from 10:00 to 17:00 on those days, booked by 15:00 to arrive the same day. */
function openOn(days: readonly DaysOfTheWeek[], isSameDayDeliveryDisabled = false): DeliveryConfigurationPerDay {
  const {realtimeDeliveryConfiguration: courier, ...closed} = monday;
  const open = {...closed, realtimeDeliveryConfiguration: courier && {...courier, isSameDayDeliveryDisabled}};
  const on = (day: DaysOfTheWeek) => (days.includes(day) ? open : closed);
  return {
    monday: on('Monday'),
    tuesday: on('Tuesday'),
    wednesday: on('Wednesday'),
    thursday: on('Thursday'),
    friday: on('Friday'),
    saturday: on('Saturday'),
    sunday: on('Sunday'),
  };
}

const weekdays = validDaysOfTheWeek.slice(0, 5);
const tillSaturday = validDaysOfTheWeek.slice(0, 6);
const bankHolidays = ['2024-03-29', '2024-04-01'];
const isAHoliday = async (day: DateTime) => bankHolidays.includes(day.toFormat('yyyy-MM-dd'));

/** "2024-03-05 10:00-17:00": the day with the start of its first and of its last slot. */
const listDays = (timeslots: GeneratedTimeslots) =>
  Object.entries(timeslots).map(([day, slots]) => {
    const [first, last] = [slots[0], slots[slots.length - 1]].map(slot => slot.startInLocalTimezone.slice(11, 16));
    return `${day} ${first}-${last}`;
  });

const generate = (
  now: string,
  deliveryConfiguration: DeliveryConfigurationPerDay,
  {change, ...options}: Partial<Parameters<typeof generateTimeslots>[0]> & {change?: Partial<DeliveryWindow>} = {},
) =>
  generateTimeslots({
    deliveryWindows: deliveryConfigurationPerDayToDurations(deliveryConfiguration).map(window => ({
      ...window,
      ...change,
    })),
    deliveryConfiguration,
    date: new Date(now),
    isAHoliday,
    daysToGenerate: 3,
    ...options,
  });

// 5 March 2024 is a Tuesday.
test.each<[string, Parameters<typeof generate>, string[]]>([
  [
    'before the first slot',
    ['2024-03-05T08:00Z', openOn(weekdays)],
    ['2024-03-05 10:00-17:00', '2024-03-06 10:00-17:00', '2024-03-07 10:00-17:00'],
  ],
  [
    'half an hour ahead, on the next quarter',
    ['2024-03-05T11:20Z', openOn(weekdays), {daysToGenerate: 1}],
    ['2024-03-05 12:00-17:00'],
  ],
  [
    'just before the cut-off',
    ['2024-03-05T14:59:59Z', openOn(weekdays), {daysToGenerate: 1}],
    ['2024-03-05 15:30-17:00'],
  ],
  ['at the cut-off', ['2024-03-05T15:00Z', openOn(weekdays), {daysToGenerate: 1}], ['2024-03-06 10:00-17:00']],
  [
    'without same-day deliveries, at the cut-off',
    ['2024-03-05T15:00Z', openOn(weekdays, true), {daysToGenerate: 1}],
    ['2024-03-06 10:00-17:00'],
  ],
  [
    'without same-day deliveries, after the cut-off',
    ['2024-03-05T15:00:01Z', openOn(weekdays, true)],
    ['2024-03-07 10:00-17:00', '2024-03-08 10:00-17:00', '2024-03-11 10:00-17:00'],
  ],
  [
    'over a weekend',
    ['2024-03-08T16:00Z', openOn(tillSaturday)],
    ['2024-03-11 10:00-17:00', '2024-03-12 10:00-17:00', '2024-03-13 10:00-17:00'],
  ],
  [
    'over a weekend with deliveries',
    ['2024-03-08T16:00Z', openOn(tillSaturday), {isSamedayDeliveriesAllowedAtWeekend: true}],
    ['2024-03-09 10:00-17:00', '2024-03-11 10:00-17:00', '2024-03-12 10:00-17:00'],
  ],
  [
    'over Easter',
    ['2024-03-28T16:00Z', openOn(weekdays)],
    ['2024-04-02 10:00-17:00', '2024-04-03 10:00-17:00', '2024-04-04 10:00-17:00'],
  ],
  [
    'over the Christmas of 2022',
    ['2022-12-23T16:00Z', openOn(validDaysOfTheWeek), {isSamedayDeliveriesAllowedAtWeekend: true}],
    ['2022-12-24 10:00-12:00', '2022-12-28 10:00-17:00', '2022-12-29 10:00-17:00'],
  ],
  [
    'over the Christmas of 2020, booked until the 23rd',
    ['2020-12-22T16:00Z', openOn(weekdays), {lastBookingDateForChristmas: new Date('2020-12-23')}],
    ['2020-12-23 10:00-17:00', '2020-12-25 10:00-17:00', '2020-12-28 10:00-17:00'],
  ],
  [
    'half past midnight in London, the day before in UTC',
    ['2023-06-20T23:30Z', openOn(weekdays), {daysToGenerate: 1}],
    ['2023-06-21 10:00-17:00'],
  ],
  [
    'when the clocks go forward: ten hours after midnight',
    ['2024-03-30T16:00Z', openOn(validDaysOfTheWeek), {isSamedayDeliveriesAllowedAtWeekend: true, daysToGenerate: 1}],
    ['2024-03-31 11:00-18:00'],
  ],
  [
    'when the clocks go back: ten hours after midnight',
    ['2024-10-26T16:00Z', openOn(validDaysOfTheWeek), {isSamedayDeliveriesAllowedAtWeekend: true, daysToGenerate: 1}],
    ['2024-10-27 09:00-16:00'],
  ],
  [
    'six weeks ahead and no further, clocks changing at that very time of day',
    ['2024-03-04T01:30Z', openOn(['Monday']), {daysToGenerate: 10, isAHoliday: () => false}],
    ['03-04', '03-11', '03-18', '03-25', '04-01', '04-08', '04-15'].map(day => `2024-${day} 10:00-17:00`),
  ],
  [
    'without a cut-off today, or a last date before Christmas',
    [
      '2024-03-05T08:00Z',
      {...openOn(weekdays), tuesday: {...openOn(weekdays).tuesday, lastBookingTimeForSameDayDispatch: null as never}},
      {daysToGenerate: 1, lastBookingDateForChristmas: null as never},
    ],
    ['2024-03-06 10:00-17:00'],
  ],
  ['without a courier', ['2024-03-05T08:00Z', openOn([])], []],
])('the next days %s', async (_when, situation, expected) => {
  expect(listDays(await generate(...situation))).toEqual(expected);
});

test('too late for another slot today, tomorrow’s are tomorrow’s', async () => {
  const untilMidnight = toLondonTime(new Date('2024-03-05T23:59Z')).diff(toLondonTime(new Date('2024-03-05')));
  const change = {lastBookingTimeForSameDayDispatch: untilMidnight, lastSlotStartTime: untilMidnight};
  // Half an hour ahead is 23:50, and the next quarter midnight.
  expect(listDays(await generate('2024-03-05T23:20Z', openOn(weekdays), {change, daysToGenerate: 1}))).toEqual([
    '2024-03-06 10:00-23:45',
  ]);
});

test('slots overlap; those that end after the last collection tell when it is', async () => {
  const [slots] = Object.values(await generate('2023-06-20T16:00Z', openOn(weekdays)));
  expect(slots).toHaveLength(29);
  expect(slots[0]).toEqual({
    id: '2023-06-21T10:00:00+01:00#PT4H',
    start: new Date('2023-06-21T09:00Z'),
    end: new Date('2023-06-21T13:00Z'),
    startInLocalTimezone: '2023-06-21T10:00:00+01:00',
    endInLocalTimezone: '2023-06-21T14:00:00+01:00',
  });
  const withDeadline = slots.filter(slot => slot.pickupDeadlineInLocalTimezone === '2023-06-21T17:30:00+01:00');
  expect(withDeadline).toEqual(slots.slice(-14));
  expect(withDeadline[0].startInLocalTimezone).toBe('2023-06-21T13:45:00+01:00');
});

test.each([0, -15, Number.NaN])('slots can’t start every %d minutes', async slotGranularityInMins => {
  await expect(generate('2024-03-05T08:00Z', openOn(weekdays), {change: {slotGranularityInMins}})).rejects.toThrow(
    `The timeslots of Monday can't start every ${slotGranularityInMins} minutes`,
  );
});
