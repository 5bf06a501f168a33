import {bool, enumValue, is, isoDateTime, model, opaqueText, optional} from '@kelvo/validation';
import {claimantFields} from '../exemptions/claimantFields';
import {ExemptionCode} from '../exemptions/exemptionCode';
import {optionalOrNull} from '../validation/validators';
import {contactNumberFields} from './contactNumbers';
import {validCrowdCubeStatus} from './crowdCube';

/** What a patient may answer or leave out, on the way through a registration and at its end. */
export const registrationAnswers = model({
  ...contactNumberFields,
  proofOfIdentityFileId: optionalOrNull(opaqueText()),
  exemptionCode: optionalOrNull(enumValue(ExemptionCode)),
  exemptionUpdated: optional(isoDateTime()),
  ...claimantFields,
  exemptionEvidenceFileId: optionalOrNull(opaqueText()),
  isNhsVerified: optionalOrNull(bool()),
  crowdCubeStatus: optional(is(...validCrowdCubeStatus)),
});
