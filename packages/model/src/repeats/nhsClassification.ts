/** How the NHS prescribes a medicine. */
export const NhsClassification = {
  Acute: 'ACUTE',
  Repeat: 'REPEAT',
} as const;
export type NhsClassification = (typeof NhsClassification)[keyof typeof NhsClassification];
