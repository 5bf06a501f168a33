import {useEffect, useRef, useState} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {Button} from '../../components/Button';
import {KelvoText} from '../../components/KelvoText';
import {PasswordInput} from '../../components/PasswordInput';
import {TextInputAnimated} from '../../components/TextInputAnimated';
import {TextLink} from '../../components/TextLink';
import {t} from '../../i18n/i18n';
import {useTextField} from '../../state/forms/useTextField';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';
import type {LoginFields} from './useLogin';

interface LoginFormProps {
  form: LoginFields;
  /** The first step asks for the address alone. */
  hidePasswordField: boolean;
  inProgress: boolean;
  /** How often in a row the password was refused. */
  refusals: number;
  nhsLoginIsAvailable: boolean;
  onSubmit(): void;
  handleForgotPasswordPress(): void;
  /** Brings a part of the form into sight. */
  show(part: View | null): void;
}

const styles = StyleSheet.create({
  title: {marginBottom: Sizing.MD},
  password: {marginTop: Sizing.SM},
  error: {marginTop: Sizing.SM},
  button: {marginTop: Sizing.MD},
  busy: {backgroundColor: Colours.TEAL_800_DISABLED, opacity: 0.25},
});

export function LoginForm({
  form,
  hidePasswordField,
  inProgress,
  refusals,
  nhsLoginIsAvailable,
  onSubmit,
  handleForgotPasswordPress,
  show,
}: LoginFormProps) {
  const [label] = useState(() => new Animated.Value(0));
  const [beganWithAddress] = useState(hidePasswordField);
  const button = hidePasswordField
    ? {title: t('login:form.continue'), testID: 'login-screen-continue-button'}
    : {title: t('login:form.submitActionTitle'), testID: 'login-screen-login-button'};
  const refusal =
    refusals > 0 && t(nhsLoginIsAvailable ? 'login:form.unauthorizedErrorNhs' : 'login:form.unauthorizedError');

  // On a low phone the refusal pushes the button out of sight.
  const submitButton = useRef<View>(null);
  useEffect(() => {
    if (refusal) show(submitButton.current);
  }, [refusal, show]);

  return (
    <View testID="login-form">
      <KelvoText role="heading" variation="header1" style={styles.title}>
        {t('login:form.title')}
      </KelvoText>
      <TextInputAnimated
        {...useTextField(form, 'username')}
        animatedIsFocused={label}
        label={t('login:form.email.label')}
        autoComplete="email"
        textContentType="emailAddress"
        keyboardType="email-address"
        returnKeyType="next"
        blurOnSubmit={false}
        onSubmitEditing={() => (hidePasswordField ? onSubmit() : form.setFocus('password'))}
        testID="username"
      />
      {!hidePasswordField && (
        // Whoever has just given an address types on, unless there is NHS login to choose.
        <PasswordField form={form} onSubmit={onSubmit} autoFocus={beganWithAddress && !nhsLoginIsAvailable} />
      )}
      {refusal && (
        <KelvoText
          // Drawn anew, it is read anew.
          key={refusals}
          role="alert"
          variation="body2"
          color={Colours.ERROR_800}
          style={styles.error}
          testID="bad-credentials-error"
        >
          {refusal}
        </KelvoText>
      )}
      <View ref={submitButton} style={styles.button}>
        <Button.Primary
          {...button}
          disabled={inProgress}
          disabledStyle={styles.busy}
          inProgress={inProgress}
          onPress={onSubmit}
        />
      </View>
      <TextLink title={t('login:form.forgotPassword')} onPress={handleForgotPasswordPress} />
    </View>
  );
}

function PasswordField({form, onSubmit, autoFocus}: Pick<LoginFormProps, 'form' | 'onSubmit'> & {autoFocus: boolean}) {
  const [label] = useState(() => new Animated.Value(0));
  const [isHidden, setIsHidden] = useState(true);
  return (
    <View style={styles.password}>
      <PasswordInput
        {...useTextField(form, 'password')}
        isHidden={isHidden}
        setIsHidden={setIsHidden}
        animatedIsFocused={label}
        label={t('login:form.password.label')}
        autoComplete="current-password"
        textContentType="password"
        returnKeyType="done"
        autoFocus={autoFocus}
        onSubmitEditing={onSubmit}
        testID="password"
      />
    </View>
  );
}
