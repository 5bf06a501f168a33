import {useState} from 'react';
import {Animated, StyleSheet} from 'react-native';
import SvgGuestSetPassword from '../../../assets/illustrations/SvgGuestSetPassword';
import {Button} from '../../../components/Button';
import {ProfileHeaderLeft} from '../../../components/HeaderButtons';
import {KelvoText} from '../../../components/KelvoText';
import {Page} from '../../../components/Page';
import {TextInputAnimated} from '../../../components/TextInputAnimated';
import {t} from '../../../i18n/i18n';
import {useSwitch} from '../../../state/forms/useSwitch';
import {useTextField} from '../../../state/forms/useTextField';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {TermsSlider} from '../TermsSlider';
import {useSetGuestPassword} from './useSetGuestPassword';

const styles = StyleSheet.create({
  picture: {alignSelf: 'center'},
  disabled: {opacity: 0.75},
});

/** A guest chooses a password, and so opens a full account. */
export function GuestSetPassword() {
  const {form, hasPassword, handleCreateAccountSubmit} = useSetGuestPassword();
  const {leave} = useAppNavigation();
  const [label] = useState(() => new Animated.Value(0));
  return (
    <Page
      footer={
        <Button.Primary
          title={t('common:setGuestPassword.submitButtonTitle')}
          disabled={!form.isValid}
          disabledStyle={styles.disabled}
          handlePress={handleCreateAccountSubmit}
          testID="create-account-button"
        />
      }
    >
      <ProfileHeaderLeft handlePress={leave} />
      <SvgGuestSetPassword style={styles.picture} />
      <KelvoText center role="heading" variation="header1">
        {t('common:setGuestPassword.title')}
      </KelvoText>
      <KelvoText variation="title2">{t('common:setGuestPassword.subtitle')}</KelvoText>
      <TextInputAnimated
        {...useTextField(form, 'password')}
        hideErrorMessage
        animatedIsFocused={label}
        label={t('common:setGuestPassword.inputPlaceholder')}
        editable={!hasPassword}
        secureTextEntry
        textContentType="newPassword"
        autoComplete="new-password"
        returnKeyType="done"
        testID="new-password-input"
      />
      <KelvoText variation="label">{t('common:setGuestPassword.inputHint')}</KelvoText>
      <TermsSlider {...useSwitch(form, 'agreedTermsAndConditions')} testID="terms-slider" />
    </Page>
  );
}
