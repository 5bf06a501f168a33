import {model, optional, text} from '@kelvo/validation';

/** What brought the person to the pharmacy: another patient, or a campaign. */
export const referralFields = model({
  referralTransactionId: optional(text()),
  utmMedium: optional(text()),
  utmSource: optional(text()),
  utmCampaign: optional(text()),
  utmTerm: optional(text()),
});
