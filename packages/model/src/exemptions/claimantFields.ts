import {isoDateOfBirth, model, optional, text} from '@kelvo/validation';

/** Who receives the benefit that exempts the patient. */
export const claimantFields = model({
  benefitClaimant: optional(text()),
  claimantDateOfBirth: optional(isoDateOfBirth()),
  claimantNiNumber: optional(text()),
});
