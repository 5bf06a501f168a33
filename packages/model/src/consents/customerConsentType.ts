/**
 * Defines the consent types as constants, a type and a list.
 */
export const CustomerConsentType = {
  Nomination: 'nomination',
} as const;
export type CustomerConsentType = (typeof CustomerConsentType)[keyof typeof CustomerConsentType];
export const validConsentTypes = Object.values(CustomerConsentType);
