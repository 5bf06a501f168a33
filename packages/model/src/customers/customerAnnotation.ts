/** The tags that staff set on a customer. */
export const CustomerAnnotation = {
  Dosette: 'dosette',
  ElectronicRepeatDispensing: 'erd',
  Talkhealth: 'talkhealth',
  /** Came with the pharmacy of this name. */
  HovastaLegacy: 'hovasta legacy',
} as const;
export type CustomerAnnotation = (typeof CustomerAnnotation)[keyof typeof CustomerAnnotation];
