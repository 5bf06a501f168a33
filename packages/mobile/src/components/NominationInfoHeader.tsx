import {StyleSheet, useWindowDimensions, View} from 'react-native';
import SvgNominateClipboard from '../assets/illustrations/SvgNominateClipboard';
import {t} from '../i18n/i18n';
import {Sizing} from '../theme/sizing';
import {KelvoText} from './KelvoText';

const styles = StyleSheet.create({
  picture: {alignSelf: 'center'},
  title: {marginVertical: Sizing.MD},
  subtitle: {marginBottom: 12},
});

/** Stands above `NominatePharmacy` where that fills a screen. */
export function NominationInfoHeader() {
  const {height} = useWindowDimensions();
  return (
    <View>
      <SvgNominateClipboard style={[styles.picture, {height: height * 0.15}]} />
      <KelvoText variation="header2" style={styles.title}>
        {t('general:nominationInfo.title')}
      </KelvoText>
      <KelvoText variation="body2" style={styles.subtitle}>
        {t('general:nominationInfo.subtitleOne')}
      </KelvoText>
      <KelvoText variation="body2">{t('general:nominationInfo.subtitleTwo')}</KelvoText>
    </View>
  );
}
