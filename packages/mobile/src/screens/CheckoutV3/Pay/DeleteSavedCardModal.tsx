/*
 * Asks for confirmation before a saved card is deleted. The card and the sheet's visibility come
 * from the checkout state, while the deletion goes through the saved cards hook. Confirming starts
 * the deletion, clears the saved card chosen for payment and closes the sheet; cancelling only
 * closes it.
 */
import {StyleSheet} from 'react-native';
import {Button} from '../../../components/Button';
import {SavedPaymentCard} from '../../../components/cards/SavedPaymentCard';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Sheet} from '../../../components/Sheet';
import {t} from '../../../i18n/i18n';
import {useCheckoutCtx} from '../../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType} from '../../../state/checkoutV3/checkoutV3Reducer';
import {useSavedCards} from '../../../state/queries/accountQueries';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

/** Takes the chosen card off the patient's account. */
export function DeleteSavedCardModal() {
  const {checkoutState, dispatchCheckout} = useCheckoutCtx();
  const {savedCardToDelete, isDeleteSavedCardModalVisible} = checkoutState;
  const {deleteCard, isDeletePaymentCardLoading} = useSavedCards();
  // Must stay below the hooks, since React needs the same hooks to run on each render.
  if (!savedCardToDelete) return null;

  // Cancelling and confirming both end in this action. Once the card is gone from the state, the
  // check above draws nothing.
  const close = () => dispatchCheckout({type: CheckoutV3ReducerActionType.resetSavedCardToDelete});

  function confirm() {
    // TypeScript doesn't carry the check above into a function declaration, hence the second one.
    // The deletion isn't awaited, so the sheet is told to close without waiting for the result.
    if (savedCardToDelete) deleteCard(savedCardToDelete.id);
    // Nobody pays with a card that they have deleted.
    dispatchCheckout({type: CheckoutV3ReducerActionType.setPaymentCard, payload: {savedCard: undefined}});
    close();
  }

  // While a deletion is loading, the button is disabled, so a second press can't send another.
  return (
    <Sheet
      isVisible={isDeleteSavedCardModalVisible}
      onClose={close}
      style={styles.sheet}
      testID="delete-saved-card-modal"
    >
      <KelvoText role="heading" variation="H3">
        {t('checkout:pay.cards.deleteSavedCardModal.title')}
      </KelvoText>
      <SavedPaymentCard isDisplay card={savedCardToDelete} contentStyle={styles.card} />
      <Button.Primary
        title={t('checkout:pay.cards.deleteSavedCardModal.deleteButton')}
        handlePress={confirm}
        disabled={isDeletePaymentCardLoading}
        disabledStyle={styles.disabled}
        inProgress={isDeletePaymentCardLoading}
        Icon={TrashCan}
        containerStyle={styles.delete}
        testID="confirm-delete-card"
      />
      <Button.Secondary title={t('checkout:pay.cards.deleteSavedCardModal.cancelButton')} handlePress={close} />
    </Sheet>
  );
}

/**
 * Button takes this as a component, not an element. Defined outside the modal, it keeps its
 * identity between renders and isn't mounted anew each time.
 */
const TrashCan = () => <Icon name="trash-can-outline" size={20} color={Colours.WHITE} />;

const styles = StyleSheet.create({
  sheet: {padding: Sizing.MD, gap: Sizing.MD},
  card: {justifyContent: 'center'},
  delete: {flexDirection: 'row', justifyContent: 'center', gap: Sizing.SM, backgroundColor: Colours.ERROR_800},
  disabled: {opacity: 0.25},
});
