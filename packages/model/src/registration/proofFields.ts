import {enumValue, isoDateTime, model, opaqueText, optional} from '@kelvo/validation';
import {claimantFields} from '../exemptions/claimantFields';
import {ExemptionCode} from '../exemptions/exemptionCode';
import {optionalOrNull} from '../validation/validators';

/** Who the patient is and why they pay nothing for prescriptions, with the files that show it. */
export const proofFields = model({
  proofOfIdentityFileId: optionalOrNull(opaqueText()),
  exemptionCode: optionalOrNull(enumValue(ExemptionCode)),
  exemptionUpdated: optional(isoDateTime()),
  ...claimantFields,
  exemptionEvidenceFileId: optionalOrNull(opaqueText()),
});
