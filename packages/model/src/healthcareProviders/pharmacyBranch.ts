/**
 * Lists the known pharmacy branches once; the type and the array of valid values derive from it.
 */
export const KnownPharmacyBranchIds = {
  London: 'London',
  Birmingham: 'Birmingham',
  Manchester: 'Manchester',
} as const;
export type KnownPharmacyBranchIds = (typeof KnownPharmacyBranchIds)[keyof typeof KnownPharmacyBranchIds];
export const validKnownPharmacyBranchIds = Object.values(KnownPharmacyBranchIds);
