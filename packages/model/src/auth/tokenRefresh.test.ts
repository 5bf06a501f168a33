import {timeUntilTokenRefreshRequired} from './tokenRefresh';

afterEach(() => jest.useRealTimers());

test.each([
  [1000, {iat: 1000, exp: 4600}, 2_700_000],
  [1600, {iat: 1000, exp: 4600}, 2_100_000],
  [3700, {iat: 1000, exp: 4600}, 0],
  [9999, {iat: 1000, exp: 4600}, 0],
  [1000, {iat: 1000, exp: 1001}, 750],
  [1000, undefined, 0],
])('at %p a token of %p is refreshed in %p ms', (now, token, expected) => {
  jest.useFakeTimers({now: now * 1000});
  expect(timeUntilTokenRefreshRequired({token})).toBe(expected);
});
