import {FeatureFlags} from '@kelvo/feature-flags';
import {ExemptionCode, type ExemptionUpdate} from '@kelvo/model';
import {useIsMutating, useMutation, useQueryClient} from '@tanstack/react-query';
import {useState} from 'react';
import {useFeatureFlags} from '../../../api/FeatureFlagContext';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import {t} from '../../../i18n/i18n';
import {showToast} from '../../../platform/toast';
import {AsyncCallStatus, useAsync} from '../../../state/async/useAsync';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {ServerStateQueryKeys} from '../../../state/queries/serverState';
import {useUsers} from '../../../state/user/UserContext';

const {Prepayment, HRTPrePaymentCertification} = ExemptionCode;
/** The commonest one first. */
const codes = [Prepayment, ...Object.values(ExemptionCode).filter(code => code !== Prepayment)];

const mutationKey = ['exemption'];

/** Records how the patient pays, and leads back to where they see it. */
function useSaveExemption(handleEnd: () => void) {
  const {customers} = useStores();
  const {changeCustomer} = useUsers();
  const {navigate, isFocused} = useAppNavigation();
  const queries = useQueryClient();
  const {mutateAsync} = useMutation({
    mutationKey,
    mutationFn: (update: ExemptionUpdate) =>
      changeCustomer(
        () => customers.updateExemption(update),
        // An exemption that has ended takes the photo of its certificate with it.
        ['exemptionCode', 'exemptionUpdated', 'exemptionEvidenceFileId'],
      ),
    // The order in the checkout may have another price now, even if the answer was lost.
    onSettled: () => void queries.invalidateQueries({queryKey: [ServerStateQueryKeys.CheckoutOrderSummary]}),
  });
  // Also one that the patient hasn't waited for.
  const isChanging = useIsMutating({mutationKey}) > 0;

  const {status, execute} = useAsync(async (update: ExemptionUpdate) => {
    try {
      await mutateAsync(update);
      handleEnd();
      showToast({type: 'success', text1: t('profile:confirmExemption.successToast')});
      if (isFocused()) navigate('Profile', {screen: 'MedicalInfo'});
    } catch (error) {
      logFailure('Failed to update the exemption', error);
      handleEnd();
      showToast({type: 'warning', text1: t('profile:confirmExemption.failureToast')});
    }
  }, false);
  return {save: execute, isSaving: isChanging || status === AsyncCallStatus.pending};
}

export function useSelectExemption() {
  const current = useUsers().userState.customer?.exemptionCode;
  const {activeFlags} = useFeatureFlags();
  const [chosen, setChosen] = useState<ExemptionCode>();
  const [isConfirming, setIsConfirming] = useState(false);
  const stopConfirming = () => setIsConfirming(false);
  const {save, isSaving} = useSaveExemption(stopConfirming);

  const hasHrtCertificates = activeFlags[FeatureFlags.HRTPrePaymentCertificationExemption];
  return {
    current,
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
