// Codes of the NHS dictionary of medicines and devices (dm+d).

export const AvailabilityRestrictionCode = {
  None: '0001',
  RestrictedAvailability: '0002',
  IndividualPatientSupply: '0003',
  Imported: '0004',
  ClinicalTrial: '0005',
  Special: '0006',
  Extemp: '0007',
  HospitalOnly: '0008',
  NotAvailable: '0009',
} as const;
/**
 * The union of the code strings, not of the key names.
 */
export type AvailabilityRestrictionCode =
  (typeof AvailabilityRestrictionCode)[keyof typeof AvailabilityRestrictionCode];

/**
 * These codes overlap with the ones above: '0003' is POM here but IndividualPatientSupply there,
 * so a bare code means nothing without its list.
 */
export const PrescribablePackLegalCategory = {
  GSL: '0001',
  P: '0002',
  POM: '0003',
  NotApplicable: '0004',
} as const;
export type PrescribablePackLegalCategory =
  (typeof PrescribablePackLegalCategory)[keyof typeof PrescribablePackLegalCategory];
