/** Whom to ask, and how to cancel the order. */
export const NeedHelpModal = () => null;
