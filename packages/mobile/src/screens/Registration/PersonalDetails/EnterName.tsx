import {type ComponentProps, useState} from 'react';
import {Animated} from 'react-native';
import {TextInputAnimated} from '../../../components/TextInputAnimated';
import {t} from '../../../i18n/i18n';
import {validateEnterNames} from '../../../state/forms/registrationForms';
import {useTextField} from '../../../state/forms/useTextField';
import {useValidatedForm} from '../../../state/forms/useValidatedForm';
import {useOnboarding} from '../../../state/onboarding/OnboardingContext';
import {StepButton} from '../StepButton';
import {StepPage} from '../StepPage';
import {usePrefill} from '../usePrefill';
import {useRegistrationStep} from '../useRegistrationStep';

interface Names {
  givenNames: string;
  familyNames: string;
}

function useEnterName() {
  const {givenNames, familyNames} = useOnboarding().onboardingState;
  const {save} = useRegistrationStep('EnterName');
  const form = useValidatedForm<Names, Names>(validateEnterNames, {
    mode: 'onTouched',
    defaultValues: {givenNames: '', familyNames: ''},
  });
  usePrefill(form, {givenNames, familyNames});
  return {
    form,
    isDisabled: !form.isValid,
    onSubmit: form.handleSubmit(async names => void (await save(names))),
  };
}

const NameField = (props: Omit<ComponentProps<typeof TextInputAnimated>, 'animatedIsFocused'>) => {
  const [labelPlace] = useState(() => new Animated.Value(0));
  return <TextInputAnimated animatedIsFocused={labelPlace} autoCapitalize="words" returnKeyType="done" {...props} />;
};

/** The step that asks for the patient's names, as their GP has them. */
export function EnterName() {
  const {form, isDisabled, onSubmit} = useEnterName();
  return (
    <StepPage
      title={t('register:enterName.title')}
      subtitle={t('register:enterName.subtitle')}
      footer={
        <StepButton
          title={t('register:enterName.formActionTitle')}
          disabled={isDisabled}
          handlePress={onSubmit}
          testID="enter-name-continue"
        />
      }
      testID="enter-name"
    >
      <NameField
        {...useTextField(form, 'givenNames')}
        error={form.errors.givenNames && t('register:enterName.input.firstNameErrorMessage')}
        label={t('register:enterName.input.firstNamePlaceholder')}
        textContentType="givenName"
        autoComplete="given-name"
        testID="first-name"
      />
      <NameField
        {...useTextField(form, 'familyNames')}
        error={form.errors.familyNames && t('register:enterName.input.lastNameErrorMessage')}
        label={t('register:enterName.input.lastNamePlaceholder')}
        textContentType="familyName"
        autoComplete="family-name"
        testID="last-name"
      />
    </StepPage>
  );
}
