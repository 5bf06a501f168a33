import type {StoredCard} from '@kelvo/model';
import {useCallback} from 'react';
import {StyleSheet, View} from 'react-native';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {t} from '../../i18n/i18n';
import {showToast} from '../../platform/toast';
import {readAgain} from '../../state/async/readAgain';
import {AsyncCallStatus, useAsync} from '../../state/async/useAsync';
import {useCheckout} from '../../state/olderCheckout/CheckoutContext';
import {CheckoutActionTypes} from '../../state/olderCheckout/checkoutReducer';
import {withoutSavedCard} from '../../state/profile/savedCards';
import {useCardLists} from '../../state/queries/accountQueries';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';
import {Button} from '../Button';
import {KelvoText} from '../KelvoText';
import {Sheet} from '../Sheet';
import {SheetHeader} from '../SheetHeader';
import {SavedCard} from './SavedCard';

interface DeleteCardModalProps {
  card: StoredCard;
  isVisible: boolean;
  handleClose(): void;
}

/** Takes a card off the account and off the list of the older checkout. */
export function DeleteCardModal({card, isVisible, handleClose}: DeleteCardModalProps) {
  const {cardStore} = useStores();
  const {changeCards} = useCardLists();
  const {checkoutState, dispatchCheckout, fetchCheckoutDetails} = useCheckout();
  const {id: orderId, savedCards} = checkoutState.checkoutDetails?.data ?? {};

  const remove = useCallback(async () => {
    try {
      await changeCards(
        () => cardStore.deleteCard(card.id),
        held => withoutSavedCard(held, card.id),
      );
      dispatchCheckout({type: CheckoutActionTypes.DeleteSavedCard, payload: withoutSavedCard(savedCards, card.id)});
      showToast({type: 'success', text1: t('general:deleteCard.deleteCardToastMessage')});
    } catch (error) {
      logFailure('Could not delete the card', error);
      // It may have gone all the same.
      if (orderId) await readAgain(fetchCheckoutDetails(orderId));
      showToast({type: 'warning', text1: t('general:deleteCard.deleteCardFailureToastMessage')});
    }
    handleClose();
  }, [cardStore, changeCards, card, orderId, savedCards, dispatchCheckout, fetchCheckoutDetails, handleClose]);
  const {status, execute} = useAsync(remove, false);
  const isBusy = status === AsyncCallStatus.pending;

  return (
    <Sheet isVisible={isVisible} onClose={handleClose} isBusy={isBusy} testID="delete-card-modal">
      <SheetHeader title={t('general:deleteCard.title')} />
      <View style={styles.body}>
        <KelvoText variation="body1">{t('general:deleteCard.details')}</KelvoText>
        <SavedCard card={card} cardTestId={`delete-saved-card-modal-${card.id}`} />
        <View style={styles.buttons}>
          <Button.Secondary title="Cancel" handlePress={handleClose} disabled={isBusy} containerStyle={styles.button} />
          <Button.Primary
            title="Delete"
            handlePress={execute}
            disabled={isBusy}
            inProgress={isBusy}
            containerStyle={[styles.button, styles.delete]}
            testID="delete-card-modal-delete-button"
          />
        </View>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  body: {padding: Sizing.MD, gap: Sizing.MD},
  buttons: {flexDirection: 'row', gap: Sizing.MD},
  button: {flex: 1},
  delete: {backgroundColor: Colours.ERROR_800},
});
