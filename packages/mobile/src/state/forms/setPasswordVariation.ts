/** What the patient sets a password for. */
export const SetPasswordVariation = {
  Forgot: 'Forgot',
  Create: 'Create',
  General: 'General',
  PreverifiedNHSPatient: 'PreverifiedNHSPatient',
} as const;
export type SetPasswordVariation = (typeof SetPasswordVariation)[keyof typeof SetPasswordVariation];
