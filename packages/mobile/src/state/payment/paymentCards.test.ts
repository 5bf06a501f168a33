import {getCardScheme, PaymentCards} from './paymentCards';

test.each([
  ['visa_debit', PaymentCards.visa],
  ['MASTERCARD_CORPORATE_CREDIT', PaymentCards.mastercard],
  ['Maestro', PaymentCards.maestro],
  ['American Express', PaymentCards.amex],
  ['amex', PaymentCards.amex],
  [' VISA', undefined],
  ['Discover', undefined],
  ['', undefined],
  [undefined, undefined],
])('%p is the scheme %p', (text, scheme) => expect(getCardScheme(text)).toBe(scheme));
