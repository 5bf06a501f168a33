import {StyleSheet} from 'react-native';
import {t} from '../i18n/i18n';
import {settings} from '../platform/settings';
import {Colours} from '../theme/colours';
import {KelvoBanner} from './Banner';
import {KelvoText} from './KelvoText';
import {openInAppBrowser} from './openInAppBrowser';

const contactPage = `${settings.publicSite}/contact#contactus`;

const styles = StyleSheet.create({
  banner: {marginBottom: 12},
  text: {fontWeight: 'bold'},
  link: {textDecorationLine: 'underline'},
});

/** NHS login has failed, and who can help. */
export function NhsLoginError() {
  return (
    <KelvoBanner variation="error" style={styles.banner} testID="nhs-login-error">
      <KelvoText role="alert" variation="title2" color={Colours.ERROR_900} style={styles.text}>
        {t('register:createAccount.nhsLogin.nhsLoginError')}
        <KelvoText
          variation="title2"
          color={Colours.ERROR_900}
          onPress={() => openInAppBrowser(contactPage)}
          style={[styles.text, styles.link]}
          testID="contact-pharmacy-team"
        >
          {t('register:createAccount.nhsLogin.contact')}
        </KelvoText>
        .
      </KelvoText>
    </KelvoBanner>
  );
}
