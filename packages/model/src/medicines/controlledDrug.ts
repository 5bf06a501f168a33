/** The schedules of controlled drugs, as far as delivery and pricing tell them apart. */
export const CDType = {
  One: '1',
  Two: '2',
  Three: '3',
  TwoOrThree: '2-3',
  FourOrFive: '4-5',
} as const;
export type CDType = (typeof CDType)[keyof typeof CDType];
/**
 * Includes '2-3', although no single category below maps to it.
 */
export const validCDType = Object.values(CDType);

/** The controlled-drug categories of the NHS dictionary of medicines and devices (dm+d). */
export const ControlDrugCategory = {
  NoControlledDrugStatus: '0000',
  Schedule1CdLic: '0001',
  Schedule2CdExemptSafeCustody: '0003',
  Schedule2Cd: '0002',
  Schedule3CdNoRegisterExemptSafeCustody: '0005',
  Schedule3CdNoRegisterPhenobarbital: '0006',
  Schedule3CdNoRegisterTemazepam: '0007',
  Schedule3CdNoRegister: '0004',
  Schedule4CdAnab: '0008',
  Schedule4CdBenz: '0009',
  Schedule5CdInv: '0010',
} as const;
/**
 * Covers the listed codes only; the lookup below accepts any string, so callers need not narrow a
 * category first.
 */
export type ControlDrugCategory = (typeof ControlDrugCategory)[keyof typeof ControlDrugCategory];

/**
 * NoControlledDrugStatus has no entry, so it gives undefined just like an unknown code, and
 * callers cannot tell the two apart. A category added above needs an entry here as well, as the
 * compiler does not ask for one.
 */
const typeOfCategory = new Map<string, CDType>([
  [ControlDrugCategory.Schedule1CdLic, CDType.One],
  [ControlDrugCategory.Schedule2CdExemptSafeCustody, CDType.Two],
  [ControlDrugCategory.Schedule2Cd, CDType.Two],
  [ControlDrugCategory.Schedule3CdNoRegisterExemptSafeCustody, CDType.Three],
  [ControlDrugCategory.Schedule3CdNoRegisterPhenobarbital, CDType.Three],
  [ControlDrugCategory.Schedule3CdNoRegisterTemazepam, CDType.Three],
  [ControlDrugCategory.Schedule3CdNoRegister, CDType.Three],
  [ControlDrugCategory.Schedule4CdAnab, CDType.FourOrFive],
  [ControlDrugCategory.Schedule4CdBenz, CDType.FourOrFive],
  [ControlDrugCategory.Schedule5CdInv, CDType.FourOrFive],
]);

/**
 * An undefined category is looked up as an empty text, which is no key, and so gives undefined.
 * For example, '0002' and '0003' both give '2', and '0010' gives '4-5'.
 */
export const getCDTypeFromCategory = (category: string | undefined) => typeOfCategory.get(category ?? '');
