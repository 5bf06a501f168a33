/** Of the back office's stored parameters. */
export const ParameterKeys = {
  /** From which date the stock-ordering system is read next. */
  BrevixNextFromDate: 'brevix.nextFromDate',
} as const;
export type ParameterKeys = (typeof ParameterKeys)[keyof typeof ParameterKeys];
