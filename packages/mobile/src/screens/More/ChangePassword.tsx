import {type ComponentProps, useState} from 'react';
import {Animated} from 'react-native';
import {KelvoBanner} from '../../components/Banner';
import {Button} from '../../components/Button';
import {KelvoText} from '../../components/KelvoText';
import {Page} from '../../components/Page';
import {PasswordInput} from '../../components/PasswordInput';
import {t} from '../../i18n/i18n';
import {useTextField} from '../../state/forms/useTextField';
import {type ChangePasswordFields, useChangePassword} from './useChangePassword';

type PasswordFieldProps = Omit<ComponentProps<typeof PasswordInput>, 'animatedIsFocused'> & {
  form: ChangePasswordFields;
  name: 'currentPassword' | 'newPassword';
  showErrors: boolean;
};

function PasswordField({form, name, showErrors, ...input}: PasswordFieldProps) {
  const [labelPlace] = useState(() => new Animated.Value(0));
  const {error, ...field} = useTextField(form, name);
  return (
    <PasswordInput
      {...field}
      animatedIsFocused={labelPlace}
      label={t(`more:settings.changePassword.${name}`)}
      autoCapitalize="none"
      autoCorrect={false}
      error={showErrors ? error : undefined}
      {...input}
    />
  );
}

export function ChangePassword() {
  const {form, showErrors, isPasswordInputHidden, setIsPasswordInputHidden, isDisabled, inProgress, onSubmit} =
    useChangePassword();
  const field = {form, showErrors, isHidden: isPasswordInputHidden, setIsHidden: setIsPasswordInputHidden};
  return (
    <Page
      footer={
        <Button.Primary
          title={t('more:settings.changePassword.confirm')}
          disabled={isDisabled}
          disabledStyle={{opacity: 0.5}}
          inProgress={inProgress}
          onPress={() => onSubmit()}
          testID="confirm-password-change"
        />
      }
      testID="change-password"
    >
      <KelvoText role="heading" variation="header2">
        {t('more:settings.changePassword.title')}
      </KelvoText>
      <KelvoText variation="title2">{t('more:settings.changePassword.current')}</KelvoText>
      <PasswordField
        {...field}
        name="currentPassword"
        textContentType="password"
        autoComplete="current-password"
        testID="current-password"
      />
      <KelvoText variation="title2">{t('more:settings.changePassword.new')}</KelvoText>
      <PasswordField
        {...field}
        name="newPassword"
        textContentType="newPassword"
        autoComplete="new-password"
        testID="new-password"
      />
      <KelvoBanner variation="info">
        <KelvoText variation="body2">{t('more:settings.changePassword.info')}</KelvoText>
      </KelvoBanner>
    </Page>
  );
}
