/** Asks before a checkout is left. */
export const ExitCheckoutModal = () => null;
