/**
 * Lists the kinds of product, with a type of the same name for their values.
 */
export const PrescribableType = {
  Unknown: 'Unknown',
  Generic: 'Generic',
  Brand: 'Brand',
} as const;
export type PrescribableType = (typeof PrescribableType)[keyof typeof PrescribableType];
