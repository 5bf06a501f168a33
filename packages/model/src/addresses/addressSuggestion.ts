export interface AddressSuggestion {
  suggestion: string;
  udprn: number;
  /** Of one dwelling among several at the same delivery point. */
  umprn?: number;
}
