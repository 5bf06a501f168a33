import {CustomerConsentType, registerCustomerRequestModel} from '@kelvo/model';
import {useFeatureFlags} from '../../../api/FeatureFlagContext';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import {validateRegisterNomination} from '../../../state/forms/registrationForms';
import {useValidatedForm} from '../../../state/forms/useValidatedForm';
import {openOverLogin} from '../../../state/navigation/navigation';
import {useOnboarding} from '../../../state/onboarding/OnboardingContext';
import type {OnboardingState} from '../../../state/onboarding/onboardingReducer';
import {useUsers} from '../../../state/user/UserContext';
import {useRegistrationStep} from '../useRegistrationStep';

interface Consents {
  agreedNomination: boolean;
  agreedMarketingComms: boolean;
}

/** What the pharmacy takes over of a registration into the patient's record. */
const registrationRequest = (answers: OnboardingState) => ({
  ...Object.fromEntries(
    Object.entries(answers).filter(([name, value]) => name in registerCustomerRequestModel && value != null),
  ),
  agreedTermsAndConditions: true,
});

/** Records the consents, and makes the person who registers a patient. */
export function useNomination() {
  const {customers} = useStores();
  const {getCurrentStatus} = useUsers();
  const {trackEvent} = useFeatureFlags();
  const {onboardingState, currentExperiments} = useOnboarding();
  const {isPrivate, run, goOn} = useRegistrationStep('Nomination');
  const form = useValidatedForm<Consents, {agreedNomination: boolean; agreedMarketingComms?: unknown}>(
    validateRegisterNomination,
    {
      mode: 'onChange',
      defaultValues: {agreedNomination: false, agreedMarketingComms: false},
    },
  );

  async function completeRegistration() {
    try {
      await customers.register(registrationRequest(onboardingState));
    } catch (error) {
      logFailure('Could not complete the registration', error);
      // The answer may be all that got lost, and the pharmacy refuses a second registration.
      if (!(await customers.getCustomerWithLatestConsent())) return;
    }
    trackEvent({eventName: 'completed-nomination'});
    // Wherever they are by now: there is nothing left to register.
    openOverLogin('WelcomeToKelvo');
  }

  const submit = form.handleSubmit(async ({agreedNomination, agreedMarketingComms}) => {
    await run(async () => {
      await customers.updateConsent({
        updates: [{consentType: CustomerConsentType.Nomination, consentState: agreedNomination}],
      });
      if (agreedMarketingComms) await customers.updateDataConsent({marketing_emails: true});
      if (isPrivate) {
        await getCurrentStatus();
        goOn();
      } else await completeRegistration();
    });
  });

  return {
    form,
    /** One variant of the registration has asked it earlier. */
    asksForMarketing: !currentExperiments.nominationJourney,
    isDisabled: !form.isValid,
    handleSubmit: () => submit(),
  };
}
