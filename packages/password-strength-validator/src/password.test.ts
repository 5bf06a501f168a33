import {password} from './password';

test.each([
  ['tencharact', []],
  ['ninechars', ['Password must be 10 characters long']],
  [1234567890, ['Password must be 10 characters long']],
  [undefined, ['Password must be 10 characters long']],
])('%p: %p', (value, errors) => {
  const result = password()({value});
  expect(result.errors.map(error => error.text)).toEqual(errors);
  // A rejected password is not passed on.
  expect(result.value).toBe(errors.length > 0 ? '' : value);
});
