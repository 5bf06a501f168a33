import {type ComponentProps, useState} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {PasswordInput} from '../../../components/PasswordInput';
import {t} from '../../../i18n/i18n';
import {useTextField} from '../../../state/forms/useTextField';
import {Sizing} from '../../../theme/sizing';
import type {SetPasswordFields} from './useSetPassword';

interface SetPasswordFormProps {
  form: SetPasswordFields;
  passwordLabel: string;
  isHidden: boolean;
  setIsHidden(isHidden: boolean): void;
  showErrors: boolean;
}

const styles = StyleSheet.create({
  form: {gap: Sizing.MD},
});

function NewPassword(props: Omit<ComponentProps<typeof PasswordInput>, 'animatedIsFocused'>) {
  const [labelPlace] = useState(() => new Animated.Value(0));
  return (
    <PasswordInput
      animatedIsFocused={labelPlace}
      textContentType="newPassword"
      autoComplete="new-password"
      returnKeyType="done"
      {...props}
    />
  );
}

export function SetPasswordForm({form, passwordLabel, showErrors, ...visibility}: SetPasswordFormProps) {
  const password = useTextField(form, 'password');
  const confirmation = useTextField(form, 'confirmPassword');
  return (
    <View style={styles.form}>
      <NewPassword
        {...password}
        {...visibility}
        error={showErrors ? password.error : undefined}
        label={passwordLabel}
        testID="enter-password-field"
      />
      <NewPassword
        {...confirmation}
        {...visibility}
        error={showErrors ? confirmation.error : undefined}
        label={t('register:setPassword.passwordConfirmPlaceholder')}
        testID="confirm-password-field"
      />
    </View>
  );
}
