import type {StoredCard} from '@kelvo/model';
import {useState} from 'react';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import {t} from '../../../i18n/i18n';
import {showToast} from '../../../platform/toast';
import {AsyncCallStatus, useAsync} from '../../../state/async/useAsync';
import {formatSavedCardExpiry, isValidExpiryDate, savedCardHasExpired} from '../../../state/dates/cardExpiry';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useOwnBack} from '../../../state/navigation/useOwnBack';
import {useProfile} from '../../../state/profile/ProfileContext';
import {withoutSavedCard, withSavedCard} from '../../../state/profile/savedCards';
import {useCardLists} from '../../../state/queries/accountQueries';

/** "0427" becomes "04/27" while it is typed. */
const maskExpiry = (typed: string) =>
  typed
    .replace(/\D/g, '')
    .slice(0, 4)
    .replace(/^(\d\d)(\d)/, '$1/$2');

/** What can be done with a saved card. Each change that succeeds leads back to the list. */
export function useCardDetails(card: StoredCard, email: string) {
  const {cardStore} = useStores();
  const {savedCards} = useProfile().profileState;
  const {changeCards} = useCardLists();
  const {navigate, isFocused} = useAppNavigation();

  const hasExpired = savedCardHasExpired(card);
  const expiry = card.expiryMonth && card.expiryYear ? formatSavedCardExpiry(card) : '';
  const [isEditing, setIsEditing] = useState(false);
  const [typedExpiry, setTypedExpiry] = useState('');
  const [isExpiryInvalid, setIsExpiryInvalid] = useState(false);
  const [isSheetOpen, setIsSheetOpen] = useState(false);

  function succeed(text1: string) {
    showToast({type: 'success', text1});
    if (isFocused()) navigate('Profile', {screen: 'PaymentMethods'});
  }
  function fail(what: string, error: unknown, text1: string) {
    logFailure(what, error);
    showToast({type: 'warning', text1});
  }

  function edit() {
    setTypedExpiry(expiry);
    setIsExpiryInvalid(hasExpired);
    setIsEditing(true);
  }
  const stopEditing = () => setIsEditing(false);
  useOwnBack(isEditing, stopEditing);

  const saving = useAsync(async () => {
    const [month, year] = typedExpiry.split('/');
    if (year !== undefined && !isValidExpiryDate({expiryMonth: month, expiryYear: year})) {
      setIsExpiryInvalid(true);
      return;
    }
    try {
      if (year === undefined) throw new Error('The expiry has no year');
      setIsExpiryInvalid(false);
      const changes = {expiryMonth: Number(month), expiryYear: 2000 + Number(year)};
      await changeCards(
        () => cardStore.updateSavedCard(card.id, changes),
        held => {
          const saved = held.cards?.find(({id}) => id === card.id);
          return saved ? withSavedCard(held, {...saved, ...changes}) : held;
        },
      );
      succeed(t('profile:profile.paymentMethods.cardDetails.updateCardToast'));
    } catch (error) {
      fail('Failed to change a card', error, t('profile:profile.paymentMethods.cardDetails.updatedCardToastFailure'));
    }
  }, false);

  const makingDefault = useAsync(async () => {
    try {
      await changeCards(
        () => cardStore.updateDefaultCard({email, default: card.id}),
        held => ({...held, defaultCard: card.id}),
      );
      succeed(t('profile:profile.paymentMethods.cardDetails.updatedDefaultCardToast'));
    } catch (error) {
      const text = t('profile:profile.paymentMethods.cardDetails.updatedDefaultCardToastFailure');
      fail('Failed to set the default card', error, text);
    }
  }, false);

  const deleting = useAsync(async () => {
    try {
      await changeCards(
        () => cardStore.deleteCard(card.id),
        held => withoutSavedCard(held, card.id),
      );
      succeed(t('profile:profile.paymentMethods.cardDetails.deleteCardToast'));
    } catch (error) {
      fail('Failed to delete a card', error, t('profile:profile.paymentMethods.cardDetails.deleteCardToastFailure'));
    }
    setIsSheetOpen(false);
  }, false);

  return {
    isDefault: savedCards?.defaultCard === card.id,
    hasExpired,
    expiry,
    isEditing,
    typedExpiry,
    isExpiryInvalid,
    isSaving: saving.status === AsyncCallStatus.pending,
    isBusy: makingDefault.status === AsyncCallStatus.pending,
    handleEditButton: edit,
    stopEditing,
    handleTypedExpiry: (typed: string) => setTypedExpiry(maskExpiry(typed)),
    handleSaveChanges: saving.execute,
    handleDefaultButton: makingDefault.execute,
    isSheetOpen,
    isDeleting: deleting.status === AsyncCallStatus.pending,
    openDeleteSheet: () => setIsSheetOpen(true),
    closeDeleteSheet: () => setIsSheetOpen(false),
    handleDeletePress: deleting.execute,
  };
}
