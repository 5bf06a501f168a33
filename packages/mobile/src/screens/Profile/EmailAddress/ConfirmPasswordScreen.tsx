import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Button} from '../../../components/Button';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {KelvoTextInput} from '../../../components/KelvoTextInput';
import {Page} from '../../../components/Page';
import {t} from '../../../i18n/i18n';
import {useTextField} from '../../../state/forms/useTextField';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {type PasswordField, useConfirmPassword} from './useConfirmPassword';

const styles = StyleSheet.create({
  rule: {borderBottomWidth: 0.5, borderBottomColor: Colours.NAVY_100},
  or: {flexDirection: 'row', alignItems: 'center', gap: Sizing.SM},
  beside: {flex: 1},
  biometrics: {flexDirection: 'row', justifyContent: 'center', gap: Sizing.SM},
});

const Fingerprint = () => <Icon name="fingerprint" color={Colours.TEAL_900} />;

function AccountPassword({form, onSubmit}: {form: PasswordField; onSubmit: () => void}) {
  const [isHidden, setIsHidden] = useState(true);
  const {error, ...field} = useTextField(form, 'password');
  const isRefused = form.formState.errors.password?.type === 'refused';
  return (
    <KelvoTextInput
      {...field}
      placeholder={t('profile:confirmPassword.passwordInput')}
      secureTextEntry={isHidden}
      textContentType="password"
      autoComplete="current-password"
      autoCapitalize="none"
      autoCorrect={false}
      returnKeyType="next"
      onSubmitEditing={onSubmit}
      iconName="eye-outline"
      iconLabel={isHidden ? 'show password' : 'hide password'}
      onIconPress={() => setIsHidden(!isHidden)}
      error={Boolean(error)}
      errorMessage={isRefused ? error : t('profile:confirmPassword.emptyErrorMessage')}
      testID="confirm-email-address-input"
    />
  );
}

type Params = {newEmailAddress: string; biometricsIsEnabled: boolean};

export function ConfirmPasswordScreen({route}: {route: {params: Params}}) {
  const {newEmailAddress, biometricsIsEnabled} = route.params;
  const {form, isBusy, handleConfirm, handleBiometrics} = useConfirmPassword(newEmailAddress);
  return (
    <Page
      footer={
        <Button.Primary
          title={t('profile:confirmPassword.confirmButtonTitle')}
          disabled={isBusy}
          handlePress={handleConfirm}
          testID="confirm-password-button"
        />
      }
    >
      <KelvoText role="heading" variation="header1">
        {t('profile:confirmPassword.headerTitle')}
      </KelvoText>
      <View style={styles.rule} />
      <KelvoText variation="body1">{t('profile:confirmPassword.enterPassword')}</KelvoText>
      <AccountPassword form={form} onSubmit={handleConfirm} />
      {biometricsIsEnabled && (
        <>
          <View style={styles.or}>
            <View style={[styles.rule, styles.beside]} />
            <KelvoText variation="body1">{t('profile:confirmPassword.or')}</KelvoText>
            <View style={[styles.rule, styles.beside]} />
          </View>
          <Button.Secondary
            title={t('profile:confirmPassword.verifyWithBiometrics')}
            Icon={Fingerprint}
            containerStyle={styles.biometrics}
            disabled={isBusy}
            handlePress={handleBiometrics}
            testID="biometrics-button"
          />
        </>
      )}
    </Page>
  );
}
