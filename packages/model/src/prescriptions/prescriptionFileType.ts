/**
 * Names the kinds of prescription file; the type unites the values, not the keys.
 */
export const PrescriptionFileType = {
  PrescriptionToken: 'PRESCRIPTION_TOKEN',
  KelvoInternalRx: 'KELVO_INTERNAL_RX',
} as const;
export type PrescriptionFileType = (typeof PrescriptionFileType)[keyof typeof PrescriptionFileType];
