import type {Validator} from '@kelvo/validation';
import {ExemptionCode, validExemptions} from './exemptionCode';
import {isAgeExemption, isBenefitExemption, isCertificateExemption, isPrepaymentExemption} from './exemptionGroups';
import {exemptionDescription, getExemptionStatusPharmacyDescription} from './exemptionTexts';
import {
  validateUpdateExemption,
  validateUpdateExemptionNotRequiredBenefitClaimant,
  validateUpdateExemptionTaxCreditBenefitClaimantRequired,
} from './exemptionUpdate';

test.each([
  ['A', 'age'],
  ['B', 'age'],
  ['D', 'certificate'],
  ['E', 'certificate'],
  ['F', 'certificate prepayment'],
  ['G', 'certificate'],
  ['H', 'benefit'],
  ['K', 'benefit'],
  ['L', 'certificate'],
  ['M', 'benefit'],
  ['S', 'benefit'],
  ['U', 'certificate'],
  ['W', 'certificate prepayment'],
  ['none', ''],
  [undefined, ''],
])('exemption %s is by: %s', (code, groups) => {
  const found = [
    isAgeExemption(code) && 'age',
    isBenefitExemption(code) && 'benefit',
    isCertificateExemption(code) && 'certificate',
    isPrepaymentExemption(code) && 'prepayment',
  ];
  expect(found.filter(Boolean).join(' ')).toBe(groups);
});

test('every exemption has its two texts, each under its own letter', () => {
  const pharmacyTexts = getExemptionStatusPharmacyDescription();
  expect(pharmacyTexts.map(({value}) => value).join('')).toBe('ABDEFGLHKMSUW');
  expect(pharmacyTexts.every(({value, display}) => display.startsWith(`${value} `))).toBe(true);
  expect(validExemptions.join('')).toBe('ABDEFGHKLMSUW');
  expect(Object.keys(exemptionDescription)).toEqual(validExemptions);
  expect(exemptionDescription[ExemptionCode.HC2]).toContain('HC2');
});

describe('the claimant of a benefit', () => {
  const named = {benefitClaimant: 'Ann Lee', claimantDateOfBirth: '1980-02-29', claimantNiNumber: 'QQ123456C'};
  const accepts = (validate: Validator, exemptionCode: string, claimant: object) =>
    validate({value: {exemptionCode, ...claimant}, options: {parse: true}}).errors.length === 0;

  test.each([
    ['H', true, false],
    ['K', true, false],
    ['M', true, true],
    ['S', true, false],
    ['U', false, false],
    ['A', false, false],
    ['none', false, false],
  ])('may be named for %s: %s, for a tax credit only: %s, and never has to be', (code, always, forTaxCredit) => {
    expect(accepts(validateUpdateExemption, code, named)).toBe(always);
    expect(accepts(validateUpdateExemptionTaxCreditBenefitClaimantRequired, code, named)).toBe(forTaxCredit);
    expect(accepts(validateUpdateExemptionNotRequiredBenefitClaimant, code, named)).toBe(false);
    for (const validate of [
      validateUpdateExemption,
      validateUpdateExemptionTaxCreditBenefitClaimantRequired,
      validateUpdateExemptionNotRequiredBenefitClaimant,
    ]) {
      expect(accepts(validate, code, {benefitClaimant: null})).toBe(true);
    }
  });
});
