/** Titan's code for the pharmacy that a patient nominated. */
export const TitanNominatedPharmacyType = {
  NominatedPharmacy: 'P1',
} as const;
export type TitanNominatedPharmacyType = (typeof TitanNominatedPharmacyType)[keyof typeof TitanNominatedPharmacyType];

export enum TitanNominationUpdateMode {
  added = 0,
  altered = 1,
  removed = 2,
}
