import {isExpired} from './cards';

afterEach(() => jest.useRealTimers());

test.each([
  ['2024-03-31T22:59:00Z', 3, 2024, false],
  // London's clocks have gone forward: it is April already.
  ['2024-03-31T23:00:00Z', 3, 2024, true],
  ['2024-03-05', 2, 2024, true],
  ['2024-03-05', 12, 2023, true],
  ['2024-03-05', 1, 2025, false],
])('on %s a card of %p/%p has expired: %p', (now, month, year, expected) => {
  jest.useFakeTimers({now: new Date(now)});
  expect(isExpired(month, year)).toBe(expected);
});
