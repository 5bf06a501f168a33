/** The card schemes that the app knows. Each number also maps back to its name. */
export enum PaymentCards {
  mastercard,
  visa,
  maestro,
  amex,
}
