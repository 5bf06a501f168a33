import {
  formatSavedCardExpiry,
  isCardExpired,
  isSavedCardExpired,
  isValidExpiryDate,
  savedCardHasExpired,
} from './cardExpiry';
import {
  formatDateToDayMonthYear,
  formatOrderToFullDate,
  formatOrderToFullDateAndTime,
  formatOrderToFullDateWithDayAndMonth,
  formatPostalEstimatedDeliveryDate,
  formatPostalEstimatedDeliveryDateFull,
  formatRealTimeDeliveryDate,
  getDeliveryTime,
  getDeliveryTimeslotDays,
  getOrdinal,
  isDeliveringToday,
  isDeliveringTomorrow,
} from './deliveryDates';
import {feedbackModalToBeShown, getDurationFromNow, isDateWithinLast24Hours, isReloadDue} from './timeSince';

// On the night of 30 to 31 March 2024 the clocks go forward.
beforeAll(() => jest.useFakeTimers({now: new Date('2024-03-30T12:00:00Z')}));
afterAll(() => jest.useRealTimers());

const tuesday = '2024-03-05T14:30:00Z';
const thursday = new Date('2024-03-07T14:30:00Z');

test.each([
  [formatRealTimeDeliveryDate(tuesday), 'Tue 5 Mar by 14:30'],
  [formatPostalEstimatedDeliveryDate(tuesday, thursday), '5th Mar - 7th Mar'],
  [formatPostalEstimatedDeliveryDate('2024-03-31', '2024-04-02'), '31st Mar - 2nd Apr'],
  [formatPostalEstimatedDeliveryDateFull(tuesday, thursday), 'Tue 5 - Thu 7 March 2024'],
  [formatOrderToFullDate(tuesday), 'Tue 5 Mar 2024'],
  [formatOrderToFullDateAndTime(tuesday), 'Tue 5 Mar at 14:30'],
  [formatOrderToFullDateWithDayAndMonth(tuesday), 'Tuesday 5 March 2024'],
  [getDeliveryTime(tuesday), '14:30'],
  [getDeliveryTime('2024-07-05T14:30:00Z'), '15:30'],
  [formatDateToDayMonthYear({date: thursday}), '07/03/2024'],
])('a date is written as %s', (written, expected) => expect(written).toBe(expected));

test('the days of the month have their endings', () => {
  const days = [0, 1, 2, 3, 4, 10, 11, 12, 13, 20, 21, 22, 23, 24, 30, 31];
  expect(days.map(getOrdinal).join(' ')).toBe(
    '0 1st 2nd 3rd 4th 10th 11th 12th 13th 20th 21st 22nd 23rd 24th 30th 31st',
  );
});

test.each([
  ['2024-03-29T23:59:00Z', false, false],
  ['2024-03-30T00:00:00Z', true, false],
  ['2024-03-30T23:59:00Z', true, false],
  ['2024-03-31T00:00:00Z', false, true],
  // Half past eleven in the evening, summer time.
  ['2024-03-31T22:30:00Z', false, true],
  ['2024-03-31T23:30:00Z', false, false],
])('a delivery at %s is today: %s, tomorrow: %s', (date, today, tomorrow) => {
  expect([isDeliveringToday(date), isDeliveringTomorrow(date)]).toEqual([today, tomorrow]);
  expect(getDeliveryTimeslotDays(date).isTomorrow).toBe(tomorrow);
});

test('a timeslot names its weekday', () => expect(getDeliveryTimeslotDays(tuesday).day).toBe('Tuesday'));

test.each([
  // A new card; the same card once saved.
  ['02', '24', false, true],
  ['03', '24', false, true],
  ['04', '24', true, false],
  ['01', '25', true, false],
  ['13', '25', false, false],
  ['4', '24', false, false],
  ['04', '2024', false, false],
])('a card that runs out in %s/%s is accepted: %s, expired: %s', (expiryMonth, expiryYear, accepted, expired) => {
  expect(isValidExpiryDate({expiryMonth, expiryYear})).toBe(accepted);
  expect(savedCardHasExpired({expiryMonth, expiryYear})).toBe(expired);
});

test('the server tells a saved card by numbers', () => {
  expect(savedCardHasExpired({expiryMonth: 3, expiryYear: 2024})).toBe(true);
  expect(savedCardHasExpired({expiryMonth: 12, expiryYear: 2024})).toBe(false);
});

test.each([
  ['02', '2024', true],
  ['03', '2024', false],
  ['01', '2025', false],
  ['12', '2023', true],
  ['2', '2024', false],
  ['02', '24', false],
  ['13', '2023', false],
])('a card good until the end of %s/%s has expired: %s', (month, year, expired) =>
  expect(isCardExpired(month, year)).toBe(expired),
);

test.each([
  [2, 24, '02/24', true],
  [2, 2024, '02/24', true],
  [12, 2027, '12/27', false],
])('the expiry of a saved card, month %s of %s, is written %s', (expiryMonth, expiryYear, written, expired) => {
  expect(formatSavedCardExpiry({expiryMonth, expiryYear})).toBe(written);
  expect(isSavedCardExpired({expiryMonth, expiryYear})).toBe(expired);
});

const windows = ['withinLast7Days', 'withinLast30Days', 'withinLast3Months', 'withinLast6Months'] as const;

test.each([
  ['2024-03-30T12:00:00Z', '2024-04-02T12:00:00Z', 4],
  ['2024-03-30T12:00:00Z', '2024-03-23T00:00:00Z', 4],
  ['2024-03-30T12:00:00Z', '2024-03-22T12:00:00Z', 3],
  ['2024-03-30T12:00:00Z', '2024-03-01T12:00:00Z', 3],
  // One whole month, though fewer than 30 days.
  ['2024-03-01T12:00:00Z', '2024-02-01T00:00:00Z', 2],
  ['2024-03-30T12:00:00Z', '2023-12-05T12:00:00Z', 2],
  ['2024-03-30T12:00:00Z', '2023-11-30T12:00:00Z', 1],
  ['2024-03-30T12:00:00Z', '2023-09-01T12:00:00Z', 1],
  ['2024-03-30T12:00:00Z', '2023-08-30T11:00:00Z', 0],
])('on %s a change of %s lies within the %s widest windows', (now, date, count) => {
  jest.setSystemTime(new Date(now));
  const since = getDurationFromNow(date);
  expect(windows.filter(window => since[window])).toEqual(windows.slice(windows.length - count));
  jest.setSystemTime(new Date('2024-03-30T12:00:00Z'));
});

test.each([
  ['2024-04-01T00:00:00Z', true, false],
  ['2024-03-29T12:00:00Z', true, false],
  ['2024-03-29T11:59:59Z', false, false],
  ['2023-12-01T12:00:01Z', false, false],
  ['2023-12-01T12:00:00Z', false, true],
])('%s lies within a day: %s, and long enough ago to ask again: %s', (date, withinDay, askAgain) => {
  expect([isDateWithinLast24Hours({date}), feedbackModalToBeShown({date})]).toEqual([withinDay, askAgain]);
});

test('lists are loaded again after a minute', () => {
  const ages = [undefined, '2024-03-30T11:59:01.000Z', '2024-03-30T11:59:00.000Z'];
  expect(ages.map(isReloadDue)).toEqual([true, false, true]);
});
