import {StyleSheet, View} from 'react-native';
import {KelvoBanner} from '../../components/Banner';
import {Button} from '../../components/Button';
import {KelvoText} from '../../components/KelvoText';
import {openInAppBrowser} from '../../components/openInAppBrowser';
import {Page} from '../../components/Page';
import {t} from '../../i18n/i18n';
import {settings} from '../../platform/settings';
import {useAppNavigation} from '../../state/navigation/navigation';
import {useUsers} from '../../state/user/UserContext';
import {Sizing} from '../../theme/sizing';
import {TextSlider} from './TextSlider';
import {dataPreferenceTypes, useSecurityData} from './useSecurityData';

const PRIVACY_POLICY = `${settings.supportSite}/en/articles/2658396-privacy-policy`;

const styles = StyleSheet.create({
  block: {gap: Sizing.MD},
  link: {textDecorationLine: 'underline'},
});

const BlockTitle = ({title, subtitle}: {title: string; subtitle: string}) => (
  <View style={{gap: Sizing.XS}}>
    <KelvoText role="heading" variation="header2">
      {title}
    </KelvoText>
    <KelvoText variation="body2">{subtitle}</KelvoText>
  </View>
);

/** How the patient signs in, and what the pharmacy may do with what it knows of them. */
export function SecurityData() {
  const {isGuest} = useUsers().userState;
  return <Page testID="security-data">{!isGuest && <Preferences />}</Page>;
}

function Preferences() {
  const {navigate} = useAppNavigation();
  const {customer} = useUsers().userState;
  const {biometrics, dataPreferences} = useSecurityData();
  const {current} = dataPreferences;
  return (
    <>
      <View style={styles.block} testID="security-preferences">
        <BlockTitle title={t('more:settings.securityPreferences')} subtitle={t('more:settings.passwordDetails')} />
        {biometrics.isAvailable && (
          <TextSlider
            text={t('more:settings.biometrics')}
            value={biometrics.isOn}
            onValueChange={biometrics.turn}
            disabled={biometrics.isBusy}
            testID="fingerprint-login-slider"
          />
        )}
        {customer?.isNhsLoginVerified ? (
          <KelvoBanner variation="info" testID="nhs-login-info-banner">
            <KelvoText variation="body2">{t('more:settings.nhsLoginInfoBanner')}</KelvoText>
          </KelvoBanner>
        ) : (
          <Button.Primary
            title={t('more:settings.changePasswordButton')}
            handlePress={() => navigate('More', {screen: 'ChangePassword'})}
            testID="change-password-button"
          />
        )}
        <Button.Secondary
          title={t('more:settings.pastActivityButton')}
          handlePress={() => navigate('More', {screen: 'ActivityLog'})}
          testID="view-activity-button"
        />
      </View>
      <View style={styles.block} testID="data-preferences">
        <BlockTitle title={t('more:settings.dataPreferences')} subtitle={t('more:settings.dataPreferenceDetails')} />
        {current &&
          dataPreferenceTypes.map(type => (
            <TextSlider
              key={type}
              text={t(`more:settings.dataConsent.${type}`)}
              value={current[type]}
              onValueChange={isGiven => dataPreferences.change({[type]: isGiven})}
              disabled={dataPreferences.isBusy}
              testID={type}
            />
          ))}
      </View>
      <KelvoBanner variation="info">
        <KelvoText variation="body2">
          {t('more:settings.infoBanner')}
          <KelvoText variation="body2" style={styles.link} onPress={() => openInAppBrowser(PRIVACY_POLICY)}>
            {t('more:settings.infoBannerLink')}
          </KelvoText>
        </KelvoText>
      </KelvoBanner>
    </>
  );
}
