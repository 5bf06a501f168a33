import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useRef} from 'react';
import {logFailure} from '../../../api/logFailure';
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
import {useCardLists} from '../../../state/queries/accountQueries';

/** Loads the saved cards when the screen opens, and when the patient returns to it after a load that failed. */
function useLoadCards() {
  const {loadCards} = useCardLists();
  const hasFailed = useRef(false);

  const load = useCallback(async () => {
    hasFailed.current = false;
    try {
      await loadCards();
    } catch (error) {
      hasFailed.current = true;
      logFailure('Failed to fetch cards', error);
      showToast({type: 'warning', text1: t('profile:profile.paymentMethods.cardDetails.failedToFetchCards')});
      throw error;
    }
  }, [loadCards]);
  const {status, execute} = useAsync(load);

  useFocusEffect(
    useCallback(() => {
      if (hasFailed.current) execute();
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
