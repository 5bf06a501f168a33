import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {logFailure} from '../api/logFailure';
import {useStores} from '../api/StoresContext';
import SvgSignInNhsLogin from '../assets/illustrations/SvgSignInNhsLogin';
import {t} from '../i18n/i18n';
import {settings} from '../platform/settings';
import {AsyncCallStatus, useAsync} from '../state/async/useAsync';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {BannerLink, KelvoBanner} from './Banner';
import {KelvoText} from './KelvoText';
import {NhsLoginError} from './NhsLoginError';
import {openInAppBrowser} from './openInAppBrowser';
import {Spinner} from './Spinner';

interface NhsLoginButtonProps {
  email: string;
  /** Gets the address of the NHS login page, for `NhsLoginWebView`. */
  handleUriUpdate(uri: string): void;
  /** The patient gets a sign-in link by e-mail instead, where `setShowNhsLoginUnavailable` can say so. */
  nhsLoginAccountRecoveryEnabled: boolean;
  setShowNhsLoginUnavailable?(isShown: boolean): void;
  nhsLoginError: boolean;
  setNhsLoginError(hasFailed: boolean): void;
  /** Leaves out what leads on to signing in by e-mail. */
  buttonOnly?: boolean;
  /** The place in the app that opens after NHS login. */
  redirectUri?: string;
}

const aboutNhsLogin = `${settings.nhsSite}/nhs-services/online-services/nhs-log-in/`;

const styles = StyleSheet.create({
  button: {marginBottom: Sizing.MD},
  busy: {opacity: 0.75},
  // In the space before what follows, which stays where it is.
  spinner: {position: 'absolute', top: '100%', alignSelf: 'center', height: Sizing.MD, width: Sizing.MD},
  divider: {flexDirection: 'row', alignItems: 'center', marginVertical: Sizing.MD},
  line: {flex: 1, height: 0.5, backgroundColor: Colours.NAVY_100},
  or: {marginHorizontal: Sizing.SM},
});

export function NhsLoginButton({
  email,
  handleUriUpdate,
  nhsLoginAccountRecoveryEnabled,
  setShowNhsLoginUnavailable,
  nhsLoginError,
  setNhsLoginError,
  buttonOnly,
  redirectUri,
}: NhsLoginButtonProps) {
  const {auth} = useStores();
  const [failures, setFailures] = useState(0);

  async function handlePress() {
    const showUnavailable = nhsLoginAccountRecoveryEnabled && setShowNhsLoginUnavailable;
    try {
      if (showUnavailable) {
        await auth.nhsLoginAccountRecovery(email);
        showUnavailable(true);
      } else {
        handleUriUpdate(await auth.beginNhsLogin({registrationEmail: email}, redirectUri));
      }
    } catch (error) {
      logFailure(
        showUnavailable ? 'Failed to send NHS login account recovery email' : 'Failed to begin NHS login',
        error,
      );
      setNhsLoginError(true);
      setFailures(count => count + 1);
    }
  }

  const {status, execute} = useAsync(handlePress, false);
  const isBusy = status === AsyncCallStatus.pending;

  return (
    <>
      <Pressable
        role="button"
        aria-label="sign in with NHS login"
        aria-busy={isBusy}
        disabled={isBusy}
        onPress={() => execute()}
        style={({pressed}) => [styles.button, (isBusy || pressed) && styles.busy]}
        testID="nhs-login-button"
      >
        <SvgSignInNhsLogin />
        {isBusy && <Spinner color={Colours.TEAL_800} style={styles.spinner} />}
      </Pressable>
      {/* Drawn anew, it is read anew. */}
      {nhsLoginError && <NhsLoginError key={failures} />}
      {!buttonOnly && <LearnMore />}
      {!buttonOnly && (
        <View style={styles.divider}>
          <View style={styles.line} />
          <KelvoText center variation="body2" color={Colours.NAVY_500} style={styles.or}>
            {t('register:createAccount.nhsLogin.dividerText')}
          </KelvoText>
          <View style={styles.line} />
        </View>
      )}
    </>
  );
}

function LearnMore() {
  return (
    <KelvoBanner variation="info" onPress={() => openInAppBrowser(aboutNhsLogin)} testID="nhs-login-learn-more">
      <BannerLink arrow="arrow-top-right" size={26}>
        <KelvoText variation="title2" color={Colours.INFO_700}>
          {t('register:createAccount.nhsLogin.bannerTitle')}
        </KelvoText>
      </BannerLink>
    </KelvoBanner>
  );
}
