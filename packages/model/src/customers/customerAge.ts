import {DateTime} from 'luxon';

/** In whole years. Nobody's age is known without a date of birth. */
export function getCustomerAge({dateOfBirth}: {dateOfBirth?: Date | string | null}): number | undefined {
  if (!dateOfBirth) return undefined;
  // The day of birth is stored as a day in UTC; a birthday begins at the local midnight.
  const birth = DateTime.fromJSDate(new Date(dateOfBirth), {zone: 'utc'}).setZone('local', {keepLocalTime: true});
  return Math.floor(DateTime.now().diff(birth, 'years').years);
}
