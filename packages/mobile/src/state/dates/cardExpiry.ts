import {DateTime} from 'luxon';

interface Expiry<Value> {
  expiryMonth: Value;
  expiryYear: Value;
}

/** A card counts as expired from the first day of its last month. */
export function savedCardHasExpired({expiryMonth, expiryYear}: Expiry<number | string>): boolean {
  const pattern = String(expiryMonth).length === 1 ? 'M yy' : 'MM yy';
  return DateTime.fromFormat(`${expiryMonth} ${expiryYear}`, pattern) < DateTime.now();
}

/** Of a card that is being entered: two digits each. */
export const isValidExpiryDate = ({expiryMonth, expiryYear}: Expiry<string>): boolean =>
  expiryMonth.length === 2 &&
  expiryYear.length === 2 &&
  DateTime.fromFormat(`${expiryMonth} 20${expiryYear}`, 'MM yyyy') >= DateTime.now();

const twoDigits = (month: number | string) => String(month).padStart(2, '0');
const fourDigits = (year: number | string) => String(year).padStart(4, '20');

/** "03/25" */
export const formatSavedCardExpiry = ({expiryMonth, expiryYear}: Expiry<number | string>): string =>
  `${twoDigits(expiryMonth)}/${fourDigits(expiryYear).slice(-2)}`;

/** As its issuer sees it, a card is good until the end of its month. Takes "03" and "2025". */
export const isCardExpired = (month: string, year: string): boolean =>
  DateTime.fromFormat(`${year}-${month}-01`, 'yyyy-MM-dd') < DateTime.now().startOf('month');

export const isSavedCardExpired = ({expiryMonth, expiryYear}: Expiry<number | string>): boolean =>
  isCardExpired(twoDigits(expiryMonth), fourDigits(expiryYear));
