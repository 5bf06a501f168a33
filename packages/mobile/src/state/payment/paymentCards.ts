import {getFriendlyCardScheme} from '@kelvo/model';

/** The card schemes that the app knows. Each number also maps back to its name. */
export enum PaymentCards {
  mastercard,
  visa,
  maestro,
  amex,
}

const schemes = new Map([
  ['Mastercard', PaymentCards.mastercard],
  ['Visa', PaymentCards.visa],
  ['Maestro', PaymentCards.maestro],
  ['AMEX', PaymentCards.amex],
  ['American Express', PaymentCards.amex],
]);

/** From the payment processor's name for the scheme, such as "VISA_DEBIT". */
export const getCardScheme = (scheme?: string): PaymentCards | undefined =>
  schemes.get(getFriendlyCardScheme(scheme) ?? '');
