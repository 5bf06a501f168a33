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
