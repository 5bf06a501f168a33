export const PrescribingPortalOrderTag = {
  EmergencyContraception: 'emergencyContraception',
  Batch: (first: number | string, second: number | string) => `batch-${first}/${second}`,
  Hovasta: 'hovasta',
} as const;
