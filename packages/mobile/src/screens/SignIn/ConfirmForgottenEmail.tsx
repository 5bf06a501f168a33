import {email, modelValidator} from '@kelvo/validation';
import {Animated, StyleSheet} from 'react-native';
import SvgLogo from '../../assets/illustrations/SvgLogo';
import {Button} from '../../components/Button';
import {KelvoText} from '../../components/KelvoText';
import {Page} from '../../components/Page';
import {TextInputAnimated} from '../../components/TextInputAnimated';
import {t} from '../../i18n/i18n';
import {useTextField} from '../../state/forms/useTextField';
import {useValidatedForm} from '../../state/forms/useValidatedForm';
import {useAppNavigation} from '../../state/navigation/navigation';

const styles = StyleSheet.create({
  disabled: {opacity: 0.75},
});

const validate = modelValidator({username: email()});
const labelPlace = new Animated.Value(0);

/** Asks whose password is to be set anew. */
export function ConfirmForgottenEmail() {
  const {navigate} = useAppNavigation();
  const form = useValidatedForm(validate, {mode: 'onChange', defaultValues: {username: ''}});
  const submit = form.handleSubmit(({username}) => navigate('CheckEmailResetPassword', {email: username}));
  const handleResetPasswordPress = () => void submit();
  return (
    <Page
      footer={
        <Button.Primary
          testID="submit-reset-password"
          title={t('general:confirmForgottenEmail.submitButtonTitle')}
          disabled={!form.isValid}
          disabledStyle={styles.disabled}
          handlePress={handleResetPasswordPress}
        />
      }
    >
      <SvgLogo />
      <KelvoText role="heading" variation="header1">
        {t('general:confirmForgottenEmail.title')}
      </KelvoText>
      <KelvoText variation="title2">{t('general:confirmForgottenEmail.subtitle')}</KelvoText>
      <TextInputAnimated
        {...useTextField(form, 'username')}
        error={form.errors.username && t('general:confirmForgottenEmail.invalidEmail')}
        animatedIsFocused={labelPlace}
        testID="username"
        label={t('general:confirmForgottenEmail.emailLabel')}
        keyboardType="email-address"
        textContentType="emailAddress"
        autoComplete="email"
        returnKeyType="done"
        onSubmitEditing={handleResetPasswordPress}
      />
    </Page>
  );
}
