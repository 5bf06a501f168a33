import {getFriendlyCardScheme} from './cardScheme';

test.each([
  ['visa_debit', 'Visa'],
  ['Mastercard', 'Mastercard'],
  ['MASTERCARD_CORPORATE_CREDIT', 'Mastercard'],
  ['Amex', 'AMEX'],
  ['American Express', 'American Express'],
  ['Discover', 'Discover'],
  [undefined, undefined],
])('%s is shown as %s', (scheme, name) => {
  expect(getFriendlyCardScheme(scheme)).toBe(name);
});
