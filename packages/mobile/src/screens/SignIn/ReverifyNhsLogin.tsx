import {FeatureFlags} from '@kelvo/feature-flags';
import {useEffect, useState} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {useFeatureFlags} from '../../api/FeatureFlagContext';
import SvgReverifyNhsLoginDetails from '../../assets/illustrations/SvgReverifyNhsLoginDetails';
import {Bold} from '../../components/Bold';
import {CloseButton} from '../../components/CloseButton';
import {KelvoText} from '../../components/KelvoText';
import {NhsLoginButton} from '../../components/NhsLoginButton';
import {Page} from '../../components/Page';
import {t} from '../../i18n/i18n';
import {useAppNavigation} from '../../state/navigation/navigation';
import {NhsLoginWebView} from './NhsLoginWebView';
import type {LoginAuthStateParams} from './routes';

const styles = StyleSheet.create({
  picture: {alignSelf: 'center', marginBottom: 24},
  button: {marginTop: 10},
});

const infoId = 'nhs_login_refresh_failed-info-nhsLoginExpired';

/** The pharmacy keeps what NHS login says of a patient for 30 days; then they show it who they are again. */
export function ReverifyNhsLogin({params}: {params: LoginAuthStateParams}) {
  const {email, redirectUri} = params;
  const {navigate} = useAppNavigation();
  const {activeFlags} = useFeatureFlags();
  const {height} = useWindowDimensions();
  const [uri, setUri] = useState<string>();
  const [nhsLoginError, setNhsLoginError] = useState(false);

  // Whoever is sent here again finds the explanation, not the page that they have come from.
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for each new arrival
  useEffect(() => setUri(undefined), [params]);

  if (uri) return <NhsLoginWebView uri={uri} handleClose={() => setUri(undefined)} />;

  const [reason, days, request] = t('login:loginAuthState.nhs_login_refresh_failed.content', {returnObjects: true});
  return (
    <Page testID="login-auth-state-screen-nhs-login-refresh-failed">
      <CloseButton label="navigate back" size={28} testID="close-button" onPress={() => navigate('Login')} />
      <SvgReverifyNhsLoginDetails style={[styles.picture, {height: 0.35 * height}]} />
      <KelvoText center role="heading" variation="header1" testID={infoId}>
        {t('login:loginAuthState.nhs_login_refresh_failed.title')}
      </KelvoText>
      <KelvoText variation="body1" testID={infoId}>
        {reason} <Bold>{days}</Bold>
      </KelvoText>
      <KelvoText variation="body1" testID={infoId}>
        {request}
      </KelvoText>
      {email && (
        <View style={styles.button}>
          <NhsLoginButton
            buttonOnly
            email={email}
            handleUriUpdate={setUri}
            nhsLoginAccountRecoveryEnabled={Boolean(activeFlags[FeatureFlags.NhsLoginAccountRecovery])}
            nhsLoginError={nhsLoginError}
            setNhsLoginError={setNhsLoginError}
            redirectUri={redirectUri}
          />
        </View>
      )}
    </Page>
  );
}
