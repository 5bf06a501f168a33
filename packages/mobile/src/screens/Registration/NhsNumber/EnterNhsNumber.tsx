import {Button} from '../../../components/Button';
import {EnterNhsNumberForm} from '../../../components/EnterNhsNumberForm';
import {t} from '../../../i18n/i18n';
import {validateNhsNumber} from '../../../state/forms/registrationForms';
import {useValidatedForm} from '../../../state/forms/useValidatedForm';
import {useOnboarding} from '../../../state/onboarding/OnboardingContext';
import {useUsers} from '../../../state/user/UserContext';
import {StepButton} from '../StepButton';
import {StepPage} from '../StepPage';
import {usePrefill} from '../usePrefill';
import {useRegistrationStep} from '../useRegistrationStep';

function useEnterNhsNumber() {
  const {onboardingState} = useOnboarding();
  const {customer} = useUsers().userState;
  const {save, goOn} = useRegistrationStep('EnterNhsNumber');
  const form = useValidatedForm<{nhsNumber: string}, {nhsNumber?: string | null}>(validateNhsNumber, {
    mode: 'onChange',
    defaultValues: {nhsNumber: ''},
  });
  usePrefill(form, {nhsNumber: onboardingState.nhsNumber || customer?.nhsNumber});
  const submit = form.handleSubmit(async ({nhsNumber}) => void (await save({nhsNumber})));
  return {
    form,
    isDisabled: !form.watch('nhsNumber') || !form.isValid,
    handleContinue: () => submit(),
    handleSkip: () => goOn(),
  };
}

/** The step that asks for the patient's NHS number, if they know it. */
export function EnterNhsNumber() {
  const {form, isDisabled, handleContinue, handleSkip} = useEnterNhsNumber();
  return (
    <StepPage
      title={t('register:enterNhsNumber.title')}
      subtitle={t('register:enterNhsNumber.subtitle')}
      footer={
        <>
          <StepButton
            title={t('register:enterNhsNumber.continueButtonTitle')}
            disabled={isDisabled}
            handlePress={handleContinue}
            testID="nhs-number-continue"
          />
          <Button.Secondary
            title={t('register:enterNhsNumber.skipButtonTitle')}
            handlePress={handleSkip}
            testID="nhs-number-skip"
          />
        </>
      }
    >
      <EnterNhsNumberForm form={form} />
    </StepPage>
  );
}
