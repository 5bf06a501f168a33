import {is, model, modelValidator, notProvided} from '@kelvo/validation';
import {claimantFields} from './claimantFields';
import {ExemptionCode, validExemptions} from './exemptionCode';
import {isBenefitExemption} from './exemptionGroups';

/** What the patient sends to declare an exemption, or "none" to pay for prescriptions. */
export interface ExemptionUpdate {
  exemptionCode: ExemptionCode | 'none';
  /** These three belong to the exemptions by benefit, and to those only. */
  benefitClaimant?: string;
  claimantDateOfBirth?: string;
  claimantNiNumber?: string;
}

export const updateExemptionModel = model({
  exemptionCode: is(...validExemptions, 'none'),
  ...claimantFields,
});

const noClaimant = {
  benefitClaimant: notProvided(),
  claimantDateOfBirth: notProvided(),
  claimantNiNumber: notProvided(),
};

export const validateUpdateExemption = modelValidator(updateExemptionModel, ({exemptionCode}) =>
  isBenefitExemption(exemptionCode) ? {} : noClaimant,
);

export const validateUpdateExemptionNotRequiredBenefitClaimant = modelValidator({
  ...updateExemptionModel,
  ...noClaimant,
});

/** Only for a tax credit may the claimant be named. */
export const validateUpdateExemptionTaxCreditBenefitClaimantRequired = modelValidator(
  updateExemptionModel,
  ({exemptionCode}) => (exemptionCode === ExemptionCode.TaxCredit ? {} : noClaimant),
);
