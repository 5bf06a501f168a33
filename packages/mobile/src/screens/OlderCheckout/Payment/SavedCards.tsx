import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {DeleteCardModal} from '../../../components/cards/DeleteCardModal';
import {SavedCard} from '../../../components/cards/SavedCard';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {PressableRow} from '../../../components/PressableRow';
import {t} from '../../../i18n/i18n';
import {useCheckout} from '../../../state/olderCheckout/CheckoutContext';
import {Sizing} from '../../../theme/sizing';
import {PaymentFailure} from './PaymentFailure';
import type {useSavedCards} from './useSavedCards';

interface SavedCardsProps {
  savedCards: ReturnType<typeof useSavedCards>;
  /** Opens the form of a new card. */
  onNewCard(): void;
}

const styles = StyleSheet.create({cards: {gap: Sizing.MD}});

const title = ({showsDefault, isSelectingOther}: SavedCardsProps['savedCards']) =>
  (showsDefault && 'yourDefaultPaymentMethod') || (isSelectingOther && 'yourSavedPaymentMethods') || 'yourSavedCards';

export function SavedCards({savedCards, onNewCard}: SavedCardsProps) {
  const {selectedSavedCard} = useCheckout().checkoutState;
  const [isDeleting, setIsDeleting] = useState(false);
  const {shownCards, canSelectOther} = savedCards;
  const [cardToDelete, setCardToDelete] = useState(shownCards[0]);
  return (
    <>
      <KelvoText variation="title2">{t(`order:checkout.paymentDetails.savedCards.${title(savedCards)}`)}</KelvoText>
      <View style={styles.cards} testID="saved-cards-list">
        {shownCards.map(card => (
          <SavedCard
            key={card.id}
            card={card}
            savedCardCvv={savedCards.securityCode}
            handlePress={savedCards.select}
            handleDeleteCardPress={() => {
              setCardToDelete(card);
              setIsDeleting(true);
            }}
            handleCvvUpdate={savedCards.typeSecurityCode}
            PaymentFailureInfo={<PaymentFailure />}
            failedSavedCardId={selectedSavedCard?.token}
          />
        ))}
      </View>
      {canSelectOther ? (
        <PressableRow
          title={t('order:checkout.paymentDetails.savedCards.selectADifferentCard')}
          Icon={<Icon name="wallet-outline" />}
          showSeperator={false}
          onPress={() => savedCards.selectOther(true)}
          testID="select-a-different-card-button"
        />
      ) : (
        <PressableRow
          title={t('order:checkout.paymentDetails.savedCards.useADifferentCard')}
          Icon={<Icon name="credit-card-outline" />}
          showSeperator={false}
          onPress={onNewCard}
          testID="use-a-different-card-button"
        />
      )}
      {cardToDelete && (
        <DeleteCardModal card={cardToDelete} isVisible={isDeleting} handleClose={() => setIsDeleting(false)} />
      )}
    </>
  );
}
