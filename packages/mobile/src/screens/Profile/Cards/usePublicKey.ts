import {useCallback} from 'react';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import {AsyncCallStatus, useAsync} from '../../../state/async/useAsync';
import {useProfile} from '../../../state/profile/ProfileContext';
import {ProfileReducerActionType} from '../../../state/profile/profileReducer';

/** The card processor's, without which no card can be entered. Loaded once for each patient. */
export function usePublicKey() {
  const {settings} = useStores();
  const {profileState, dispatchProfile} = useProfile();
  const isMissing = !profileState.checkoutDotComPublicKey;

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
  return {isMissing, hasFailed: status === AsyncCallStatus.error, reload: execute};
}
