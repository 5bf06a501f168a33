const friendlyNames = new Map([
  ['MASTERCARD', 'Mastercard'],
  ['MASTERCARD_DEBIT', 'Mastercard'],
  ['MASTERCARD_CREDIT', 'Mastercard'],
  ['MASTERCARD_CORPORATE_DEBIT', 'Mastercard'],
  ['MASTERCARD_CORPORATE_CREDIT', 'Mastercard'],
  ['VISA', 'Visa'],
  ['VISA_DEBIT', 'Visa'],
  ['VISA_CREDIT', 'Visa'],
  ['VISA_CORPORATE_DEBIT', 'Visa'],
  ['VISA_CORPORATE_CREDIT', 'Visa'],
  ['MAESTRO', 'Maestro'],
  ['AMEX', 'AMEX'],
  ['AMERICAN EXPRESS', 'American Express'],
]);

export function getFriendlyCardScheme(scheme: string): string;
export function getFriendlyCardScheme(scheme: string | undefined): string | undefined;
export function getFriendlyCardScheme(scheme: string | undefined) {
  return scheme && (friendlyNames.get(scheme.toUpperCase()) ?? scheme);
}
