import {useState} from 'react';
import {validateContactNumber} from '../../../state/forms/registrationForms';
import {useValidatedForm} from '../../../state/forms/useValidatedForm';
import {useOnboarding} from '../../../state/onboarding/OnboardingContext';
import {useUsers} from '../../../state/user/UserContext';
import {useMarketingConsent} from '../useMarketingConsent';
import {usePrefill} from '../usePrefill';
import {useRegistrationStep} from '../useRegistrationStep';

interface ContactNumbers {
  mobile: string;
  landline: string;
}

interface ValidatedNumbers {
  mobile?: string | null;
  landline?: string | null;
}

const useContactNumberForm = () =>
  useValidatedForm<ContactNumbers, ValidatedNumbers>(validateContactNumber, {
    mode: 'onTouched',
    defaultValues: {mobile: '', landline: ''},
  });
export type ContactNumberForm = ReturnType<typeof useContactNumberForm>;

export function useEnterContactNumber() {
  const {onboardingState, currentExperiments} = useOnboarding();
  const {customer} = useUsers().userState;
  const {save, isSaving} = useRegistrationStep('EnterContactNumber');
  const [showWarningModal, setShowWarningModal] = useState(false);
  const asksForMarketing = Boolean(currentExperiments.nominationJourney);
  const {save: saveMarketing, ...marketing} = useMarketingConsent({isRead: asksForMarketing});

  const form = useContactNumberForm();
  const markSent = usePrefill(form, {
    mobile: onboardingState.mobile || customer?.mobile,
    landline: onboardingState.landline || customer?.landline,
  });
  const [mobile, landline] = form.watch(['mobile', 'landline']);

  function submit(mayLackMobile: boolean) {
    // The step goes on without waiting for it.
    if (asksForMarketing) saveMarketing();
    markSent();
    return form.handleSubmit(async numbers => {
      if (landline && !mobile && !mayLackMobile) {
        setShowWarningModal(true);
        return;
      }
      setShowWarningModal(false);
      await save({mobile: numbers.mobile, landline: numbers.landline});
    })();
  }

  return {
    form,
    marketing: asksForMarketing && marketing,
    isSaving,
    isDisabled: !(mobile || landline) || !form.isValid || isSaving,
    handleContinue: () => submit(false),
    handleContinueAnyway: () => submit(true),
    showWarningModal,
    hideWarningModal: () => setShowWarningModal(false),
  };
}
