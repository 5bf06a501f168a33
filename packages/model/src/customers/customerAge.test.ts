/*
 * Checks ages around a birthday with a faked clock.
 */
import {getCustomerAge} from './customerAge';

afterEach(() => jest.useRealTimers());

// Times without an offset are local, so the first two rows lie one minute apart, either side of
// the birthday's midnight.
test.each([
  ['2024-06-14T23:59', '2006-06-15', 17],
  ['2024-06-15T00:00', '2006-06-15', 18],
  ['2024-06-15T00:00', '2006-06-15T00:00:00.000Z', 18],
  ['2024-06-15T00:00', new Date('2006-06-15'), 18],
  ['2024-12-31T12:00', '2024-01-01', 0],
  ['2024-12-31T12:00', null, undefined],
])('at %s in London somebody born on %s is %s', (now, dateOfBirth, age) => {
  jest.useFakeTimers({now: new Date(now)});
  expect(getCustomerAge({dateOfBirth})).toBe(age);
});
