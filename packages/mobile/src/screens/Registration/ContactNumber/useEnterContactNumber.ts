import {useCallback, useEffect, useState} from 'react';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import {validateContactNumber} from '../../../state/forms/registrationForms';
import {useValidatedForm} from '../../../state/forms/useValidatedForm';
import {useOnboarding} from '../../../state/onboarding/OnboardingContext';
import {useUsers} from '../../../state/user/UserContext';
import {usePrefill} from '../usePrefill';
import {useRegistrationStep} from '../useRegistrationStep';

interface ContactNumbers {
  mobile: string;
  landline: string;
  agreedMarketingComms: boolean;
}

interface ValidatedNumbers {
  mobile?: string | null;
  landline?: string | null;
}

const useContactNumberForm = () =>
  useValidatedForm<ContactNumbers, ValidatedNumbers>(validateContactNumber, {
    mode: 'onTouched',
    defaultValues: {mobile: '', landline: '', agreedMarketingComms: false},
  });
export type ContactNumberForm = ReturnType<typeof useContactNumberForm>;

/** What the patient has agreed to before, and what they agree to now. The step goes on without waiting for it. */
function useMarketingConsent(isAsked: boolean) {
  const {customers} = useStores();
  const [consent, setConsent] = useState<boolean>();

  useEffect(() => {
    if (!isAsked) return;
    customers
      .getDataConsent()
      .then(({marketing_emails}) => setConsent(marketing_emails))
      .catch(error => logFailure('Failed to get data consent', error));
  }, [isAsked, customers]);

  const update = useCallback(
    async (marketing_emails: boolean) => {
      setConsent(marketing_emails);
      try {
        await customers.updateDataConsent({marketing_emails});
      } catch (error) {
        logFailure('Failed to update data consent', error);
        setConsent(!marketing_emails);
      }
    },
    [customers],
  );
  return {consent, update};
}

export function useEnterContactNumber() {
  const {onboardingState, currentExperiments} = useOnboarding();
  const {customer} = useUsers().userState;
  const {save, isSaving} = useRegistrationStep('EnterContactNumber');
  const [showWarningModal, setShowWarningModal] = useState(false);
  const asksForMarketing = Boolean(currentExperiments.nominationJourney);
  const marketing = useMarketingConsent(asksForMarketing);

  const form = useContactNumberForm();
  const markSent = usePrefill(form, {
    mobile: onboardingState.mobile || customer?.mobile,
    landline: onboardingState.landline || customer?.landline,
    agreedMarketingComms: marketing.consent,
  });
  const [mobile, landline] = form.watch(['mobile', 'landline']);

  function submit(mayLackMobile: boolean) {
    if (asksForMarketing) marketing.update(form.getValues('agreedMarketingComms'));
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
    asksForMarketing,
    isSaving,
    isDisabled: !(mobile || landline) || !form.isValid || isSaving,
    handleContinue: () => submit(false),
    handleContinueAnyway: () => submit(true),
    showWarningModal,
    hideWarningModal: () => setShowWarningModal(false),
  };
}
