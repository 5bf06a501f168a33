/*
 * Checks the requests for a sign-in redirect in tests, one for patients and one for staff. Both
 * spread the same base fields: the scopes, the role and the identity provider. The patient's adds
 * personal details and the staff's an email.
 */
import {
  array,
  enumValue,
  isoDateOfBirth,
  model,
  modelValidator,
  nullable,
  text,
  type Validated,
} from '@kelvo/validation';
import {DelegatedAuthIdentityProvider} from '../auth/identityProvider';
import {contactNumberFields} from '../customers/contactNumbers';
import {validateSecurityRole} from '../security/securityRole';
import {validateSecurityScope} from '../security/securityScope';

// A test signs in as if an identity provider had sent the person back to the pharmacy.

export const validDelegatedAuthIdentityProviders = Object.values(DelegatedAuthIdentityProvider);
/**
 * Accepts one provider from the same object that the list above is taken from.
 */
export const validatevalidDelegatedAuthIdentityProvider = enumValue(DelegatedAuthIdentityProvider);

/**
 * Shared by both requests, so a field added here becomes part of each. The scopes come as an array
 * and are checked one by one.
 */
const signInFields = model({
  requestedScopes: array(validateSecurityScope),
  securityRole: validateSecurityRole,
  delegatedAuthIdentityProvider: validatevalidDelegatedAuthIdentityProvider,
});

/** With what the provider would tell of the patient. */
export const getAuthCodeRedirectUri = model({
  ...signInFields,
  mobile: contactNumberFields.mobile,
  dateOfBirth: isoDateOfBirth(),
  gpName: nullable(text()),
  nhsNumber: nullable(text()),
});
export type GetAuthCodeRedirectUri = Validated<typeof getAuthCodeRedirectUri>;
export const validateGetAuthCodeRedirectUri = modelValidator(getAuthCodeRedirectUri);

/**
 * Nothing here ties the role to the kind of request: the patient role passes in the staff request
 * too.
 */
export const getStaffAuthCodeRedirectUri = model({
  ...signInFields,
  email: text(),
});
export type GetStaffAuthCodeRedirectUri = Validated<typeof getStaffAuthCodeRedirectUri>;
export const validateGetStaffAuthCodeRedirectUri = modelValidator(getStaffAuthCodeRedirectUri);
