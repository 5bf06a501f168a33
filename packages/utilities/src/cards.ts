/** A card is good until the end of the month (1 to 12) that it names. */
export function isExpired(month: number, year: number): boolean {
  const now = new Date();
  const thisYear = now.getFullYear();
  return year < thisYear || (year === thisYear && month < now.getMonth() + 1);
}
