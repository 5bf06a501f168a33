import type {SavedCardsResponse} from '@kelvo/model';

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
