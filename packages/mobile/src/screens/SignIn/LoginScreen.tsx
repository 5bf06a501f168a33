import {ClientAuthStatus} from '@kelvo/model';
import {lazy, Suspense, useCallback, useEffect, useState} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import {AboveKeyboard} from '../../components/AboveKeyboard';
import {FullScreenSpinner} from '../../components/FullScreenSpinner';
import {KelvoLogoSpinner} from '../../components/KelvoLogoSpinner';
import {NhsLoginButton} from '../../components/NhsLoginButton';
import {NhsLoginError} from '../../components/NhsLoginError';
import {SafeView} from '../../components/SafeView';
import {TextLink} from '../../components/TextLink';
import {useFieldAboveKeyboard} from '../../components/useFieldAboveKeyboard';
import {t} from '../../i18n/i18n';
import {useAppNavigation} from '../../state/navigation/navigation';
import {Sizing} from '../../theme/sizing';
import {LoginFooter} from './LoginFooter';
import {LoginForm} from './LoginForm';
import {LoginHeader} from './LoginHeader';
import type {LoginRouteParams} from './routes';
import {useLogin} from './useLogin';

// Few patients see these, and nobody at first.
const NhsLoginWebView = lazy(async () => ({default: (await import('./NhsLoginWebView')).NhsLoginWebView}));
const NhsLoginUnavailableModal = lazy(async () => ({
  default: (await import('./NhsLoginUnavailableModal')).NhsLoginUnavailableModal,
}));

const styles = StyleSheet.create({
  body: {flex: 1, margin: Sizing.MD},
  content: {flexGrow: 1},
  progress: {flexGrow: 1, justifyContent: 'center', alignItems: 'center'},
});

export function LoginScreen({route}: {route: {params: LoginRouteParams | undefined}}) {
  const {authStatus, nhsloginemail, url} = route.params ?? {};
  const {navigate} = useAppNavigation();
  const {form, nhsLogin, handleForgotPasswordPress} = useLogin({nhsloginemail, url});
  const {nhsLoginIsAvailable, showNhsLoginOnly, setNhsLoginError} = nhsLogin;
  const aboveKeyboard = useFieldAboveKeyboard();
  /** The NHS login page, while it covers everything else. */
  const [uri, setUri] = useState<string>();
  const closeNhsLogin = useCallback(() => setUri(undefined), []);

  useEffect(() => {
    if (!authStatus) return;
    if (authStatus === ClientAuthStatus.NhsLoginError) {
      closeNhsLogin();
      setNhsLoginError(true);
      return;
    }
    if (authStatus === ClientAuthStatus.NhsLoginLinkExpired) closeNhsLogin();
    // A moment later the browser knows this screen: else its back button would lead to the link and follow it again.
    const opening = setTimeout(() => navigate('LoginAuthState', {authStatus, email: nhsloginemail, redirectUri: url}));
    return () => clearTimeout(opening);
  }, [authStatus, nhsloginemail, url, navigate, closeNhsLogin, setNhsLoginError]);

  if (uri) {
    return (
      <SafeView testID="login-screen">
        <Suspense fallback={<FullScreenSpinner />}>
          <NhsLoginWebView uri={uri} handleClose={closeNhsLogin} notificationPostLoginRedirect={url} />
        </Suspense>
      </SafeView>
    );
  }

  return (
    <SafeView testID="login-screen">
      <AboveKeyboard behavior="padding" style={styles.body}>
        <ScrollView
          {...aboveKeyboard.scroll}
          bounces={false}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          <LoginHeader />
          {nhsLogin.nhsLoginError && !nhsLogin.isShown && <NhsLoginError />}
          {nhsLogin.isShown && (
            <NhsLoginButton
              email={nhsLogin.email}
              handleUriUpdate={setUri}
              nhsLoginAccountRecoveryEnabled={nhsLogin.nhsLoginAccountRecoveryEnabled}
              setShowNhsLoginUnavailable={nhsLogin.setShowNhsLoginUnavailable}
              nhsLoginError={nhsLogin.nhsLoginError}
              setNhsLoginError={setNhsLoginError}
              redirectUri={url}
            />
          )}
          {showNhsLoginOnly ? (
            <>
              {!nhsLogin.isShown && <Progress />}
              <TextLink title={t('login:form.useEmailInstead')} onPress={nhsLogin.toggleShowNhsLoginOnly} />
            </>
          ) : form.isOpening ? (
            <Progress />
          ) : (
            <LoginForm
              form={form.formMethods}
              hidePasswordField={form.hidePasswordField}
              inProgress={form.inProgress}
              refusals={form.refusals}
              nhsLoginIsAvailable={nhsLoginIsAvailable}
              onSubmit={form.onFormSubmit}
              handleForgotPasswordPress={handleForgotPasswordPress}
              show={aboveKeyboard.show}
            />
          )}
        </ScrollView>
      </AboveKeyboard>
      <LoginFooter handleRegisterPress={form.onRegisterPress} />
      {nhsLogin.isShown && nhsLogin.nhsLoginAccountRecoveryEnabled && (
        <Suspense fallback={null}>
          <NhsLoginUnavailableModal
            isOpen={nhsLogin.showNhsLoginUnavailable}
            handleClose={() => nhsLogin.setShowNhsLoginUnavailable(false)}
          />
        </Suspense>
      )}
    </SafeView>
  );
}

function Progress() {
  const {height} = useWindowDimensions();
  // Most answers are there before anybody could see a spinner.
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), 300);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View accessible role="progressbar" aria-label="Loading" style={styles.progress}>
      {isSlow && <KelvoLogoSpinner style={{height: 0.15 * height}} />}
    </View>
  );
}
