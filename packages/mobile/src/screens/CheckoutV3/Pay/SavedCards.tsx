import type {SavedCardsResponse, StoredCard} from '@kelvo/model';
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {SavedPaymentCard} from '../../../components/cards/SavedPaymentCard';
import {t} from '../../../i18n/i18n';
import {useCheckoutCtx} from '../../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType, type NewPaymentCard} from '../../../state/checkoutV3/checkoutV3Reducer';

const styles = StyleSheet.create({
  cards: {gap: 12},
});

/** The card that was just entered, then those of the account. */
export function SavedCards({savedCards}: {savedCards?: SavedCardsResponse}) {
  const {checkoutState, dispatchCheckout} = useCheckoutCtx();
  const {newCard, savedCard: chosen} = checkoutState.selectedPaymentCard ?? {};

  const cards = savedCards?.cards ?? [];

  // It can be chosen again while it is being deleted.
  const isDeleted = Boolean(savedCards && chosen) && !cards.some(({id}) => id === chosen?.id);
  useEffect(() => {
    if (isDeleted)
      dispatchCheckout({type: CheckoutV3ReducerActionType.setPaymentCard, payload: {savedCard: undefined}});
  }, [isDeleted, dispatchCheckout]);

  if (!newCard && cards.length === 0) return null;

  const choose = (payload: {savedCard: StoredCard} | {newCard: NewPaymentCard}) =>
    dispatchCheckout({type: CheckoutV3ReducerActionType.setPaymentCard, payload});

  const askToDelete = (savedCardToDelete: StoredCard) =>
    dispatchCheckout({type: CheckoutV3ReducerActionType.setSavedCardToDelete, payload: {savedCardToDelete}});

  return (
    <View role="radiogroup" aria-label={t('checkout:pay.payment.title')} style={styles.cards}>
      {newCard && (
        <SavedPaymentCard
          card={newCard}
          isSelected={newCard.isSelected}
          onSavedCardPress={card => choose({newCard: card})}
        />
      )}
      {cards.map(card => (
        <SavedPaymentCard
          key={card.id}
          card={card}
          isSelected={card.id === chosen?.id}
          onSavedCardPress={savedCard => choose({savedCard})}
          onDeleteCardPress={askToDelete}
        />
      ))}
    </View>
  );
}
