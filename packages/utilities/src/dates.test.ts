import dayjs from 'dayjs';
import {
  compareISODateStrings,
  formatDate,
  formatDateFriendly,
  formatDateOfBirth,
  formatDateTime,
  formatDateTimeInvoice,
  formatDateToDayMonthYear,
  formatDateToDayMonthYearNoSlash,
  formatDateToDayMonthYearTime,
  removeMillisecondsFromDate,
  unixSeconds,
} from './dates';

const winter = new Date('2024-03-05T09:05:00Z');
const summer = new Date('2024-06-21T23:30:00Z');

test.each([
  [formatDate(winter), 'Tuesday 5th March 2024'],
  [formatDate(winter, true), '5th Mar'],
  [formatDateTime(winter), 'Tuesday 5th March 2024 at 09:05'],
  [formatDateTime(winter, true, true), '5th Mar at 09:05'],
  [formatDateTime(winter, false, true), '5th Mar 2024 at 09:05'],
  [formatDateTimeInvoice(winter), 'March 5 2024, 09:05'],
  [formatDateToDayMonthYear(winter), '05/03/2024'],
  [formatDateToDayMonthYearTime(winter), '05/03/2024 09:05'],
  [formatDateToDayMonthYearNoSlash(winter), '5 Mar 2024'],
  // Half past midnight on the 22nd in London.
  [formatDateTime(summer), 'Saturday 22nd June 2024 at 00:30'],
  [formatDateTime(dayjs(summer).utc()), 'Friday 21st June 2024 at 23:30'],
  [formatDateOfBirth(dayjs('1985-06-15T00:00:00Z')), 'Saturday 15th June 1985'],
  [formatDateOfBirth(dayjs('1985-06-15T00:00:00Z'), true), '15th Jun'],
])('%s', (text, expected) => {
  expect(text).toBe(expected);
});

test('days near today go by their names', () => {
  jest.useFakeTimers({now: winter});
  const days = [0, 1, -1, 3, -3, 30].map(days => formatDateFriendly(dayjs(winter).add(days, 'day')));
  jest.useRealTimers();

  expect(days).toEqual([
    'Today at 9:05 AM',
    'Tomorrow at 9:05 AM',
    'Yesterday at 9:05 AM',
    'Friday at 9:05 AM',
    'Last Saturday at 9:05 AM',
    'Thursday 4th April 2024',
  ]);
});

test.each([
  ['2024-03-05', '2024-03-06', -1],
  ['2024-03-05T10:00:00+01:00', '2024-03-05T08:00:00Z', 1],
  ['2024-03-05T10:00:00+01:00', '2024-03-05T09:00:00Z', 0],
  ['soon', '2024-03-05', 0],
])('%s against %s: %p', (a, b, expected) => {
  expect(compareISODateStrings(a, b)).toBe(expected);
});

test('fractions of a second are dropped towards the past', () => {
  expect(unixSeconds(new Date(1999))).toBe(1);
  expect(unixSeconds(new Date(-1))).toBe(-1);
  expect(removeMillisecondsFromDate(new Date(-1))).toEqual(new Date(-1000));
});
