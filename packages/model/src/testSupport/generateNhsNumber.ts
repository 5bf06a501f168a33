import {nhsCheckDigit} from '@kelvo/validation';

/** A random number that passes for a real one: "943 476 5919". */
export function generateNhsNumber(): string {
  const digits = Array.from({length: 9}, () => Math.floor(Math.random() * 10)).join('');
  const checkDigit = nhsCheckDigit(digits);
  if (checkDigit === undefined) return generateNhsNumber();
  return `${digits.slice(0, 3)} ${digits.slice(3, 6)} ${digits.slice(6)}${checkDigit}`;
}
