import {milliseconds, parseDuration, unixDate, until} from './durations';

test.each([
  ['90s', 90_000],
  ['1.5s', 1500],
  ['20ms', 20],
  ['20', 20],
  ['soon', Number.NaN],
  ['5s or so', Number.NaN],
  ['', Number.NaN],
])('%p is %p ms', (text, expected) => {
  expect(parseDuration(text)).toBe(expected);
  expect(milliseconds(text)).toBe(expected);
});

test('durations are counted in units', () => {
  expect(parseDuration('90s', 's')).toBe(90);
  expect(milliseconds(90)).toBe(90);
  expect(unixDate(1.5)).toEqual(new Date('1970-01-01T00:00:01.500Z'));
  expect(unixDate(1.001)).toEqual(new Date(1001));

  jest.useFakeTimers({now: 10_000});
  expect([until(new Date(12_000)), until(new Date(9000), 's')]).toEqual([2000, -1]);
  jest.useRealTimers();
});
