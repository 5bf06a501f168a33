/*
 * Checks the date and time validators against a frozen clock and a table of outcomes. A row holds
 * a name, the validator, the input, the expected value with any error texts, and `parse` where
 * text is to be converted. Rows that fail expect the input back unchanged. The summer rows hold
 * only where local time is an hour ahead of UTC in June and equal to it in March.
 */
import dayjs from 'dayjs';
import {
  dateFormat,
  duration,
  ISO_8601,
  isoDate,
  isoDateOfBirth,
  isoDateTime,
  isoFutureDateTime,
  timeOfDay,
} from './dates';
import {parse, testOutcomes} from './testing';

/**
 * Hour 99 doesn't exist, so this is a Date object whose time is not a number. An `instanceof`
 * check alone would let it through.
 */
const noDate = new Date('2024-04-31T99:00');
const march = new Date('2024-03-05T10:15:00Z');

// Birth dates and future dates are judged against now. Noon at +01:00 is 11:00 UTC, so today is 15
// June in both zones and the 16th is tomorrow.
beforeAll(() => jest.useFakeTimers({now: new Date('2024-06-15T12:00:00+01:00')}));
// Gives the real clock back once the tests here are done.
afterAll(() => jest.useRealTimers());

// The range is judged before the format, so "1985-03-05" is unsuitable for `isoDate()` though well
// written. What names no instant slips past that step, as comparisons with not-a-number are false,
// and gets the format message. "2024-06-05" read locally is 23:00 UTC on the 4th, while a birth
// date stays at midnight UTC. Local midnight today still counts as future because the comparison
// includes equality. "0s" comes back as text since its 0 milliseconds are falsy.
testOutcomes([
  ['a date', isoDate(), march, [march]],
  ['a date of the date library', isoDate(), dayjs(march), [march]],
  ['text, not parsing', isoDateTime(), '2024-03-05', ['2024-03-05', 'Expected a date']],
  ['text', isoDate(), '2024-03-05', [new Date('2024-03-05T00:00:00Z')], parse],
  ['text in summer, read in local time', isoDate(), '2024-06-05', [new Date('2024-06-04T23:00:00Z')], parse],
  ['a day that is none', isoDate(), '2024-02-30', ['2024-02-30', 'Expected a date with format YYYY-MM-DD'], parse],
  [
    'a time where a day belongs',
    isoDate(),
    '2024-03-05T10:15:00Z',
    ['2024-03-05T10:15:00Z', 'Expected a date with format YYYY-MM-DD'],
    parse,
  ],
  ['another pattern', dateFormat('DD/MM/YYYY'), '05/03/2024', [new Date('2024-03-05')], parse],
  ['a time with an offset', isoDateTime(), '2024-03-05T11:15:00+01:00', [march], parse],
  ['a time without one', isoDateTime(), '2024-06-05T10:15', [new Date('2024-06-05T09:15:00Z')], parse],
  ['only a year', dateFormat(ISO_8601), '2024', ['2024', 'Expected a date'], parse],
  ['only a time', isoDateTime(), '10:15', ['10:15', 'Expected a date'], parse],
  ['a date that holds no moment', isoDate(), noDate, [noDate, 'Expected a date with format YYYY-MM-DD']],
  ['a birth date that holds no moment', isoDateOfBirth(), noDate, [noDate, 'Expected a date'], parse],
  ['nothing', isoDateTime(), undefined, [undefined, 'Expected a date'], parse],
  ['null', isoDateTime(), null, [null, 'Expected a date'], parse],
  ['too early', isoDate(), '1985-03-05', ['1985-03-05', 'Expected a suitable date'], parse],
  ['too late', isoDateTime(), '2130-01-02', ['2130-01-02', 'Expected a suitable date'], parse],

  ['a birth date', isoDateOfBirth(), '1985-03-05', [new Date('1985-03-05')], parse],
  ['a birth date in summer, the same day in UTC', isoDateOfBirth(), '1985-06-15', [new Date('1985-06-15')], parse],
  ['a birth date with a time', isoDateOfBirth(), '1985-06-14T23:00:00.000Z', [new Date('1985-06-14T23:00Z')], parse],
  ['a birth date of 1900', isoDateOfBirth(), '1900-01-01', [new Date('1900-01-01')], parse],
  ['a birth date before', isoDateOfBirth(), '1899-12-31', ['1899-12-31', 'Expected a year after 1900'], parse],
  ['a birth date of tomorrow', isoDateOfBirth(), '2024-06-16', ['2024-06-16', 'Expected a date before today'], parse],

  ['an earlier hour of today', isoFutureDateTime(), '2024-06-15T00:00:00+01:00', ['2024-06-15T00:00:00+01:00']],
  ['yesterday', isoFutureDateTime(), '2024-06-14', ['2024-06-14', 'Expected a future date']],
  ['no moment at all', isoFutureDateTime(), noDate, [noDate, 'Expected a future date']],

  ['a duration', duration(), 5000, [5000]],
  ['a duration as text', duration(), '1.5s', [1500], parse],
  ['a duration of nothing', duration(), '0s', ['0s'], parse],
  ['a duration as text, not parsing', duration(), '5s', ['5s', 'expected duration']],
  ['no duration', duration(), 'soon', ['soon', 'expected duration'], parse],
  ['an empty duration', duration(), '', ['', 'expected duration'], parse],

  ['a time of day', timeOfDay(), '9:7', ['9:7']],
  ['the last minute', timeOfDay(), '23:59', ['23:59']],
  ['midnight of the next day', timeOfDay(), '24:00', ['24:00', 'Expected a valid time of day']],
]);
