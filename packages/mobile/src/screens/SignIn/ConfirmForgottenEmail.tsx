import {email, modelValidator} from '@kelvo/validation';
import {Controller} from 'react-hook-form';
import {Animated, StyleSheet} from 'react-native';
import SvgLogo from '../../assets/illustrations/SvgLogo';
import {Button} from '../../components/Button';
import {KelvoText} from '../../components/KelvoText';
import {Page} from '../../components/Page';
import {TextInputAnimated} from '../../components/TextInputAnimated';
import {t} from '../../i18n/i18n';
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
  const {control, errors, formState, handleSubmit} = useValidatedForm(validate, {
    mode: 'onChange',
    defaultValues: {username: ''},
  });
  const handleResetPasswordPress = handleSubmit(({username}) => navigate('CheckEmailResetPassword', {email: username}));
  return (
    <Page
      footer={
        <Button.Primary
          testID="submit-reset-password"
          title={t('general:confirmForgottenEmail.submitButtonTitle')}
          disabled={!formState.isValid}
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
      <Controller
        control={control}
        name="username"
        render={({field: {value, onChange, onBlur}}) => (
          <TextInputAnimated
            animatedIsFocused={labelPlace}
            testID="username"
            label={t('general:confirmForgottenEmail.emailLabel')}
            error={errors.username && t('general:confirmForgottenEmail.invalidEmail')}
            keyboardType="email-address"
            textContentType="emailAddress"
            autoComplete="email"
            returnKeyType="done"
            value={value}
            onChangeText={onChange}
            onBlur={onBlur}
            onSubmitEditing={() => handleResetPasswordPress()}
          />
        )}
      />
    </Page>
  );
}
