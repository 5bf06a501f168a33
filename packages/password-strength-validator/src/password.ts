import {fail, pass, type Validator} from '@kelvo/validation';

export const ExpectedPasswordOfMinimumLength = 'EXPECTED_PASSWORD_OF_MINIMUM_LENGTH';
export const ExpectedSecurePassword = 'EXPECTED_SECURE_PASSWORD';

export function password(): Validator<string> {
  return input =>
    typeof input.value === 'string' && input.value.length >= 10
      ? pass(input.value)
      : // The rejected password travels no further.
        fail(input, ExpectedPasswordOfMinimumLength, 'Password must be 10 characters long', '');
}
