/** The pharmacies whose customers were taken over. */
export const KnownHistoricPharmacyId = {
  XQEN: 'XQEN',
  VZL: 'VZL',
  ZUTH: 'ZUTH',
  HOVASTA: 'HOVASTA',
} as const;
export type KnownHistoricPharmacyId = (typeof KnownHistoricPharmacyId)[keyof typeof KnownHistoricPharmacyId];
