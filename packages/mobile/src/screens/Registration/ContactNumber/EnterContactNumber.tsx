import {type ComponentProps, useState} from 'react';
import {Animated} from 'react-native';
import {TextInputAnimated} from '../../../components/TextInputAnimated';
import {t} from '../../../i18n/i18n';
import {useTextField} from '../../../state/forms/useTextField';
import {MarketingConsent} from '../MarketingConsent';
import {StepButton} from '../StepButton';
import {StepPage} from '../StepPage';
import {NoMobileModal} from './NoMobileModal';
import {type ContactNumberForm, useEnterContactNumber} from './useEnterContactNumber';

const NumberField = (props: Omit<ComponentProps<typeof TextInputAnimated>, 'animatedIsFocused'>) => {
  const [label] = useState(() => new Animated.Value(0));
  return (
    <TextInputAnimated
      animatedIsFocused={label}
      keyboardType="phone-pad"
      autoComplete="tel"
      textContentType="telephoneNumber"
      returnKeyType="done"
      {...props}
    />
  );
};

const EnterContactNumberForm = ({form}: {form: ContactNumberForm}) => (
  <>
    <NumberField
      {...useTextField(form, 'mobile')}
      label={t('register:enterContactNumber.mobilePlaceholder')}
      subtitle={t('register:enterContactNumber.mobileSubtitle')}
      error={form.errors.mobile && t('register:enterContactNumber.mobileError')}
      testID="mobile-number"
    />
    <NumberField
      {...useTextField(form, 'landline')}
      label={t('register:enterContactNumber.landelinePlaceholder')}
      error={form.errors.landline && t('register:enterContactNumber.landlineError')}
      testID="landline-number"
    />
  </>
);

/** The step that asks how the pharmacy reaches the patient. */
export function EnterContactNumber() {
  const {form, marketing, isSaving, isDisabled, handleContinue, ...warning} = useEnterContactNumber();
  return (
    <StepPage
      title={t('register:enterContactNumber.title')}
      subtitle={t('register:enterContactNumber.subtitle')}
      footer={
        <StepButton
          title={t('register:enterContactNumber.formActionTitle')}
          disabled={isDisabled}
          inProgress={isSaving}
          handlePress={handleContinue}
          testID="enter-contact-number-continue-button"
        />
      }
      testID="enter-contact-number"
    >
      <EnterContactNumberForm form={form} />
      {marketing && <MarketingConsent {...marketing} />}
      <NoMobileModal
        isVisible={warning.showWarningModal}
        isSaving={isSaving}
        onClose={warning.hideWarningModal}
        onContinue={warning.handleContinueAnyway}
      />
    </StepPage>
  );
}
