/*
 * Pins the rules for lists of repeats: when a refill falls due, which repeats come first, when a
 * list last changed and when two products count as the same. The refill cases freeze the clock,
 * because the code under test reads the current time itself.
 */
import {
  getLatestRepeatsCreatedOrUpdatedDate,
  isRepeat,
  isRepeatDueRefill,
  sortRepeatsByDueFirst,
} from './customerRepeat';

// The second row needs British local time: in UTC the refill would fall due an hour later, at
// 11:00+01:00. A supply of 5 days gives 5 - 7 = -2, so the refill is due from 8 January, before
// the supply date. A supply of 0 days counts as unknown and is never due.
test.each([
  // The clocks went forward on 31 March 2024: 28 calendar days less a week are 21 days to the minute, not 504 hours.
  ['2024-03-20T10:00:00Z', 28, '2024-04-10T09:59:00+01:00', false],
  ['2024-03-20T10:00:00Z', 28, '2024-04-10T10:00:00+01:00', true],
  ['2024-01-10', 28, '2024-01-30T23:59:59Z', false],
  ['2024-01-10', 28, '2024-01-31T00:00:00Z', true],
  ['2024-01-10', 5, '2024-01-08T00:00:00Z', true],
  ['2024-01-10', 0, '2025-01-01T00:00:00Z', false],
  [undefined, 28, '2025-01-01T00:00:00Z', false],
  ['soon', 28, '2025-01-01T00:00:00Z', false],
])('supplied %s for %s days: at %s a refill is due: %s', (lastSupplied, expectedSupplyInDays, now, isDue) => {
  // Must come before the call, which compares the refill time with DateTime.now().
  jest.useFakeTimers({now: new Date(now)});
  expect(isRepeatDueRefill({lastSupplied, expectedSupplyInDays})).toBe(isDue);
  jest.useRealTimers();
});

test('due repeats come first, each group in its own order', () => {
  // A missing `due` and a false one fall into the same group, so x stays ahead of z.
  const repeats = [{id: 'x'}, {id: 'y', due: true}, {id: 'z', due: false}, {id: 'w', due: true}];
  expect(sortRepeatsByDueFirst(repeats).map(({id}) => id)).toEqual(['y', 'w', 'x', 'z']);
  // The sort returns a new array and leaves the caller's order alone.
  expect(repeats[0].id).toBe('x');
});

test('a list of repeats is as recent as its latest change', () => {
  expect(getLatestRepeatsCreatedOrUpdatedDate([])).toBeUndefined();
  expect(
    getLatestRepeatsCreatedOrUpdatedDate([
      {createdAt: '2024-03-01T09:00:00.000Z', updatedAt: '2024-03-05T09:00:00.000Z'},
      {createdAt: '2024-03-03T09:00:00.000Z'},
    ]),
  ).toBe('2024-03-05T09:00:00.000Z');
});

test('a repeat is known by both its product ids', () => {
  // Null and a missing id count as equal, so the first lookup matches without a brandedProductId.
  const repeats = [{genericProductId: 'g', brandedProductId: null}];
  expect(isRepeat({genericProductId: 'g'}, repeats)).toBe(true);
  expect(isRepeat({genericProductId: 'g', brandedProductId: 'b'}, repeats)).toBe(false);
});
