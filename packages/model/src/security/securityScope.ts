/*
 * Names the scopes and derives their type, list and check from one object, so a scope added there
 * is accepted by the check too. The check compares one value, so a text with several, such as
 * "customer staff", has to be split first; signInRedirects.ts takes them as an array.
 */
import {enumValue} from '@kelvo/validation';

/** What a token allows. A request names several, separated by spaces. */
export const SecurityScope = {
  Customer: 'customer',
  Staff: 'staff',
  OnlineAccess: 'online_access',
  ResetPassword: 'reset_password',
  ResetPasswordForgot: 'reset_password_forgot',
  ResetPasswordNew: 'reset_password_new',
  ResetPasswordExisting: 'reset_password_existing',
  CustomerInformation: 'customer_information',
  MedicalInformation: 'medical_information',
  GuestCheckout: 'guest_checkout',
  SetPasswordPreverifiedNhsPatient: 'set_password_preverified_nhs_patient',
  ConfirmUpdatedEmail: 'confirm_updated_email',
  SetEmailPreverifiedNhsPatient: 'set_email_preverified_nhs_patient',
} as const;
export type SecurityScope = (typeof SecurityScope)[keyof typeof SecurityScope];
export const validSecurityScopes = Object.values(SecurityScope);
/** Checks a single scope. */
export const validateSecurityScope = enumValue(SecurityScope);
