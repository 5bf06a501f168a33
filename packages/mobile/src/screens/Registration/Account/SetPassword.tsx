import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import {KelvoBanner} from '../../../components/Banner';
import {ConfirmSlider} from '../../../components/ConfirmSlider';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {SetPasswordVariation} from '../../../state/forms/setPasswordVariation';
import {Colours} from '../../../theme/colours';
import {StepButton} from '../StepButton';
import {StepPage} from '../StepPage';
import {TermsSlider} from '../TermsSlider';
import {SetPasswordForm} from './SetPasswordForm';
import {useSetPassword} from './useSetPassword';

const styles = StyleSheet.create({
  advice: {fontWeight: 'bold'},
});

const words = {
  create: {
    title: t('register:setPassword.title'),
    label: t('register:setPassword.passwordPlaceholder'),
    button: t('register:setPassword.formActionTitle'),
  },
  reset: {
    title: t('register:setPassword.resetTitle'),
    label: t('register:setPassword.newPasswordPlaceholder'),
    button: t('register:setPassword.formActionNewPassword'),
  },
};

const Marketing = () => <KelvoText variation="body2">{t('register:createAccount.form.marketingSliderText')}</KelvoText>;

/** What a patient of the NHS, for whom somebody else has opened the account, hasn't been asked yet. */
function useConsents() {
  const {customers} = useStores();
  const [agreedTermsAndConditions, setAgreedTermsAndConditions] = useState(false);
  const [agreedMarketing, setAgreedMarketing] = useState(false);
  return {
    terms: {value: agreedTermsAndConditions, onValueChange: setAgreedTermsAndConditions},
    marketing: {value: agreedMarketing, onValueChange: setAgreedMarketing},
    async saveMarketing() {
      try {
        await customers.updateDataConsent({marketing_emails: agreedMarketing});
      } catch (error) {
        logFailure('Could not save the consent to marketing', error);
        setAgreedMarketing(!agreedMarketing);
      }
    },
  };
}

interface SetPasswordProps {
  route: {params: {passwordVariation: SetPasswordVariation; username?: string}};
}

/** Where the link in an e-mail leads whose reader has no password, or has forgotten it. */
export function SetPassword({route}: SetPasswordProps) {
  const {passwordVariation, username} = route.params;
  const {form, isPasswordInputHidden, setIsPasswordInputHidden, isDisabled, showErrors, onSubmit} = useSetPassword(
    passwordVariation,
    username,
  );
  const {terms, marketing, saveMarketing} = useConsents();
  const isReset = passwordVariation === SetPasswordVariation.Forgot;
  const asksForConsents = passwordVariation === SetPasswordVariation.PreverifiedNHSPatient;
  const {title, label, button} = isReset ? words.reset : words.create;

  async function onSubmitWithMarketingComms() {
    await saveMarketing();
    await onSubmit();
  }

  return (
    <StepPage
      hidesProgress={isReset}
      title={title}
      subtitle={t('register:setPassword.hint')}
      footer={
        <StepButton
          title={button}
          disabled={isDisabled || (asksForConsents && !terms.value)}
          handlePress={asksForConsents ? onSubmitWithMarketingComms : onSubmit}
          testID="set-password-continue-button"
        />
      }
      testID="set-password"
    >
      <SetPasswordForm
        form={form}
        passwordLabel={label}
        isHidden={isPasswordInputHidden}
        setIsHidden={setIsPasswordInputHidden}
        showErrors={showErrors}
      />
      {asksForConsents && (
        <>
          <TermsSlider {...terms} testID="create-password-terms-slider" />
          <ConfirmSlider
            {...marketing}
            Title={Marketing}
            label={t('register:createAccount.form.marketingSliderText')}
            testID="create-password-marketing-slider"
          />
        </>
      )}
      <KelvoBanner variation="info">
        <KelvoText variation="body2" color={Colours.INFO_700} style={styles.advice}>
          {t('register:setPassword.infoBoxTitle')}
        </KelvoText>
      </KelvoBanner>
    </StepPage>
  );
}
