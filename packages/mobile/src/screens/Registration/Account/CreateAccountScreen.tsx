import {useNavigation} from '@react-navigation/native';
import {lazy, Suspense, useCallback, useLayoutEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {Button} from '../../../components/Button';
import {FullScreenSpinner} from '../../../components/FullScreenSpinner';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {NhsLoginButton} from '../../../components/NhsLoginButton';
import {SafeView} from '../../../components/SafeView';
import {t} from '../../../i18n/i18n';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {StepButton} from '../StepButton';
import {StepPage} from '../StepPage';
import {CreateAccountForm} from './CreateAccountForm';
import {useCreateAccount} from './useCreateAccount';

// The login screen shows them too: loaded apart, they don't burden the app's start.
const NhsLoginWebView = lazy(async () => ({default: (await import('../../SignIn/NhsLoginWebView')).NhsLoginWebView}));
const NhsLoginUnavailableModal = lazy(async () => ({
  default: (await import('../../SignIn/NhsLoginUnavailableModal')).NhsLoginUnavailableModal,
}));

const styles = StyleSheet.create({
  without: {fontWeight: 'bold'},
  withIcon: {flexDirection: 'row', justifyContent: 'center', gap: Sizing.SM},
});

const EmailIcon = () => <Icon name="email-outline" size={26} color={Colours.WHITE} />;

/** The address and what must be agreed to; then the choice between NHS login and the address. */
export function CreateAccountScreen() {
  const navigation = useNavigation();
  const {form, emailHasBeenEntered, isDisabled, handleContinueStepPress, onSubmit, handleLoginPress, nhsLogin} =
    useCreateAccount();
  const {uri, setUri, accountRecoveryEnabled, isUnavailable, setIsUnavailable, hasFailed, setHasFailed} = nhsLogin;
  const closeNhsLogin = useCallback(() => setUri(undefined), [setUri]);

  // NHS login's pages have a way back of their own.
  useLayoutEffect(() => navigation.setOptions({headerShown: !uri}), [navigation, uri]);

  if (uri) {
    return (
      <SafeView>
        <Suspense fallback={<FullScreenSpinner />}>
          <NhsLoginWebView uri={uri} handleClose={closeNhsLogin} />
        </Suspense>
      </SafeView>
    );
  }

  return (
    <StepPage
      title={t(emailHasBeenEntered ? 'register:createAccount.titleRegister' : 'register:createAccount.title')}
      titleTestID="create-account-title"
      footer={
        emailHasBeenEntered ? (
          <>
            <KelvoText center variation="body2">
              {t('register:createAccount.nhsLogin.alreadyHaveAccount')}
            </KelvoText>
            <Button.Secondary title={t('register:createAccount.nhsLogin.logIn')} handlePress={handleLoginPress} />
          </>
        ) : (
          <StepButton
            title={t('register:createAccount.form.submitActionTitle')}
            disabled={isDisabled}
            handlePress={handleContinueStepPress}
            testID="create-account-submit"
          />
        )
      }
      testID="create-account-screen"
    >
      {emailHasBeenEntered && (
        <View testID="nhs-login-container">
          <NhsLoginButton
            email={form.watch('email')}
            handleUriUpdate={setUri}
            nhsLoginAccountRecoveryEnabled={accountRecoveryEnabled}
            setShowNhsLoginUnavailable={setIsUnavailable}
            nhsLoginError={hasFailed}
            setNhsLoginError={setHasFailed}
          />
          <KelvoText center variation="body1" style={styles.without}>
            {t('register:createAccount.nhsLogin.useWithout')}
          </KelvoText>
        </View>
      )}
      <CreateAccountForm form={form} hasEnteredEmail={emailHasBeenEntered} />
      {emailHasBeenEntered && (
        <StepButton
          title={t('register:createAccount.nhsLogin.registerWithEmail')}
          Icon={EmailIcon}
          containerStyle={styles.withIcon}
          disabled={isDisabled}
          handlePress={onSubmit}
          testID="register-with-email"
        />
      )}
      {accountRecoveryEnabled && (
        <Suspense fallback={null}>
          <NhsLoginUnavailableModal isOpen={isUnavailable} handleClose={() => setIsUnavailable(false)} />
        </Suspense>
      )}
    </StepPage>
  );
}
