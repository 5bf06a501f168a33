import {compareBuildNumber, getBuildNumberString, parseBuildNumber} from './build';

test.each([
  ['kelvo-2024030501.3', {raw: '2024030501.3', date: '2024030501', revision: '3'}],
  ['1.2.3', {raw: '2.3', date: '2', revision: '3'}],
  ['2024030501.', {raw: '2024030501.', date: '2024030501'}],
  ['2024030501', {raw: '2024030501', date: '2024030501'}],
  ['main', undefined],
])('build number of %p', (text, expected) => {
  expect(parseBuildNumber(text)).toEqual(expected);
});

test.each([
  ['20240305.1', '20240306.1', -1],
  ['20240306.1', '20240305.2', 1],
  ['20240305.10', '20240305.9', -1],
  ['20240305', '20240305.9', 0],
])('%s against %s: %p', (a, b, expected) => {
  const [first, second] = [a, b].map(text => parseBuildNumber(text));
  expect(first && second && compareBuildNumber(first, second)).toBe(expected);
});

test('without a build number it is a debug build', () => {
  expect(getBuildNumberString()).toBe('debug');
});
