import {useCallback} from 'react';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {AsyncCallStatus, useAsync} from '../async/useAsync';
import {useProfile} from '../profile/ProfileContext';
import {ProfileReducerActionType} from '../profile/profileReducer';

/** The card processor's, without which no card can be entered. Loaded once for each patient. */
export function usePublicKey() {
  const {settings} = useStores();
  const {profileState, dispatchProfile} = useProfile();
  const publicKey = profileState.checkoutDotComPublicKey;
  const isMissing = !publicKey;

  const load = useCallback(async () => {
    if (!isMissing) return;
    try {
      const {checkoutDotComPublicKey} = await settings.getPaymentSettings();
      dispatchProfile({type: ProfileReducerActionType.setCheckoutDotComPublicKey, payload: checkoutDotComPublicKey});
    } catch (error) {
      logFailure('Failed to load the public key', error);
      throw error;
    }
  }, [isMissing, settings, dispatchProfile]);
  const {status, execute} = useAsync(load);
  return {publicKey, isMissing, hasFailed: status === AsyncCallStatus.error, reload: execute};
}
