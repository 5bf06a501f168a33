/** What staff still have to do for a customer. */
export const CustomerActionRequired = {
  AddMedicationCycle: 'Add medication cycle',
  ManuallyAddRepeats: 'Manually add repeats',
} as const;
export type CustomerActionRequired = (typeof CustomerActionRequired)[keyof typeof CustomerActionRequired];
