/*
 * Decides whether a customer's details should be checked electronically, by laying the update over
 * the stored record.
 */
import type {Customer} from './customer';

const person = ['givenNames', 'familyNames', 'dateOfBirth'] as const;
const address = ['addressPostcode', 'addressStreetName', 'addressStreetNumber', 'addressBuildingName'] as const;

type Details = {[Field in (typeof person)[number] | (typeof address)[number]]?: unknown};

/** Complete details are checked when the address changes; a new name alone is no reason. */
export function shouldCustomerIdentityBeVerifiedByTrulioo(
  customer: Details & Pick<Partial<Customer>, 'isNhsLoginVerified'>,
  update: Details,
  isForced = false,
): boolean {
  // Only undefined falls back to the stored value; null or an empty text counts as cleared.
  const updated = (field: keyof Details) => (update[field] === undefined ? customer[field] : update[field]);
  const isComplete =
    [...person, 'addressPostcode' as const, 'addressStreetName' as const].every(updated) &&
    Boolean(updated('addressStreetNumber') || updated('addressBuildingName'));
  // A cleared field is no move, since the new value must be non-empty.
  const hasMoved = address.some(field => update[field] && update[field] !== customer[field]);

  return !customer.isNhsLoginVerified && isComplete && (isForced || hasMoved);
}
