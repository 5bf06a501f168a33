/**
 * Lists the types and treatment types that a prescription can have, as constants, types and arrays
 * of values. The spelling of the values follows no single pattern, as 'directfromgp' beside
 * 'PrivateSale' shows, so take a value from its constant instead of forming it from the key.
 */
export const PrescriptionType = {
  Repeat: 'repeat',
  DirectFromGP: 'directfromgp',
  PGD: 'PGD',
  PrivateSale: 'PrivateSale',
} as const;
export type PrescriptionType = (typeof PrescriptionType)[keyof typeof PrescriptionType];
export const validPrescriptionType = Object.values(PrescriptionType);

export const PrescriptionTreatmentType = {
  Acute: 'acute',
  RepeatPrescribing: 'repeat_prescribing',
  RepeatDispensing: 'repeat_dispensing',
  DelayedPrescribing: 'delayed_prescribing',
} as const;
export type PrescriptionTreatmentType = (typeof PrescriptionTreatmentType)[keyof typeof PrescriptionTreatmentType];
export const validPrescriptionTreatmentType = Object.values(PrescriptionTreatmentType);
