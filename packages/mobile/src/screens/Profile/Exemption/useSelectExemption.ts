import {FeatureFlags} from '@kelvo/feature-flags';
import {ExemptionCode, type ExemptionUpdate} from '@kelvo/model';
import {useState} from 'react';
import {useFeatureFlags} from '../../../api/FeatureFlagContext';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import {t} from '../../../i18n/i18n';
import {showToast} from '../../../platform/toast';
import {AsyncCallStatus, useAsync} from '../../../state/async/useAsync';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useUsers} from '../../../state/user/UserContext';
import {UserActionTypes} from '../../../state/user/userReducer';

const {Prepayment, HRTPrePaymentCertification} = ExemptionCode;
/** The commonest one first. */
const codes = [Prepayment, ...Object.values(ExemptionCode).filter(code => code !== Prepayment)];

/** Records how the patient pays, and leads back to where they see it. */
function useSaveExemption(handleEnd: () => void) {
  const {customers} = useStores();
  const {dispatchUsers, getCurrentStatus} = useUsers();
  const {navigate, isFocused} = useAppNavigation();

  const {status, execute} = useAsync(async (update: ExemptionUpdate) => {
    const exemptionCode = update.exemptionCode === 'none' ? null : update.exemptionCode;
    try {
      const changed = await customers.updateExemption(update);
      // The pharmacy may leave out an exemption that has ended.
      dispatchUsers({type: UserActionTypes.SetCustomer, payload: held => ({...held, exemptionCode, ...changed})});
      handleEnd();
      showToast({type: 'success', text1: t('profile:confirmExemption.successToast')});
      if (isFocused()) navigate('Profile', {screen: 'MedicalInfo'});
    } catch (error) {
      logFailure('Failed to update the exemption', error);
      handleEnd();
      showToast({type: 'warning', text1: t('profile:confirmExemption.failureToast')});
      // Only the answer may have been lost.
      getCurrentStatus();
    }
  }, false);
  return {save: execute, isSaving: status === AsyncCallStatus.pending};
}

export function useSelectExemption(current?: ExemptionCode) {
  const {activeFlags} = useFeatureFlags();
  const [chosen, setChosen] = useState<ExemptionCode>();
  const [isConfirming, setIsConfirming] = useState(false);
  const stopConfirming = () => setIsConfirming(false);
  const {save, isSaving} = useSaveExemption(stopConfirming);

  const hasHrtCertificates = activeFlags[FeatureFlags.HRTPrePaymentCertificationExemption];
  return {
    /** All but the current one. */
    offered: codes.filter(code => code !== current && (code !== HRTPrePaymentCertification || hasHrtCertificates)),
    chosen,
    choose(code: ExemptionCode) {
      setChosen(code);
      setIsConfirming(true);
    },
    isConfirming,
    stopConfirming,
    /** What was typed for it goes with it. */
    forgetChosen: () => setChosen(undefined),
    isSaving,
    save,
    savePaying: () => save({exemptionCode: 'none'}),
  };
}
