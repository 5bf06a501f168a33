import {StyleSheet} from 'react-native';
import {KelvoBanner} from '../../../components/Banner';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {Sizing} from '../../../theme/sizing';

const styles = StyleSheet.create({
  small: {marginBottom: Sizing.MD},
});

/** This clinic posts its prescriptions on paper, and nothing leaves the pharmacy before that arrives. */
export function DodiV21Banner({smallVariation = false}: {smallVariation?: boolean}) {
  return (
    <KelvoBanner variation="caution" style={smallVariation && styles.small} testID="zovi-T21-banner">
      <KelvoText variation="T3">{t('checkout:deliveryMethod.dodiV21.header')}</KelvoText>
      <KelvoText variation="B2">
        {t('checkout:deliveryMethod.dodiV21.content')}
        <KelvoText variation="T3">{t('checkout:deliveryMethod.dodiV21.contentBold')}</KelvoText>
      </KelvoText>
      {!smallVariation && <KelvoText variation="B2">{t('checkout:deliveryMethod.dodiV21.subContent')}</KelvoText>}
    </KelvoBanner>
  );
}
