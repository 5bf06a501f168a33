import type {SavedCardsResponse} from '@kelvo/model';
import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useRef} from 'react';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import {t} from '../../../i18n/i18n';
import {applePay} from '../../../platform/applePay';
import {device} from '../../../platform/device';
import {googlePay} from '../../../platform/googlePay';
import {showToast} from '../../../platform/toast';
import {AsyncCallStatus, useAsync} from '../../../state/async/useAsync';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useIsWalletAvailable} from '../../../state/payment/useIsWalletAvailable';
import {usePublicKey} from '../../../state/payment/usePublicKey';
import {useProfile} from '../../../state/profile/ProfileContext';
import {ProfileReducerActionType} from '../../../state/profile/profileReducer';
import {useUsers} from '../../../state/user/UserContext';

/**
 * Loads the saved cards when the screen opens. It does again when the patient returns after a load that failed, or to the
 * list that they left: a change may have lost its answer.
 */
function useLoadCards() {
  const {cardStore} = useStores();
  const {profileState, dispatchProfile} = useProfile();
  const email = useUsers().userState.customer?.email;
  const held = useRef(profileState.savedCards);
  held.current = profileState.savedCards;
  const leftWith = useRef<SavedCardsResponse | undefined | 'never left'>('never left');

  const load = useCallback(async () => {
    if (!email) return;
    const before = held.current;
    try {
      const cards = await cardStore.getCards(email);
      // It may lack what the patient has changed since it was asked for.
      if (held.current === before) dispatchProfile({type: ProfileReducerActionType.setSavedCards, payload: cards});
    } catch (error) {
      logFailure('Failed to fetch cards', error);
      showToast({type: 'warning', text1: t('profile:profile.paymentMethods.cardDetails.failedToFetchCards')});
      throw error;
    }
  }, [email, cardStore, dispatchProfile]);
  const {status, execute} = useAsync(load);

  useFocusEffect(
    useCallback(() => {
      if (!leftWith.current || leftWith.current === held.current) execute();
      return () => {
        leftWith.current = held.current;
      };
    }, [execute]),
  );
  return {status, execute};
}

export function usePaymentMethods() {
  const {navigate} = useAppNavigation();
  const {savedCards} = useProfile().profileState;
  const {status, execute} = useLoadCards();
  usePublicKey();
  const isIPhone = device.platform === 'ios';

  return {
    savedCards: savedCards?.cards,
    defaultCard: savedCards?.defaultCard,
    canMakeApplePayPayment: useIsWalletAvailable(isIPhone ? applePay : undefined),
    canMakeGooglePayPayment: useIsWalletAvailable(isIPhone ? undefined : googlePay),
    isLoading: !savedCards && (status === AsyncCallStatus.idle || status === AsyncCallStatus.pending),
    hasFailed: status === AsyncCallStatus.error,
    reload: execute,
    handleCardPress: (id: string) => navigate('Profile', {screen: 'CardDetails', params: {id}}),
    handleAddPaymentPress: () => navigate('Profile', {screen: 'AddNewPaymentMethod'}),
  };
}
