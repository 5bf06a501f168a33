export interface StoredCard {
  /** Also the token of a payment with this card. */
  id: string;
  scheme: string;
  last4?: string | null;
  expiryMonth: number;
  expiryYear: number;
  /** The cardholder's. */
  name?: string;
  /** These four come with a card that was just added. */
  bin?: string;
  type?: string;
  cardCategory?: string;
  cardType?: string;
}

export interface SavedCardsResponse {
  /** Missing for a patient who never had any. */
  cards?: StoredCard[] | null;
  /** A card's id, or an empty text. */
  defaultCard: string;
  /** A card's id, or an empty text. */
  lastUsedCard: string;
}
