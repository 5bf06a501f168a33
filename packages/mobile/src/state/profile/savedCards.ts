import type {SavedCardsResponse, StoredCard} from '@kelvo/model';

export const formatDefaultSavedCardToTopOfList = <Card extends {id: string}>(cards: Card[], id: string): Card[] => [
  ...cards.filter(card => card.id === id),
  ...cards.filter(card => card.id !== id),
];

export function withoutSavedCard(savedCards: SavedCardsResponse | null | undefined, id: string): SavedCardsResponse {
  if (!savedCards?.cards?.length) return {...savedCards, cards: [], defaultCard: '', lastUsedCard: ''};
  const unlessRemoved = (cardId: string) => (cardId === id ? '' : cardId);
  return {
    ...savedCards,
    cards: savedCards.cards.filter(card => card.id !== id),
    defaultCard: unlessRemoved(savedCards.defaultCard),
    lastUsedCard: unlessRemoved(savedCards.lastUsedCard),
  };
}

/** A new or changed card stands last. */
export const withSavedCard = (savedCards: SavedCardsResponse, card: StoredCard): SavedCardsResponse => ({
  ...savedCards,
  cards: [...(savedCards.cards ?? []).filter(({id}) => id !== card.id), card],
});

/** Changed cards in the order that they had before; a new one stands last. */
export function inOrderOf({cards: before}: SavedCardsResponse, changed: SavedCardsResponse): SavedCardsResponse {
  const places = new Map(before?.map(({id}, place) => [id, place]));
  const placeOf = ({id}: {id: string}) => places.get(id) ?? places.size;
  return {...changed, cards: [...(changed.cards ?? [])].sort((one, other) => placeOf(one) - placeOf(other))};
}
