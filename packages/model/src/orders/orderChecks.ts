import {KnownHealthcareProviderId} from '../healthcareProviders/knownHealthcareProviderId';

export const isNhsOrder = (order: {healthcareProviderId?: string}): boolean =>
  order.healthcareProviderId === KnownHealthcareProviderId.NHS;

/** Against the items and the state that the checkout began with. */
export function orderHasChangedDuringCheckout(
  order: {items: {id: string}[]; state: string},
  itemIds: string[],
  state: string,
): boolean {
  const present = new Set(order.items.map(item => item.id));
  const seen = new Set(itemIds);
  return order.state !== state || present.size !== seen.size || itemIds.some(id => !present.has(id));
}
