import {randomUUID} from 'node:crypto';
import type {CheckoutPaymentInfo, StoredCard} from '@kelvo/model';
import type {Order} from './records';
import type {SignedInRequest} from './routes';
import {card} from './seed/builders';

/**
 * What the card's issuer does with a payment stands in its token: "card-asks-3ds", "card-declined"; all others pay. A
 * saved card can be used again, any other token is good for one payment.
 */
export function pay(
  payment: CheckoutPaymentInfo | undefined,
  {person, pharmacy}: SignedInRequest,
): 'paid' | 'declined' | 'challenged' {
  if (!payment) return 'paid';
  const {token} = payment;
  const {spentTokens} = pharmacy.records;
  if (spentTokens.has(token) || token.includes('declined')) return 'declined';
  if (!person.cards.cards.some(({id}) => id === token)) spentTokens.add(token);
  return token.includes('3ds') ? 'challenged' : 'paid';
}

/** The issuer's page that asks whether it is really the patient who pays. */
export const challengePage = ({headers, person}: SignedInRequest, order: Order): string =>
  `http://${headers.host}/dev/3ds/${person.id}/${order.id}`;

const schemes: Record<string, string> = {3: 'American Express', 5: 'Mastercard'};

/** Kept under an id that still tells what its issuer does, as its token did. "5x4444" in it is the masked number. */
export function newCard(token: string, details: Partial<StoredCard> = {}): StoredCard {
  const [, firstDigit = '4', last4 = '4242'] = /(\d)x(\d{4})/.exec(token) ?? [];
  return card(`${token}-${randomUUID()}`, {scheme: schemes[firstDigit] ?? 'Visa', last4, ...details});
}
