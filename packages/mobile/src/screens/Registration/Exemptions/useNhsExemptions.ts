import {FeatureFlags} from '@kelvo/feature-flags';
import {ExemptionCode} from '@kelvo/model';
import {useState} from 'react';
import {useFeatureFlags} from '../../../api/FeatureFlagContext';
import {useStores} from '../../../api/StoresContext';
import {t} from '../../../i18n/i18n';
import {useOnboarding} from '../../../state/onboarding/OnboardingContext';
import {useUsers} from '../../../state/user/UserContext';
import {useRegistrationStep} from '../useRegistrationStep';

export interface Exemption {
  letter: ExemptionCode;
  reason: string;
}

const reasons = t('register:nhsExemption.exemption.list', {returnObjects: true});
const allExemptions: Exemption[] = Object.values(ExemptionCode).map(letter => ({letter, reason: reasons[letter]}));

export function useNhsExemptions() {
  const {customers} = useStores();
  const {activeFlags} = useFeatureFlags();
  const {changeCustomer} = useUsers();
  const {saveRegistration} = useOnboarding();
  const {isPrivate, run, isSaving, goOn} = useRegistrationStep('NHSExemptions');
  const [hasExemption, setHasExemption] = useState(false);
  const [selectedExemption, setSelectedExemption] = useState<Exemption>();
  const [isConfirming, setIsConfirming] = useState(false);

  const hasHrtCertificates = activeFlags[FeatureFlags.HRTPrePaymentCertificationExemption];

  function save(exemption?: Exemption) {
    setIsConfirming(false);
    const update = {exemptionCode: exemption?.letter ?? 'none'} as const;
    return run(async () => {
      if (isPrivate) {
        await changeCustomer(
          () => customers.updateExemption(update),
          customer => customer,
        );
      } else {
        await saveRegistration({exemptionCode: exemption?.letter}, () =>
          customers.updateRegistrationExemption(update).then(() => undefined),
        );
      }
      goOn();
    });
  }

  return {
    exemptions: allExemptions.filter(
      ({letter}) => letter !== ExemptionCode.HRTPrePaymentCertification || hasHrtCertificates,
    ),
    /** The patient chooses among the exemptions. */
    hasExemption,
    openList: () => setHasExemption(true),
    closeList() {
      setHasExemption(false);
      setSelectedExemption(undefined);
    },
    selectedExemption,
    isConfirming,
    handleSelectExemption(exemption: Exemption) {
      setSelectedExemption(exemption);
      setIsConfirming(true);
    },
    closeConfirmation: () => setIsConfirming(false),
    isSaving,
    savePaying: () => save(),
    saveSelected: () => save(selectedExemption),
  };
}
