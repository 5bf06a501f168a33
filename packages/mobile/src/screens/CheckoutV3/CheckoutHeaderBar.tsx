/** The head of every step: whose order it is, how far the patient has come, and the way out. */
export const CheckoutHeaderBar = () => null;
