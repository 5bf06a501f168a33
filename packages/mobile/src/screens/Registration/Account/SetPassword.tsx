import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {KelvoBanner} from '../../../components/Banner';
import {ConfirmSlider} from '../../../components/ConfirmSlider';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {SetPasswordVariation} from '../../../state/forms/setPasswordVariation';
import {Colours} from '../../../theme/colours';
import {StepButton} from '../StepButton';
import {StepPage} from '../StepPage';
import {TermsSlider} from '../TermsSlider';
import {useMarketingConsent} from '../useMarketingConsent';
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
  const [hasAgreedToTerms, setHasAgreedToTerms] = useState(false);
  const {save: saveMarketing, ...marketing} = useMarketingConsent({isRead: false});
  const isReset = passwordVariation === SetPasswordVariation.Forgot;
  // A patient of the NHS, for whom somebody else has opened the account, hasn't been asked yet.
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
          disabled={isDisabled || (asksForConsents && !hasAgreedToTerms)}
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
          <TermsSlider
            value={hasAgreedToTerms}
            onValueChange={setHasAgreedToTerms}
            testID="create-password-terms-slider"
          />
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
