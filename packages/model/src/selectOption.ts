/**
 * Pairs a choice's value with the text to display for it.
 */
export interface SelectOption {
  value: string;
  display: string;
}
