/** What the footer's running cost is made of. */
export const OrderSummaryOverlay = (_: {onContinue(): Promise<void> | void}) => null;
