/*
 * Checks phone numbers and brings accepted ones closer to one international shape. The UK checks
 * drop separators and give the number a '+44' prefix. The check for mobiles from anywhere hands
 * numbers with that prefix to the UK mobile check and matches the others against a foreign
 * pattern.
 */
import {fail, pass, type Validator} from './validator';

export const ExpectedMobileNumber = 'EXPECTED_MOBILE_NUMBER';
export const ExpectedUkMobile = 'EXPECTED_UK_MOBILE';
export const ExpectedUkPhone = 'EXPECTED_UK_PHONE';
export const ExpectedAtLeastOneNumber = 'EXPECTED_AT_LEAST_ONE_NUMBER';
export const ExpectedPhoneNumber = 'EXPECTED_PHONE_NUMBER';

const SEPARATORS = /[ .\-()]/g;

/** Comes out as "+44" and the ten digits that begin with 7. */
export function ukmobile(): Validator<string> {
  return input => {
    const value = typeof input.value === 'string' ? input.value.replace(SEPARATORS, '') : input.value;
    // Prefix and zero are both optional: '+44 (0)7700 900123' is stripped to '+4407700900123' and
    // leaves 7700900123 in the group.
    const digits = typeof value === 'string' && value.match(/^(?:\+44)?0?(7[0-9]{9})$/)?.[1];
    return digits ? pass(`+44${digits}`) : fail(input, ExpectedUkMobile, 'Enter a valid UK mobile number', value);
  };
}

/** A UK mobile number, or one from abroad that begins with "+". */
export function mobilePhoneNumber(): Validator<string> {
  const ukMobile = ukmobile();
  return input => {
    const value = typeof input.value === 'string' ? input.value.replace(/^0/, '+44') : input.value;
    // A number with this prefix is settled here even when it is wrong, so it gets the UK error and
    // not the general one below.
    if (typeof value === 'string' && value.startsWith('+44')) return ukMobile({...input, value});
    // Seven to fifteen digits, with at most one space between two of them; the spaces stay in the
    // result.
    return typeof value === 'string' && /^\+(?:[0-9] ?){6,14}[0-9]$/.test(value)
      ? pass(value)
      : fail(input, ExpectedMobileNumber, 'Enter at least one contact phone number', value);
  };
}

/** A landline; comes out as "+44" and nine or ten digits. */
export function ukPhoneNumber(): Validator<string> {
  return input => {
    if (typeof input.value !== 'string' || input.value === '') {
      return fail(input, ExpectedAtLeastOneNumber, 'Enter at least one contact phone number');
    }
    // Separators go first: '(01632)' begins with a zero only once its bracket is gone.
    const value = input.value.replace(SEPARATORS, '').replace(/^0/, '+44');
    return /^\+44[123]\d{8,9}$/.test(value)
      ? pass(value)
      : fail(input, ExpectedUkPhone, 'Enter a valid UK landline number, e.g. 0207 946 0123', value);
  };
}

export function phoneNumber(): Validator<string> {
  return input => {
    const value = typeof input.value === 'string' ? input.value.replace(/[\s.()-]/g, '') : '';
    // Either '00' or '+' with a code of one to three digits, or a lone zero; four to twelve digits
    // follow.
    return /^((00|\+)\d{1,3}|0)\d{4,12}$/.test(value)
      ? pass(formatInternationalPhoneNumber(value))
      : fail(input, ExpectedPhoneNumber, 'Enter a valid phone number');
  };
}

/**
 * '0033612345678' becomes '+33612345678'; a number with a single leading zero stays as it is.
 */
export function formatInternationalPhoneNumber(phoneNumber: string): string {
  return phoneNumber.replace(/^00/, '+');
}
