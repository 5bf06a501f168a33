/*
 * Validates the identity numbers of patients and prescribers. NHS numbers go through a checksum,
 * National Insurance numbers through one pattern. A prescriber number is first split into
 * regulator and number; the regulator then picks its rule from a table, which supplies the
 * pattern, error id and text. Nothing here depends on the parse option, and no state is kept
 * between calls.
 */
import {parsePrescriberRegistrationNumber} from '@kelvo/utilities';
import {fail, pass, type Validator} from './validator';

export const ExpectedNationalInsuranceNumber = 'EXPECTED_NI_NUMBER';
export const ExpectedNhsNumber = 'EXPECTED_NHS_NUMBER';
/**
 * For text whose regulator or number can't be made out; a known regulator with a malformed number
 * gets one of the ids below.
 */
export const ExpectedPrescriberNumber = 'EXPECTED_PRESCRIBER_NUMBER';
export const ExpectedGMCNumber = 'EXPECTED_GMC_NUMBER';
export const ExpectedGPhCNumber = 'EXPECTED_GPHC_NUMBER';
export const ExpectedNMCNumber = 'EXPECTED_NMC_NUMBER';
export const ExpectedEditorNumber = 'EXPECTED_EDITOR_NUMBER';

export function niNumber(): Validator<string> {
  return input => {
    const value = typeof input.value === 'string' ? input.value.replace(/\s/g, '') : input.value;
    // The first letter can't be D, F, I, Q, U or V, the second can't be O either, and the last is
    // A to D.
    return typeof value === 'string' && /^[abceghj-prstw-z][abceghj-nprstw-z]\d{6}[abcd]$/i.test(value)
      ? pass(value)
      : fail(input, ExpectedNationalInsuranceNumber, 'Enter a valid national insurance number', value);
  };
}

export function nhsNumber(): Validator<string> {
  return input =>
    isValidNhsNumber(input.value) ? pass(input.value) : fail(input, ExpectedNhsNumber, 'Expected valid NHS number');
}

/** Ten digits, the last of which checks the others. */
export function isValidNhsNumber(value: unknown): value is string {
  // Anything but text turns into empty text and fails the digit test, so the number 9434765919 is
  // refused.
  const digits = typeof value === 'string' ? value.replace(/\s/g, '') : '';
  // The pattern has to come first: it guarantees the nine digits that `nhsCheckDigit` expects.
  return /^\d{10}$/.test(digits) && nhsCheckDigit(digits.slice(0, 9)) === Number(digits[9]);
}

/** The tenth digit of an NHS number. One in eleven would need the digit 10: no number begins like those. */
export function nhsCheckDigit(nineDigits: string): number | undefined {
  // Weights run from 10 down to 2: "943476591" gives 299.
  const sum = [...nineDigits].reduce((total, digit, index) => total + Number(digit) * (10 - index), 0);
  // 299 leaves 2, so the digit is 9. The outer remainder turns 11 into 0, as for nine zeros.
  const checkDigit = (11 - (sum % 11)) % 11;
  return checkDigit < 10 ? checkDigit : undefined;
}

/** The regulators whose registration numbers prescribers may give. */
export const KnownPrescriberRegistrationBody = {
  GMC: 'gmc',
  GPhC: 'gphc',
  NMC: 'nmc',
  Editor: 'editor',
} as const;
export type KnownPrescriberRegistrationBody =
  (typeof KnownPrescriberRegistrationBody)[keyof typeof KnownPrescriberRegistrationBody];

interface RegistrationNumberRule {
  pattern: RegExp;
  id: string;
  text: string;
}

/**
 * The record type demands a rule for every known body, so adding a regulator without one doesn't
 * compile.
 */
const registrationNumberRules: Record<KnownPrescriberRegistrationBody, RegistrationNumberRule> = {
  gmc: {pattern: /^\d{7}$/, id: ExpectedGMCNumber, text: 'Expected valid GMC number'},
  gphc: {pattern: /^\d{7}$/, id: ExpectedGPhCNumber, text: 'Expected valid GPhC number'},
  nmc: {pattern: /^\d{2}[A-Z]\d{4}[A-Z]$/, id: ExpectedNMCNumber, text: 'Expected valid NMC number'},
  editor: {pattern: /^0\d{6}$/, id: ExpectedEditorNumber, text: 'Expected valid Editor number'},
};

export function getRegistrationNumberValidation(body: KnownPrescriberRegistrationBody): RegistrationNumberRule {
  return registrationNumberRules[body];
}

/** The regulator, two underscores and the number: "gmc__1234567". */
export function prescriberRegistrationNumber(): Validator<string> {
  return input => {
    const {value} = input;
    const [body, number] = typeof value === 'string' ? parsePrescriberRegistrationNumber(value) : [];
    if (typeof value !== 'string' || !number || !isKnownBody(body)) {
      return fail(input, ExpectedPrescriberNumber, 'Expected valid prescriber registration number');
    }
    const {pattern, id, text} = getRegistrationNumberValidation(body);
    // Only the number is tested, but the whole text passes, including a third part as in
    // "gmc__1234567__ignored".
    return pattern.test(number) ? pass(value) : fail(input, id, text);
  };
}

function isKnownBody(body?: string): body is KnownPrescriberRegistrationBody {
  // Own keys only: "constructor" is inherited by every plain object and would otherwise count as a
  // regulator.
  return body !== undefined && Object.hasOwn(registrationNumberRules, body);
}
