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
import {ProfileReducerActionType} from '../../../state/profile/profileReducer';

/** "0427" becomes "04/27" while it is typed. */
const maskExpiry = (typed: string) =>
  typed
    .replace(/\D/g, '')
    .slice(0, 4)
    .replace(/^(\d\d)(\d)/, '$1/$2');

/** What can be done with a saved card. Each change that succeeds leads back to the list. */
export function useCardDetails(card: StoredCard, email: string) {
  const {cardStore} = useStores();
  const {profileState, dispatchProfile} = useProfile();
  const {navigate, isFocused} = useAppNavigation();
  const {savedCards} = profileState;

  const hasExpired = savedCardHasExpired(card);
  const expiry = card.expiryMonth && card.expiryYear ? formatSavedCardExpiry(card) : '';
  const [isEditing, setIsEditing] = useState(false);
  const [typedExpiry, setTypedExpiry] = useState('');
  const [isExpiryInvalid, setIsExpiryInvalid] = useState(false);
  const [isDeleting, setIsDeleting] = useState(false);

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
      await cardStore.updateSavedCard(card.id, changes);
      if (savedCards) {
        const others = savedCards.cards?.filter(({id}) => id !== card.id) ?? [];
        const payload = {...savedCards, cards: [...others, {...card, ...changes}]};
        dispatchProfile({type: ProfileReducerActionType.setSavedCards, payload});
      }
      succeed(t('profile:profile.paymentMethods.cardDetails.updateCardToast'));
    } catch (error) {
      fail('Failed to change a card', error, t('profile:profile.paymentMethods.cardDetails.updatedCardToastFailure'));
    }
  }, false);

  const makingDefault = useAsync(async () => {
    try {
      await cardStore.updateDefaultCard({email, default: card.id});
      dispatchProfile({type: ProfileReducerActionType.updateDefaultSavedCard, payload: {id: card.id}});
      succeed(t('profile:profile.paymentMethods.cardDetails.updatedDefaultCardToast'));
    } catch (error) {
      const text = t('profile:profile.paymentMethods.cardDetails.updatedDefaultCardToastFailure');
      fail('Failed to set the default card', error, text);
    }
  }, false);

  return {
    isDefault: savedCards?.defaultCard === card.id,
    hasExpired,
    expiry,
    isEditing,
    typedExpiry,
    isExpiryInvalid,
    isDeleting,
    isSaving: saving.status === AsyncCallStatus.pending,
    isBusy: makingDefault.status === AsyncCallStatus.pending,
    handleEditButton: edit,
    stopEditing,
    handleTypedExpiry: (typed: string) => setTypedExpiry(maskExpiry(typed)),
    handleSaveChanges: saving.execute,
    handleDefaultButton: makingDefault.execute,
    openDeleteSheet: () => setIsDeleting(true),
    closeDeleteSheet: () => setIsDeleting(false),
    async handleDeletePress(id: string) {
      try {
        await cardStore.deleteCard(id);
        succeed(t('profile:profile.paymentMethods.cardDetails.deleteCardToast'));
        dispatchProfile({type: ProfileReducerActionType.removeSavedCard, payload: {id}});
      } catch (error) {
        const text = t('profile:profile.paymentMethods.cardDetails.deleteCardToastFailure');
        fail('Failed to delete a card', error, text);
      }
      setIsDeleting(false);
    },
  };
}
