const withFourDigits = ['AMEX', 'AMERICAN EXPRESS'];

/** How many digits a card's security code has. */
export const securityCodeLength = ({scheme}: {scheme?: string}) =>
  withFourDigits.includes(scheme?.toUpperCase() ?? '') ? 4 : 3;
