/*
 * Names the two roles once and derives the type, the list and the validator from them.
 */
import {enumValue} from '@kelvo/validation';

export const SecurityRole = {
  Staff: 'staff',
  Customer: 'customer',
} as const;
export type SecurityRole = (typeof SecurityRole)[keyof typeof SecurityRole];
export const validSecurityRoles = Object.values(SecurityRole);
export const validateSecurityRole = enumValue(SecurityRole);
