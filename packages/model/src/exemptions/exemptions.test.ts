import {ExemptionCode, validExemptions} from './exemptionCode';
import {isAgeExemption, isBenefitExemption, isCertificateExemption, isPrepaymentExemption} from './exemptionGroups';
import {exemptionDescription, getExemptionStatusPharmacyDescription} from './exemptionTexts';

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
