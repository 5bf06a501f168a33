/** The settings that may be changed while the pharmacy runs. */
export const ApplicationSettingId = {
  Signup: 'signup',
} as const;
export type ApplicationSettingId = (typeof ApplicationSettingId)[keyof typeof ApplicationSettingId];
export const allowedApplicationSettingIds = Object.values(ApplicationSettingId);
